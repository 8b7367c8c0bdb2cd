/*
 * Plain numbers without checks, which a SaleItemSet may carry as adBonusLimits.
 */
namespace Velmora.Game.Store.Products;

public sealed class AdBonusLimits
{
    public int timesADay;
    public int days;
    public int intervalInSeconds;
    public int timesToGetReward;
}
