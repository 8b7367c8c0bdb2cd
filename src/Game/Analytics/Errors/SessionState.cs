namespace Velmora.Game.Analytics.Errors;

/// <summary>What a run leaves for the next one, which learns from it how this one has ended. Times are in seconds since 1970.</summary>
internal sealed class SessionState
{
    public string? session_id;
    public long started_at;
    public long last_updated_at;
    public string? app_version;
    public string? scene;
    public string? platform;
    public bool is_testers_build;

    /// <summary>The run has come to a pause or to its end: whatever happened afterwards was no crash.</summary>
    public bool clean_exit;
}
