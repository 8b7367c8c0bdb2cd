namespace Velmora.Game.Shell.Boot;

/// <summary>Ends a version that is too old and leads to where the new one is found.</summary>
public sealed class ExitGameIfNeedUpdate : Component
{
    public void Exit()
    {
        Log.Info("Quit game.");
        Device.Quit();
    }

    protected override void OnAppQuit() => Device.OpenAddress($"{Settings.StorePageUrl}?id={Uri.EscapeDataString(Device.AppId)}");
}
