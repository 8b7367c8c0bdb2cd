namespace Velmora.Game.Shell;

/// <summary>The main menu and everything that is open above it.</summary>
public sealed partial class UIManager : MonoSingleton<UIManager>
{
    /// <summary>Shows the present balances.</summary>
    public void UpdateCurrencyInfo()
    {
    }
}
