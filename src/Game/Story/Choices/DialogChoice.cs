namespace Velmora.Game.Story.Choices;

/// <summary>A choice as the reader sees it.</summary>
public sealed class DialogChoice
{
    /// <summary>Technical name of the node that it hangs on. Reports know the choice by it.</summary>
    public required string RootTechID { get; init; }

    /// <summary>The question; empty when the options are cards.</summary>
    public required string MenuText { get; init; }

    /// <summary>Who asks.</summary>
    public AJMetaCharacterData? SpeakerData { get; init; }

    public string? SpeakerName => SpeakerData?.DisplayName;

    public required string SpeakerLocalizedName { get; init; }

    public required EDialogChoiceType Type { get; init; }

    /// <summary>In the order of the ways out of the node.</summary>
    public required ChoiceEntry[] Entries { get; init; }

    /// <summary>Whether the script of the first option starts the clock.</summary>
    public static bool HasTimer(string script) =>
        script.Contains("timer;", StringComparison.Ordinal) || script.Contains("timer_5", StringComparison.Ordinal);
}
