/*
 * Builds the page of the slot machine: the drawing with its three reels, the two buttons for
 * playing, and the hidden panel for a win. The parts that SlotsManager works with are created
 * first, then handed to its properties and placed in the tree as the same instances. Reel gives
 * each reel its strip and its SlotController, whose motion relies on the sizes set here.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Slots;

[Template<SlotsManager>(UIUnitsNames.Slots)]
internal static class SlotsTemplate
{
    // As the machine is drawn.
    private const float MachineWidth = 1000;
    private const float MachineHeight = 900;
    private const float ReelWidth = 250;
    private const float ReelHeight = 500;
    private const float ReelStep = 265;
    /// <summary>
    /// The reels begin at 110, 375 and 640. The last ends at 890 of 1000, which leaves 110 on
    /// either side and 15 between reels.
    /// </summary>
    private const float ReelLeft = 110;
    private const float ReelTop = 250;

    /// <summary>
    /// SlotController makes a cell half the reel's height, 250. A symbol jumps from bottom to top
    /// 1.5 cells, or 375, from the middle; its near edge is then at 280, outside the window's 250,
    /// so the jump isn't seen. A symbol larger than 250 would show it.
    /// </summary>
    private const float SymbolSize = 190;

    public static SceneObject Build()
    {
        SceneObject[] reels = [.. Enumerable.Range(0, 3).Select(Reel)];
        var (once, fiveTimes, claim) = (ButtonTemplate.Build(), ButtonTemplate.Build(), ButtonTemplate.Build());
        var (title, hearts, tickets) = (new Label { Style = Styles.Title, MinSize = 32 }, new Label { Style = Styles.Title }, new Label { Style = Styles.Title });
        var sounds = new SoundSource();
        // The joker is only a first picture; SlotsManager.ShowWin puts in the symbol that was
        // drawn.
        var jackPot = new SceneObject("JackPot") { new LayoutElement { PreferredWidth = 180, PreferredHeight = 180 }, Looks.Icon("Slots/joker") };
        var reward = new SceneObject("Reward", Place.Center(820, 400, y: 300))
        {
            new Column { Padding = new Padding(56, 56, 56, 76), Spacing = 32, Alignment = Alignment.Top },
            new SizeFitter { Height = true },
            Looks.Ground(),
            jackPot,
            new SceneObject("Title") { title },
            new SceneObject("Amounts") { new Row { Spacing = Spacing.Wide, Alignment = Alignment.Center }, Amount("heart_icon", hearts), Amount("ticket_icon", tickets) },
            claim,
        };
        // Hidden until ShowWin turns it on; Claim hides it again.
        reward.Active = false;

        return new SceneObject("Slots", Place.Stretch())
        {
            new SlotsManager
            {
                // From left to right, the order in which the symbols of a draw and the
                // combinations of the table are read.
                slotControllers = [.. reels.Select(reel => reel.Need<SlotController>())],
                speenX1Button = once.Need<ButtonTemplateHandler>(),
                speenX5Button = fiveTimes.Need<ButtonTemplateHandler>(),
                claimButton = claim.Need<ButtonTemplateHandler>(),
                rewardPanelPopUp = reward,
                rewardTitle = title,
                ticketsRewardValue = tickets,
                heartsRewardValue = hearts,
                jackPot = jackPot,
                audioSource = sounds,
                runClip = Resources.LoadSound("Sounds/Slot_Tick"),
                stoppedClip = Resources.LoadSound("Sounds/Slot_Stop"),
                jackPotClip = Resources.LoadSound("Sounds/Slot_Jackpot"),
                mainClip = Resources.LoadSound("Sounds/Slot_End"),
                ToAddRemoveUnitIntoPagesList = true,
            },
            sounds,
            MainScene.BuildPageGround(),
            new SceneObject("Machine", Place.At(0.5f, 1, MachineWidth, MachineHeight, y: -40))
            {
                Drawing("Machine", "Slots/machine"),
                reels[0],
                reels[1],
                reels[2],
                Drawing("Glass", "Slots/glass"),
            },
            new SceneObject("Hint", Place.Bottom(90, margin: 490, side: 120)) { new Label { Text = Localiz.G("SlotsHint"), Style = Styles.Body with { Size = 32, Color = Palette.Sand }, MinSize = 22 } },
            new SceneObject("Buttons", Place.Bottom(300, margin: 160)) { new Column { Spacing = Spacing.Normal, Alignment = Alignment.Center, ControlWidth = false }, once, fiveTimes },
            reward,
        };
    }

    private static SceneObject Reel(int index)
    {
        // Must keep the order of SlotSymbol: joker 0, heart 1, ticket 2. Otherwise a reel would
        // stop at one picture while the win is reckoned for another.
        SceneObject[] strip = [Symbol("Slots/joker"), Symbol("heart_icon"), Symbol("ticket_icon")];
        return new SceneObject("Reel", Place.At(0, 1, ReelWidth, ReelHeight, ReelLeft + index * ReelStep, -ReelTop))
        {
            new ClipArea { Corner = 26 },
            new SlotController { Strip = strip },
            strip[0],
            strip[1],
            strip[2],
        };
    }

    private static SceneObject Symbol(string sprite) => new("Symbol", Place.Center(SymbolSize, SymbolSize)) { Looks.Icon(sprite) };

    /// <summary>
    /// Stretches over the whole parent, so machine and glass cover the same area.
    /// </summary>
    private static SceneObject Drawing(string name, string sprite) => new(name, Place.Stretch()) { new Picture { Sprite = Getter.GetSpriteByPath(sprite) } };

    /// <summary>
    /// SlotsManager hides an amount through the parent of the label's owner, which is this object.
    /// The label therefore has to stay exactly one level down, in "Count".
    /// </summary>
    private static SceneObject Amount(string icon, Label count) => new("Amount")
    {
        new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
        new SceneObject("Icon") { new LayoutElement { PreferredWidth = 96, PreferredHeight = 96 }, Looks.Icon(icon) },
        new SceneObject("Count") { count },
    };
}
