namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>The same for the panel of a notice.</summary>
public sealed class NotificationLayout : BasePopupLayout;
