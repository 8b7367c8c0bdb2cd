using Velmora.Desktop;
using Velmora.Engine.Windows;
using Velmora.Game;
using Velmora.Game.Services;

GameStart.Prepare();
GameStart.WarmUp();
using var servers = BuiltInServers.AreNeeded ? new OwnServers() : null;
return GameWindow.Run("Velmora", Start) ? 0 : 1;

void Start()
{
    servers?.Connect();
    GameStart.Run();
}
