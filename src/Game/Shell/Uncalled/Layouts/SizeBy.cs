namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Reaches down to the lower edge of another object, and a little further.</summary>
public sealed class SizeBy : Component
{
    public required SceneObject target { get; set; }

    public float bottom { get; set; }

    public void Init() => Rect.SetHeight(bottom + target.Rect.Height - target.Rect.LocalPosition.Y);

    protected override void OnUpdate() => Init();
}
