namespace Velmora.Game.Story.Documents;

/// <summary>The kinds of nodes in a chapter's graph.</summary>
public enum AJType
{
    /// <summary>The chapter itself. Reaching it from inside ends the chapter.</summary>
    FlowFragment = 0,

    /// <summary>A scene of the chapter; holds its nodes.</summary>
    Dialogue = 1,

    /// <summary>A character.</summary>
    Entity = 2,

    Location = 3,

    /// <summary>A line that somebody says, or an option of a choice.</summary>
    DialogueFragment = 4,

    /// <summary>Statements that change variables or make something happen.</summary>
    Instruction = 5,

    /// <summary>Goes on at its first way out when its test holds, else at its second.</summary>
    Condition = 6,

    Jump = 7,

    /// <summary>Anything else; the story passes through.</summary>
    Other = 8,
}
