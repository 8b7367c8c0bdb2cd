namespace Velmora.Game.Shell.Theme;

/// <summary>The colours of the interface: lamplight on an evening in plum and ink.</summary>
public static class Palette
{
    /// <summary>Behind everything.</summary>
    public static Color Night { get; } = Color.Hex("#17111f");

    /// <summary>Panels and cards.</summary>
    public static Color Plum { get; } = Color.Hex("#2a1f39");

    /// <summary>What stands out from a panel: chips, fields, unselected tabs.</summary>
    public static Color PlumLight { get; } = Color.Hex("#403054");

    public static Color Line { get; } = Color.Hex("#5d4a75");

    /// <summary>Text on dark ground.</summary>
    public static Color Cream { get; } = Color.Hex("#fff3e0");

    /// <summary>Text that steps back.</summary>
    public static Color Sand { get; } = Color.Hex("#cdb9cc");

    /// <summary>The one colour that asks to be tapped.</summary>
    public static Color Amber { get; } = Color.Hex("#ffb459");

    /// <summary>Text on amber.</summary>
    public static Color Ink { get; } = Color.Hex("#38210f");

    /// <summary>Hearts, love, warnings.</summary>
    public static Color Rose { get; } = Color.Hex("#ff6f86");

    /// <summary>Tickets, success.</summary>
    public static Color Mint { get; } = Color.Hex("#62d6ac");

    /// <summary>Over the game, below a pop-up.</summary>
    public static Color Shade { get; } = Color.Hex("#0c0812").WithAlpha(0.72f);
}
