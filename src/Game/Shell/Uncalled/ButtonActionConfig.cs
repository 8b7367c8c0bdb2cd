namespace Velmora.Game.Shell.Uncalled;

/// <summary>An action and what it is called.</summary>
public sealed record ButtonActionConfig(Action? uAction = null, string actionName = "");
