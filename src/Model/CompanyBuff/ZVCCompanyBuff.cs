/*
 * Works out how much the given company buffs lower a cost or raise a rate or a charge. Each method
 * names a buff type, GetTotalRatio adds up the matching percentages found through the buffs'
 * templets, and ShareOf turns the sum into an amount. The Get methods return that amount, while
 * the Set and Increase methods write the result back through their ref argument. Expiry is not
 * looked at here, so callers must pass just the buffs that are still in force.
 */
using BuffType = Veltrane.Model.ZVMConst.Buff.BuffType;

namespace Veltrane.Model;

/// <summary>What the company buffs in force change. Ratios of one kind add up.</summary>
public static class ZVCCompanyBuff
{
    /// <summary>Percent.</summary>
    public static int GetTotalRatio(IEnumerable<ZVMCompanyBuffData> buffs, BuffType buffType) =>
        buffs.SelectMany(EffectsOf).Where(effect => effect.m_CompanyBuffType == buffType).Sum(effect => effect.m_CompanyBuffRatio);

    /// <summary>Both discounts count from the full price.</summary>
    public static void SetDiscountOfZeroduzeInEnteringWarfare(IReadOnlyList<ZVMCompanyBuffData> buffs, ref int cost) =>
        cost = Math.Max(
            0,
            cost - GetDiscountOfZeroduzeInEnteringWarfare(buffs, cost) - GetDiscountOfZeroduzeInEnteringWarfareDungeon(buffs, cost)
        );

    /// <summary>
    /// Applies the one discount that warfare and dungeons share. Entering a warfare adds a second
    /// discount on top.
    /// </summary>
    public static void SetDiscountOfZeroduzeInEnteringDungeon(IEnumerable<ZVMCompanyBuffData> buffs, ref int cost) =>
        cost = Math.Max(0, cost - GetDiscountOfZeroduzeInEnteringWarfareDungeon(buffs, cost));

    /// <summary>
    /// Ratios add up without a limit, so together they may pass 100 percent. The floor of 0 then
    /// makes the craft free instead of giving credit back.
    /// </summary>
    public static void SetDiscountOfCreditInCraft(IEnumerable<ZVMCompanyBuffData> buffs, ref int cost) =>
        cost = Math.Max(0, cost - GetDiscountOfCreditInCraft(buffs, cost));

    public static void SetDiscountOfCreditInEnchantTuning(IEnumerable<ZVMCompanyBuffData> buffs, ref int cost) =>
        cost = Math.Max(0, cost - GetDiscountOfCreditInEnchantTuning(buffs, cost));

    /// <summary>
    /// Stays in long throughout, as negotiation costs are long, so nothing is cast down on the way.
    /// </summary>
    public static void SetDiscountOfCreditInNegotiation(IEnumerable<ZVMCompanyBuffData> buffs, ref long cost) =>
        cost = Math.Max(0, cost - GetDiscountOfCreditInNegotiation(buffs, cost));

    /// <summary>
    /// Returns the amount to take off, not the price left. The cast back to int cannot overflow
    /// while the total ratio is within 0 to 100.
    /// </summary>
    public static int GetDiscountOfZeroduzeInEnteringWarfare(IEnumerable<ZVMCompanyBuffData> buffs, int cost) =>
        (int)ShareOf(cost, buffs, BuffType.WARFARE_ZERODUZE_DISCOUNT);

    public static int GetDiscountOfZeroduzeInEnteringWarfareDungeon(IEnumerable<ZVMCompanyBuffData> buffs, int cost) =>
        (int)ShareOf(cost, buffs, BuffType.WARFARE_DUNGEON_ZERODUZE_DISCOUNT);

    public static int GetDiscountOfCreditInCraft(IEnumerable<ZVMCompanyBuffData> buffs, int cost) =>
        (int)ShareOf(cost, buffs, BuffType.BASE_FACTORY_CRAFT_CREDIT_DISCOUNT);

    public static int GetDiscountOfCreditInEnchantTuning(IEnumerable<ZVMCompanyBuffData> buffs, int cost) =>
        (int)ShareOf(cost, buffs, BuffType.BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT);

    public static long GetDiscountOfCreditInNegotiation(IEnumerable<ZVMCompanyBuffData> buffs, long cost) =>
        ShareOf(cost, buffs, BuffType.BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT);

    /// <param name="successRate">Percent.</param>
    public static void IncreaseMissioRateInWorldMap(IEnumerable<ZVMCompanyBuffData> buffs, ref int successRate)
    {
        // The bonus is a share of the rate itself, not added points: 50 with a 20 percent buff
        // becomes 60, not 70. The cap of 100 is applied just when there is a bonus, so without one
        // the rate stays as it came.
        if (ShareOf(successRate, buffs, BuffType.WORLDMAP_MISSION_COMPLETE_RATIO_BONUS) is > 0 and var more)
        {
            successRate = (int)Math.Min(100, successRate + more);
        }
    }

    /// <param name="bonusRatio">Percent, for the screen; 0 while there is nothing to charge.</param>
    public static void IncreaseChargePointOfPvpWithBonusRatio(
        IEnumerable<ZVMCompanyBuffData> buffs,
        ref int chargePoint,
        out int bonusRatio
    )
    {
        bonusRatio = chargePoint == 0 ? 0 : GetTotalRatio(buffs, BuffType.PVP_POINT_CHARGE);
        // Multiplies in long so that a large charge cannot overflow, then drops the fraction: 30
        // points at 25 percent gain 7 and become 37.
        chargePoint += (int)(chargePoint * (long)bonusRatio / 100);
    }

    /// <summary>Whether menus badge what the first buff of this kind affects.</summary>
    public static bool NeedShowEventMark(IEnumerable<ZVMCompanyBuffData> buffs, BuffType buffType) =>
        buffs.FirstOrDefault(buff => EffectsOf(buff).Any(effect => effect.m_CompanyBuffType == buffType)) is { } first
        && ZVMCompanyBuffTemplet.Find(first.Id) is { m_ShowEventMark: true };

    /// <summary>
    /// Multiplies before dividing, because ratio / 100 in whole numbers would be 0 for ratios below
    /// 100. The fraction is cut off: 15 percent of 99 is 1485 / 100, which gives 14.
    /// </summary>
    static long ShareOf(long value, IEnumerable<ZVMCompanyBuffData> buffs, BuffType buffType) =>
        value * GetTotalRatio(buffs, buffType) / 100;

    // The server may know buffs that these tables lack.
    static IEnumerable<ZVMCompanyBuffInfo> EffectsOf(ZVMCompanyBuffData buff) =>
        ZVMCompanyBuffTemplet.Find(buff.Id)?.m_CompanyBuffInfoList ?? [];
}
