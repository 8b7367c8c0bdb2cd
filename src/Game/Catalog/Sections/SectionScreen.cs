using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Sections;

/// <summary>What takes the place of the shelves while a section's tab is chosen: rows, one below the other, that scroll together.</summary>
public abstract class SectionScreen : Component
{
    /// <summary>Between cards.</summary>
    public const float Gap = 12;

    /// <summary>Between the rows and the edge of the screen.</summary>
    protected const float Edge = Spacing.Normal;

    private const float NoticeSeconds = 4;

    private readonly SceneObject _rows = new("Content", Place.Top(0))
    {
        new Column { ExpandWidth = true, Spacing = Spacing.Normal, Padding = new Padding(0, 0, Spacing.Normal, 200) },
        new SizeFitter { Height = true },
    };

    private readonly Label _notice = new() { Style = Styles.Body, MinSize = 24 };
    private Routine? _noticeEnds;

    protected SectionScreen()
    {
        var viewport = new SceneObject("Viewport", Place.Stretch()) { new ClipArea(), _rows };
        Scroll = new ScrollView { Content = _rows, Viewport = viewport };
    }

    public abstract CatalogSection Section { get; }

    public abstract bool IsAllowedForPlayer { get; }

    /// <summary>The tab waits until the website has said what there is.</summary>
    public virtual bool IsAsked => true;

    /// <summary>There is something to show; known after <see cref="Ask"/>.</summary>
    public virtual bool HasContent => true;

    /// <summary>Something has come since the player was last here.</summary>
    public virtual bool HasNews => string.CompareOrdinal(Newest, Preferences.GetText(SeenKey)) > 0;

    /// <summary>When the newest thing came, as a text that sorts; empty for nothing.</summary>
    protected virtual string Newest => "";

    /// <summary>Where the player's last look is kept.</summary>
    protected virtual string SeenKey => "";

    protected ScrollView Scroll { get; }

    /// <summary>Asks the website what there is.</summary>
    public virtual IEnumerator Ask()
    {
        yield break;
    }

    public void MarkSeen()
    {
        if (Newest.Length == 0) return;
        Preferences.SetText(SeenKey, Newest);
    }

    /// <summary>The whole screen, asleep until its tab is chosen.</summary>
    public SceneObject Build()
    {
        foreach (var row in Rows()) _rows.Add(row);
        return new SceneObject(GetType().Name)
        {
            this,
            new LayoutElement { FlexibleHeight = 1 },
            new SceneObject("Scroll", Place.Stretch()) { Scroll, Scroll.Viewport! },
            new SceneObject("Notice", Place.Bottom(120, margin: Spacing.Normal, side: 54)) { Looks.Panel(), new SceneObject("Text", Place.Stretch(Spacing.Wide, 16, Spacing.Wide, 16)) { _notice } },
        };
    }

    protected abstract IEnumerable<SceneObject> Rows();

    /// <summary>Shows a row or leaves it out.</summary>
    protected void Show(string row, bool isShown) => _rows.Child(row).Active = isShown;

    /// <summary>Opens a page of the website inside the game.</summary>
    /// <param name="onClosed">Called also when the player has gone elsewhere meanwhile.</param>
    protected static void OpenPage(string url, Action onClosed)
    {
        // The second tap of a double click.
        if (AIChatWebView.CurrentInstance.IsAlive()) return;
        AIChatWebView.OpenEmbeddedUrl(UIManager.Instance?.createdPageParent, url, WebVnCatalog.Login);
        // Without a browser of its own the game can't know when the player has read enough.
        if (AIChatWebView.CurrentInstance is { } page) page.OnChatClosed.Add(onClosed);
        else onClosed();
    }

    /// <summary>Tells the player something in passing, unless they have gone elsewhere.</summary>
    protected void Say(string text)
    {
        if (!IsRunning) return;
        _notice.Text = text;
        StopRoutine(_noticeEnds);
        _noticeEnds = StartRoutine(ShowNotice());
    }

    /// <summary>The width of a card when so many lie side by side.</summary>
    protected static float CardWidth(int columns) => (Screen.Width - 2 * Edge - (columns - 1) * Gap) / columns;

    protected static SceneObject GridRow(Component cards) => new("Grid") { new Column { Padding = new Padding(Edge, 0) }, new SceneObject("Cards") { cards } };

    protected static SceneObject Note(Label text) => new("Note")
    {
        new LayoutElement { PreferredHeight = 160 },
        new SceneObject("Text", Place.Stretch(Spacing.Wide, 0, Spacing.Wide, 0)) { text },
    };

    protected static SceneObject WideButton(string name, Label text, Action onTap)
    {
        var button = new Button();
        button.Clicked.Add(onTap);
        return new SceneObject(name)
        {
            new LayoutElement { PreferredHeight = 108 },
            new SceneObject("Button", Place.Stretch(Edge, 0, Edge, 0))
            {
                Looks.SideButton(),
                button,
                new SceneObject("Label", Place.Stretch(Spacing.Wide, 8, Spacing.Wide, 16)) { text },
            },
        };
    }

    protected override void OnCreated() => _notice.Owner.Parent!.Active = false;

    private IEnumerator ShowNotice()
    {
        var notice = _notice.Owner.Parent!;
        notice.Active = true;
        try
        {
            yield return Wait.RealSeconds(NoticeSeconds);
        }
        finally
        {
            notice.Active = false;
        }
    }
}
