namespace Velmora.Game.Story.Screen;

/// <summary>One step of choosing the hero's looks.</summary>
internal sealed class ChooseLookWindow : Component
{
    public required Label Title { get; init; }
    public required Label AcceptText { get; init; }
    public required PointerArea AcceptButton { get; init; }
    public required Variants Variants { get; init; }

    /// <param name="plate">Behind each variant.</param>
    /// <param name="looks">The hero's layers for each variant.</param>
    public void Show(ChooseLookModeE step, Sprite? plate, IReadOnlyList<List<Sprite>> looks)
    {
        Owner.Active = true;
        Title.Text = Localiz.G($"InBookChoose{step}Title");
        AcceptText.Text = Localiz.G("InBookChooseLookAcceptButton");
        Variants.Show(looks.Count);
        for (var i = 0; i < looks.Count; i++) Variants.Portraits[i].Show(plate, looks[i]);
    }
}
