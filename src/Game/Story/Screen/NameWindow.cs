namespace Velmora.Game.Story.Screen;

/// <summary>Asks how the hero is called.</summary>
internal sealed class NameWindow : Component
{
    private bool _isNew;

    public required Label Title { get; init; }
    public required Label AcceptText { get; init; }
    public required PointerArea AcceptButton { get; init; }
    public required TextField Input { get; init; }

    /// <summary>Whoever is to be named.</summary>
    public required Portrait Hero { get; init; }

    /// <summary>The button was tapped or Enter pressed.</summary>
    public Signal Accepted { get; } = new();

    /// <summary>What was typed, or else the name that the book suggests.</summary>
    public string Name => Input.Text.Length > 0 ? Input.Text : Input.Placeholder!.Text;

    /// <summary>The name that a book suggests.</summary>
    /// <param name="names">One, or one for each gender, separated by commas.</param>
    public static string Suggested(string names, bool hasGenders, int gender)
    {
        if (string.IsNullOrWhiteSpace(names)) return "Hero";
        var parts = names.Split(',', StringSplitOptions.TrimEntries);
        return hasGenders ? parts.ElementAtOrDefault(gender) ?? parts[0] : names.Trim();
    }

    public void Show(string suggestion, Sprite? plate, List<Sprite> hero)
    {
        Owner.Active = true;
        Hero.Show(plate, hero);
        Title.Text = Localiz.G("InBookTypeNameTitle");
        AcceptText.Text = Localiz.G("InBookTypeNameAcceptButton");
        Input.Text = "";
        Input.Placeholder!.Text = suggestion;
        _isNew = true;
    }

    protected override void OnCreated()
    {
        AcceptButton.Clicked.Add(_ => Accepted.Raise());
        // The whole book will show it.
        Input.Changed.Add(name => Input.Text = Fonts.Drawable(name));
    }

    protected override void OnUpdate()
    {
        if (Overlays.Top is not null) return;
        if (_isNew)
        {
            // Whoever has a keyboard can type at once.
            Input.Focus();
            _isNew = !Input.HasFocus;
        }
        else if (!Input.HasFocus && Engine.Controls.Input.WasReleased(Key.Enter)) Accepted.Raise();
    }
}
