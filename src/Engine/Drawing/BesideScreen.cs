using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>On a root object: what reaches beyond the screen is to be seen where the window is wider.</summary>
public sealed class BesideScreen : Component;
