namespace Velmora.Game.Shell.Messages;

/// <summary>One action button: what it does, says and costs.</summary>
public sealed record ButtonTemplateConfig
{
    public ButtonTemplateConfig(Action uAction, string actionName, bool isAdVideo = false)
    {
        this.uAction = uAction;
        this.actionName = actionName;
        this.isAdVideo = isAdVideo;
        currencyType = EShopSection.Hearts;
    }

    public ButtonTemplateConfig(Action uAction, string actionName, int currencyValue, EShopSection currencyType)
    {
        this.uAction = uAction;
        this.actionName = actionName;
        this.currencyValue = currencyValue;
        this.currencyType = currencyType;
    }

    public Action uAction { get; set; }
    public string actionName { get; set; }

    /// <summary>0 shows no price.</summary>
    public int currencyValue { get; set; }

    public EShopSection currencyType { get; set; }

    /// <summary>The button plays a rewarded ad.</summary>
    public bool isAdVideo { get; set; }
}
