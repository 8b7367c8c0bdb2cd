/*
 * Shows an InfoConfig as a pop-up and routes each way out of it. SetValues writes the texts, hooks
 * the cross and the area beside the window to Close, and adds the buttons. Close hides first and
 * then runs the config's actionToAdOnHide, while Answer runs a button's action first and then
 * hides, without actionToAdOnHide. Call SetValues once per pop-up, since it adds handlers and
 * buttons to those already there.
 */
using System.Globalization;

namespace Velmora.Game.Shell.Messages;

/// <summary>The one message pop-up: notices, questions and errors.</summary>
public sealed class InfoPopUpHandler : BaseUnit
{
    public required Label titleTMP { get; init; }
    public required Label messageTMP { get; init; }
    public required Button closeButton { get; init; }

    /// <summary>Around the pop-up.</summary>
    public required Button besideButton { get; init; }

    public required SceneObject buttonParent { get; init; }
    public required SceneObject CurrencyPanel { get; init; }
    public required Label HeartCount { get; init; }
    public required Label TicketsCount { get; init; }

    /// <param name="parent">Null means the pop-up layer.</param>
    public static InfoPopUpHandler? CreateInfoPopUp(SceneObject? parent) =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.Info, parent ?? PrefabFactory.parentPopUp) as InfoPopUpHandler;

    public override Page SetValues(object? data)
    {
        if (data is not InfoConfig config) throw new ArgumentException("InfoConfig for InfoPopUp is Null!");
        SetText(config.title, config.message);
        messageTMP.Alignment = config.textAlignmentOptions;
        if (config.MustBeRead) Owner.Add(new Deliberate { TimeToRead = 1 });
        closeButton.Clicked.Add(Close);
        besideButton.Clicked.Add(Close);

        var buttons = config.buttonTemplateConfig ?? [];
        // The stand-alone "OK" uses Close itself, so it counts as closing and runs
        // actionToAdOnHide; the loop below then has nothing to add.
        if (buttons.Length == 0) AddButton(new ButtonTemplateConfig(Close, "OK"));
        // The copy made by "with" carries the wrapped action, so the caller's config keeps its own
        // and can be used for another pop-up.
        foreach (var button in buttons) AddButton(button with { uAction = () => Answer(button.uAction) });
        return this;

        void Answer(Action action)
        {
            Guard.Run("[InfoPopUp]", action);
            // The action may itself have closed the pop-up, so it is hidden only if it still
            // exists.
            if (this.IsAlive()) Hide();
        }

        void Close()
        {
            Hide();
            config.actionToAdOnHide?.Invoke();
        }
    }

    public void SetText(string? title, string? message)
    {
        titleTMP.Owner.Active = !string.IsNullOrEmpty(title);
        titleTMP.Text = title ?? "";
        messageTMP.Text = message ?? "";
    }

    /// <summary>
    /// The template builds this panel switched off, so the amounts stay hidden until this is
    /// called. Zero is shown as "0".
    /// </summary>
    public void ToShowCurrencyPanel(int hearts, int tickets)
    {
        CurrencyPanel.Active = true;
        HeartCount.Text = hearts.ToString(CultureInfo.InvariantCulture);
        TicketsCount.Text = tickets.ToString(CultureInfo.InvariantCulture);
    }

    private void AddButton(ButtonTemplateConfig config)
    {
        // Has to be read before the button is created under the same parent. Of "No" and "Yes", in
        // this order, "No" keeps the main look and "Yes" steps back.
        var isFirst = buttonParent.Children.Count == 0;
        if (ButtonTemplateHandler.CreateButton(buttonParent) is not { } button) return;
        button.SetValues(config);
        if (!isFirst) button.StepBack();
    }
}
