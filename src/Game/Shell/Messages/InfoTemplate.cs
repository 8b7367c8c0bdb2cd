/*
 * Builds the scene tree of the message pop-up that InfoPopUpHandler fills. The labels, buttons and
 * panels are created first, because each one is used twice: it is placed in the tree and also
 * handed to the handler. Texts and action buttons are left empty here and come with
 * InfoPopUpHandler.SetValues.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Messages;

/// <summary>
/// Ties the tree to the same UIUnitsNames.Info that InfoPopUpHandler.CreateInfoPopUp asks the
/// factory for.
/// </summary>
[Template<InfoPopUpHandler>(UIUnitsNames.Info)]
internal static class InfoTemplate
{
    public static SceneObject Build()
    {
        var title = new Label { Style = Styles.Title, MinSize = 36 };
        var message = new Label { Style = Styles.Body };
        // Both lead to the handler's Close: one is the cross in the window, the other lies on the
        // shade around it.
        var (close, beside) = (new Button(), new Button());
        var hearts = new Label { Style = Styles.Number };
        var tickets = new Label { Style = Styles.Number };
        // Starts with a layout and no child objects. InfoPopUpHandler.AddButton takes an empty
        // child list as the sign of the first button, so a fixed child here would make every
        // action button step back.
        var buttons = new SceneObject("Buttons")
        {
            new Column { Spacing = Spacing.Normal, Alignment = Alignment.Top, ControlWidth = false },
        };
        var currencies = new SceneObject("CurrencyPanel")
        {
            new Row { Spacing = Spacing.Wide, Alignment = Alignment.Center },
            Amount("heart_icon", hearts),
            Amount("ticket_icon", tickets),
        };
        // Stays off for ordinary messages; InfoPopUpHandler.ToShowCurrencyPanel switches it on.
        currencies.Active = false;

        return new SceneObject("Info", Place.Stretch())
        {
            new InfoPopUpHandler
            {
                titleTMP = title,
                messageTMP = message,
                closeButton = close,
                besideButton = beside,
                buttonParent = buttons,
                CurrencyPanel = currencies,
                HeartCount = hearts,
                TicketsCount = tickets,
                AnimationSpeed = 7,
            },
            Looks.Shade(beside),
            new SceneObject("ContentSizeFitter", Place.Center(Spacing.Window, 400))
            {
                new Column { Padding = new Padding(64, 64, 72, Spacing.WindowEnd), Spacing = 36, Alignment = Alignment.Top },
                new SizeFitter { Height = true },
                Looks.Ground(),
                new SceneObject("Title") { title },
                new SceneObject("Message") { message },
                currencies,
                buttons,
                CloseButton.Build(close),
            },
        };
    }

    /// <summary>
    /// The count label comes from the caller, so that the handler holds the very label shown beside
    /// the icon and can write the amount into it.
    /// </summary>
    private static SceneObject Amount(string icon, Label count) => new("Amount")
    {
        new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
        new SceneObject("Icon") { new LayoutElement { PreferredWidth = 56, PreferredHeight = 56 }, Looks.Icon(icon) },
        new SceneObject("Count") { count },
    };
}
