/*
 * Starts the game, or runs the Workshop command and ends. The settings are prepared first, then a
 * second copy is turned away, and the servers start before the window. The exit code is 1 when any
 * of this is refused.
 */
using Velmora.Backend.Bundles;
using Velmora.Desktop;
using Velmora.Engine.Windows;
using Velmora.Game;
using Velmora.Game.Services.Servers;
using Velmora.Game.Shell.Boot;

if (args is [Workshop.Command, var content, var cache])
{
    Workshop.Run(content, cache);
    return 0;
}

const string name = "Velmora";
try
{
    GameStart.Prepare();
}
catch (FormatException mistake)
{
    GameWindow.Run(name, () => GameStart.Refuse("SettingsMistake", $"\n\n{mistake.Message}"));
    return 1;
}
catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
{
    GameWindow.Refuse(name, $"A part of the game is missing. Please install it again.\n\n{problem.Message}");
    return 1;
}

// Asked before anything else begins that writes files.
using var copy = RunningCopy.Claim();
if (copy is null)
{
    GameWindow.Refuse(name, $"{name} is already open.");
    return 1;
}

GameStart.WarmUp();
// Disposed before copy, as it is declared later: the servers stop while this copy still holds its
// claim.
using var servers = BuiltInServers.AreNeeded ? new OwnServers() : null;
return GameWindow.Run(name, Start) ? 0 : 1;

void Start()
{
    // Waits until the servers have started or failed, so that GameStart.Run finds their address
    // set.
    servers?.Connect();
    Curtains.Hang();
    GameStart.Run();
}
