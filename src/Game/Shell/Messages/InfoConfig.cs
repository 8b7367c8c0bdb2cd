namespace Velmora.Game.Shell.Messages;

/// <summary>What a message pop-up says and offers.</summary>
public sealed class InfoConfig
{
    public InfoConfig() { }

    /// <summary>Has the title "Warning" in the player's language.</summary>
    public InfoConfig(string message, Action? actionToAdOnHide = null)
    {
        title = Localiz.G("Warning");
        this.message = message;
        this.actionToAdOnHide = actionToAdOnHide;
    }

    public InfoConfig(string message, Action? actionToAdOnHide, string? title) : this(message, actionToAdOnHide) => this.title = title;

    public InfoConfig(string message, string? title, Action? actionToAdOnHide = null) : this(message, actionToAdOnHide) => this.title = title;

    public InfoConfig(string message, string? title, ButtonTemplateConfig[] buttonTemplateConfig) : this(message, buttonTemplateConfig) => this.title = title;

    public InfoConfig(string message, ButtonTemplateConfig[] buttonTemplateConfig) : this(message) => this.buttonTemplateConfig = buttonTemplateConfig;

    /// <summary>Empty or null shows no title line.</summary>
    public string? title { get; set; }

    public string? message { get; set; }

    public Alignment textAlignmentOptions { get; set; } = Alignment.Center;

    /// <summary>None gives one "OK" button.</summary>
    public ButtonTemplateConfig[]? buttonTemplateConfig { get; set; }

    /// <summary>It takes no answer before it can have been read, as an answer takes money or can't be taken back.</summary>
    public bool MustBeRead { get; init; }

    /// <summary>Runs after the pop-up was closed by "OK", its cross or a tap beside it, not after one of the buttons above.</summary>
    public Action? actionToAdOnHide { get; set; }
}
