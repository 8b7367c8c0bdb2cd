namespace Velmora.Game.Story.Choices;

public enum EDialogChoiceType
{
    Normal = 0,

    /// <summary>Chance picks when the reader doesn't in time.</summary>
    WithTimer = 1,
}
