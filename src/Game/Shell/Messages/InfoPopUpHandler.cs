using System.Globalization;

namespace Velmora.Game.Shell.Messages;

/// <summary>The one message pop-up: notices, questions and errors.</summary>
public sealed class InfoPopUpHandler : BaseUnit
{
    private const float BottomWithoutButtons = 100;
    private const float BottomWithButtons = 150;

    private bool _closed;

    public required Label titleTMP { get; init; }
    public required Label messageTMP { get; init; }
    public required Button closeButton { get; init; }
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
        closeButton.Clicked.Add(Close);
        Owner.Need<Button>().Clicked.Add(Close);

        var buttons = config.buttonTemplateConfig ?? [];
        var content = Owner.Child("ContentSizeFitter").Need<Column>();
        content.Padding = content.Padding with { Bottom = buttons.Length == 0 ? BottomWithoutButtons : BottomWithButtons };
        if (buttons.Length == 0) AddButton(new ButtonTemplateConfig(Close, "OK"));
        foreach (var button in buttons) AddButton(button with { uAction = () => CloseOnce(before: button.uAction) });
        return this;

        void Close() => CloseOnce(after: config.actionToAdOnHide);
    }

    public void SetText(string? title, string? message)
    {
        titleTMP.Owner.Active = !string.IsNullOrEmpty(title);
        titleTMP.Text = title ?? "";
        messageTMP.Text = message ?? "";
    }

    public void ToShowCurrencyPanel(int hearts, int tickets)
    {
        CurrencyPanel.Active = true;
        HeartCount.Text = hearts.ToString(CultureInfo.InvariantCulture);
        TicketsCount.Text = tickets.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A second tap while the pop-up leaves must run nothing: neither the same answer again nor another one.</summary>
    private void CloseOnce(Action? before = null, Action? after = null)
    {
        if (_closed) return;
        _closed = true;
        if (before is not null) Guard.Run("[InfoPopUp]", before);
        Hide();
        after?.Invoke();
    }

    private void AddButton(ButtonTemplateConfig config)
    {
        var isFirst = buttonParent.Children.Count == 0;
        if (ButtonTemplateHandler.CreateButton(buttonParent) is not { } button) return;
        button.SetValues(config);
        if (!isFirst) button.StepBack();
    }
}
