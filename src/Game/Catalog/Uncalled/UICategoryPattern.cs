namespace Velmora.Game.Catalog.Uncalled;

/// <summary>The parts of a category, as an older catalog showed it.</summary>
public sealed class UICategoryPattern : Component
{
    public SceneObject? ContentRTF { get; set; }
    public Picture? TitleBckgImg { get; set; }
    public Label? TitleLabel { get; set; }
}
