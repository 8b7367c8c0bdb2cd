namespace Velmora.Game.Analytics.Errors;

/// <summary>Why a run has ended, written down in its last moment.</summary>
internal sealed class CrashFile
{
    public string? type;
    public string? thread;
    public string? exception;
    public string? message;
    public string? stack;

    /// <summary>Seconds since 1970.</summary>
    public long timestamp;

    public string? android_version;
    public string? device_model;
}
