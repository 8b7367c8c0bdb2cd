namespace Velmora.Game.Shell.Sounds;

/// <summary>The short sounds of the interface: M in the menus, B while reading. A clip has the name of its member.</summary>
public enum GameSoundE
{
    M_CloseOrReturnClick,
    M_DefaultClick,
    M_OpenSettingsClick,
    M_OpenShopClick,
    M_LaunchStoryClick,
    M_OpenPreBookWindowClick,
    M_ShopItemClickLow,
    M_ShopItemClickHeavy,
    B_PhraseClick,
    B_DialogChoiceClickRegular,
    B_DialogChoiceClickPremium,
    B_DialogChoiceClickRegularTimer,
    M_CoinAddedToAccount,
    M_CalendarGetReward,
}
