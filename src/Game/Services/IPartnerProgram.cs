namespace Velmora.Game.Services;

/// <summary>The partner programme, which rewards players for what they do in the game.</summary>
public interface IPartnerProgram
{
    void CurrencyEarned(string currency, int amount, string source, int balance);

    void CurrencySpent(string currency, int amount, string sink, int balance);
}
