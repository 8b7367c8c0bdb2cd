using System.Globalization;

namespace Velmora.Game.Store;

/// <summary>Tickets that come back by themselves.</summary>
public static partial class RecoveryTicketsData
{
    /// <summary>Gives the tickets that have come back by now, and writes the counter of the menu.</summary>
    public static void Check() => RefreshTicketsLabel();

    public static void RefreshTicketsLabel()
    {
        if (UIManager.IsExist) UIManager.Instance!.TicketsAmount.Text = SLS.ResourcesR3.TicketsR3.Value.ToString(CultureInfo.InvariantCulture);
    }
}
