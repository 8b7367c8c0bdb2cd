using Velmora.Game.Shell.Testers;
using Velmora.Game.Shell.Theme;
using Velmora.Game.Story.Screen;
using Velmora.Game.Story.Switching;

namespace Velmora.Game.Shell;

/// <summary>
/// Everything that the game plays on, from back to front: the reading screen, the menu before it, the pop-ups over both. The
/// menu's two bars and its windows come and go; the top bar stays, also over an open book.
/// </summary>
public static class MainScene
{
    /// <summary>The home screen, at whose foot a <see cref="Dock"/> waits for the buttons of features.</summary>
    public const string HomePath = "RomastraCanvas/SafeAreaPanel/MainWindowsParent/Home";

    public const string Dock = "Dock";

    private const float TopHeight = 130;
    private const float BottomHeight = 160;

    /// <summary>The bar's shadow lies over what scrolls behind it.</summary>
    private const float BarShadow = 20;

    /// <summary>What scrolls away fades before it reaches the dock. The last shelf ends above.</summary>
    private const float Dusk = 70;

    public static SceneObject[] Build()
    {
        var (books, divider, reader) = ReadingScreen.Build();
        return [books, divider, ChapterSwitcherTemplate.Build(), BuildMenu(), GameController.Build(reader)];
    }

    /// <summary>The main canvas alone.</summary>
    public static SceneObject BuildMenu()
    {
        var (background, menu, windows) = (Fading(), Fading(), Fading());
        var tabs = new Page { EntryDirection = DirectionEnum.UP, ExitDirection = DirectionEnum.DOWN, AnimationSpeed = 7 };

        var pages = new SceneObject("Pages", Place.Stretch());
        var popUps = new SceneObject("PopUps", Place.Stretch());
        var offers = new LayoutElement();
        var shelves = new SceneObject("Content", Place.Top(0))
        {
            new Column { ExpandWidth = true, Spacing = 28, Padding = new Padding(0, 0, Spacing.Normal, Dusk) },
            new SizeFitter { Height = true },
        };
        var viewport = new SceneObject("Viewport", Place.Stretch()) { new ClipArea(), shelves };

        var (back, store, settings) = (new OnClickButtonAnimation(), new OnClickButtonAnimation(), new OnClickButtonAnimation());
        var (tickets, hearts, coins) = (Counter(), Counter(), Counter());

        var bar = new SceneObject("BottomMenuPanel", Place.Bottom(BottomHeight + BarShadow))
        {
            tabs,
            new Picture { Sprite = Getter.GetSpriteByPath("UI/menu_bar"), Mode = PictureMode.Sliced, TakesInput = true },
            new Row { ExpandWidth = true, ExpandHeight = true, Padding = new Padding(0, 0, BarShadow, 0) },
        };
        foreach (var tab in bar.With(new TriggerMediator()).Tabs) bar.Add(tab.Build());

        return new SceneObject("RomastraCanvas")
        {
            new Canvas { Order = Overlays.Menu },
            new UIManager
            {
                safeArea = menu,
                BG = background,
                mainWindowsParent = windows,
                bottomMenuParent = tabs,
                createdPageParent = pages,
                popUpParent = popUps,
                homeBookModulesParent = shelves,
                offerBannersParent = offers,
                _backButton = back,
                _storeButton = store,
                _settingsButton = settings,
                TicketsAmount = tickets,
                HeartAmount = hearts,
                PuzzleCoinsAmount = coins,
            },

            new SceneObject("Curtain", Place.Stretch())
            {
                new Picture { Color = Color.Black },
                new SceneObject("BG", Place.Stretch())
                {
                    background,
                    new FadeGroup(),
                    new Picture { Sprite = Getter.GetSpriteByPath("UI/menu_background") },
                },
            },

            new SceneObject("SafeAreaPanel", Place.Stretch())
            {
                new SafeAreaUI(),
                menu,
                new FadeGroup(),

                new SceneObject("MainWindowsParent", Place.Stretch(0, BottomHeight, 0, TopHeight))
                {
                    windows,
                    new FadeGroup(),
                    new SceneObject("Home", Place.Stretch())
                    {
                        new FadeGroup(),
                        new Column { ExpandWidth = true },
                        new SceneObject("Offers") { offers },
                        new SceneObject("Catalog")
                        {
                            new LayoutElement { FlexibleHeight = 1 },
                            new ScrollView { Content = shelves, Viewport = viewport },
                            viewport,
                            new SceneObject("Dusk", Place.Bottom(Dusk)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/shade_up") } },
                        },
                        new SceneObject(Dock) { new Picture { Color = Palette.Night }, new Row { Spacing = Spacing.Tight, Padding = new Padding(Spacing.Normal, Spacing.Tight / 2), Alignment = Alignment.Center } },
                    },
                    pages,
                },

                new SceneObject("TopMenuPanel", Place.Top(TopHeight))
                {
                    new Row { Padding = new Padding(Spacing.Normal, Spacing.Tight), Spacing = Spacing.Tight, Alignment = Alignment.Center },
                    Round("Back", "UI/back", back),
                    Amount("Tickets", "ticket_icon", tickets, share: 1.5f),
                    Amount("Hearts", "heart_icon", hearts, leadsTo: EShopSection.Hearts),
                    Amount("Coins", "puzzleCoin", coins, leadsTo: EShopSection.PuzzleCoins),
                    Round("Store", "UI/store", store),
                    Round("Settings", "UI/settings", settings),
                },

                bar,
                DebugHelper.Build(),
            },

            popUps,
        };
    }

    /// <summary>The menu's own sky for a page between its bars, so that only what is on it moves when the page comes in.</summary>
    public static SceneObject BuildPageGround() => new("Ground", Place.Stretch(0, -BottomHeight, 0, -TopHeight))
    {
        new Picture { Sprite = Getter.GetSpriteByPath("UI/menu_background"), TakesInput = true },
    };

    /// <summary>A part of the menu, which is there from the start. Its first exit may come before any entry.</summary>
    private static Page Fading() => new() { EntryMode = EntryMode.FADE, ExitMode = EntryMode.FADE, AnimationSpeed = 3 };

    private static Label Counter() => new() { Style = Styles.Number, MinSize = 22, MaxLines = 1 };

    private static SceneObject Round(string name, string icon, OnClickButtonAnimation click) => new(name)
    {
        new LayoutElement { PreferredWidth = Spacing.Touch, PreferredHeight = Spacing.Touch },
        Looks.Chip(),
        new Button(),
        click,
        new SceneObject("Icon", Place.Center(52, 52)) { Looks.Icon(icon) },
    };

    /// <param name="share">Of the room: beside the tickets there is often a countdown.</param>
    /// <param name="leadsTo">A tap opens the store there. That on the tickets tells of the subscription.</param>
    private static SceneObject Amount(string name, string icon, Label amount, float share = 1, EShopSection? leadsTo = null)
    {
        var counter = new SceneObject(name)
        {
            new LayoutElement { PreferredHeight = 72, FlexibleWidth = share },
            Looks.Chip(),
            new SceneObject("Icon", Place.Left(60, margin: 10)) { Looks.Icon(icon) },
            new SceneObject("Amount", Place.Stretch(72, 4, 20, 4)) { amount },
        };
        if (leadsTo is not { } section) return counter;
        var press = new OnClickButtonAnimation { scaleSizeForAnimation = 0.95f };
        press.OnEndAnimation.Add(() => UIManager.Instance!.OpenStore(section));
        counter.Add(new Button());
        counter.Add(press);
        return counter;
    }
}
