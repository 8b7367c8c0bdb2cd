using System.Numerics;

namespace Velmora.Game.Catalog.Uncalled;

/// <summary>Lets a book give a little under the finger, and opens it.</summary>
public sealed class PressBookAnim : Component
{
    private const float PressedScale = 0.95f;

    private Action? _open;

    public void SetOpenHandler(Action open) => _open = open;

    protected override void OnCreated()
    {
        var area = new PointerArea();
        area.Pressed.Add(_ => Rect.Scale = new Vector3(PressedScale));
        area.Released.Add(_ => Rect.Scale = Vector3.One);
        area.Clicked.Add(_ => _open?.Invoke());
        Owner.Add(area);
    }
}
