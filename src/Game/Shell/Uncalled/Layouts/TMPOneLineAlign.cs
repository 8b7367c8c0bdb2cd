namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Aligns a text of one line differently from a longer one.</summary>
public sealed class TMPOneLineAlign : Component
{
    public Alignment oneLineAlignment { get; set; } = Alignment.Center;

    public Alignment multiLineAlignment { get; set; } = Alignment.Left;

    protected override void OnLateUpdate()
    {
        if (Get<Label>() is { } label) label.Alignment = label.LineCount < 2 ? oneLineAlignment : multiLineAlignment;
    }
}
