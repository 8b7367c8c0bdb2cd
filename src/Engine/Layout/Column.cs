namespace Velmora.Engine.Layout;

/// <summary>Children below each other, the first on top.</summary>
public sealed class Column : LineGroup
{
    private protected override bool IsColumn => true;
}
