using System.Numerics;

namespace Velmora.Playing;

/// <summary>What a player does with a book.</summary>
internal sealed partial class TestGame
{
    private const int MostTaps = 600;

    /// <summary>On the picture, where nothing is to be chosen.</summary>
    public static readonly Vector2 Anywhere = new(540, 1300);

    private readonly Dictionary<string, int> _timesAsked = [];

    public BookController Reader => GameController.instance!.BookC;

    public int Hearts { get => SLS.ResourcesR3.HeartsR3.Value; set => SLS.ResourcesR3.HeartsR3.Value = value; }

    /// <summary>Opens a book at the beginning of a chapter. A new reader is then asked for looks and a name.</summary>
    public void OpenBook(string id, int chapter = 0)
    {
        if (GameController.instance is null) EnterMenu();
        bool? isOpen = null;
        UIManager.Instance!.StartBookLoad(id, false, false, chapter, opened => isOpen = opened);
        Stage.Until(() => isOpen is not null, 600, $"The opening of {id}");
        Assert.True(isOpen, $"{id} can't be opened. On the screen: {string.Join(", ", Stage.Texts)}");
        Stage.Run(1.5f);
    }

    /// <summary>Goes back to the menu, where no offer waits.</summary>
    public void LeaveBook()
    {
        UIManager.Instance!.StartRoutine(UIManager.Instance.CloseBook());
        Stage.Run(1);
    }

    /// <summary>Takes the looks that are offered first, and a name.</summary>
    public void BeginAs(string name)
    {
        TakeLooks();
        var naming = World.Find("TypeYourName")!;
        TapOn(naming, "InputParent/InputField");
        Stage.Type(name);
        TapOn(naming, "AcceptButton");
        Stage.Until(() => Reader.isIntroModeFinished, what: "The beginning of the story");
    }

    /// <summary>Takes the looks that are offered first.</summary>
    public void TakeLooks()
    {
        for (var steps = 0; World.Find("ChooseYourLook") is { } window; steps++)
        {
            Assert.True(steps < 10, "The choice of looks doesn't end.");
            TapOn(window, "AcceptButton");
            Stage.Until(() => window.Parent!.Need<FadeGroup>().TakesInput, what: "The next question");
        }
    }

    /// <summary>Taps past whatever is shown.</summary>
    public void Tap()
    {
        Stage.Tap(Anywhere);
        Stage.Run(0.2f);
    }

    /// <summary>Reads until a text is to be seen. On the way options are taken that cost nothing, each time another one.</summary>
    public void ReadUntil(string text)
    {
        for (var taps = 0; !Shows(text); taps++)
        {
            Assert.True(taps < MostTaps, $"\"{text}\" doesn't come. On the screen: {string.Join(", ", Stage.Texts)}");
            if (World.Find("Wardrobe") is { } wardrobe) TapOn(wardrobe, "AcceptButton");
            else if (Reader.CurrentChoice is { } choice && World.Find("ChoiceBlock") is not null)
                Choose(NextFreeOption(choice));
            else Tap();
        }

        // The words are typed, and whoever speaks has come.
        Stage.Run(1);
    }

    public void Choose(string option)
    {
        // Options that have just come can't be taken by accident, and a price is read first.
        Stage.Run(1.3f);
        Stage.Tap(option);
        Stage.Run(0.2f);
    }

    private string NextFreeOption(DialogChoice choice)
    {
        var free = choice.Entries.Where(option => option.Type == EChoiceEntryType.Normal).ToList();
        var before = _timesAsked.GetValueOrDefault(choice.RootTechID);
        _timesAsked[choice.RootTechID] = before + 1;
        return free[before % free.Count].Text;
    }

    private bool Shows(string text) => Stage.Texts.Any(shown => shown.Contains(text, StringComparison.Ordinal));

    private void TapOn(SceneObject window, string part)
    {
        Stage.Tap(window.Child(part));
        Stage.Run(0.2f);
    }
}
