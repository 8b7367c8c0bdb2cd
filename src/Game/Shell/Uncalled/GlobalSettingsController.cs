using System.Collections;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>A tool for operators: fetches the configuration document and writes it out readably.</summary>
public sealed class GlobalSettingsController : Component
{
    public string url { get; set; } = "";

    public ServerStoriesJSONData? data { get; private set; }

    public void LoadActualData() => StartRoutine(Load());

    public string GenerateJSON() => JsonMapper.Write(data!, indented: true);

    private IEnumerator Load()
    {
        using var request = Http.Get(url);
        yield return request;
        if (request.Succeeded) data = JsonMapper.Read<ServerStoriesJSONData>(request.Text);
    }
}
