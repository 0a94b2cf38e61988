/*
 * Checks how the ratios of several company buffs combine in ZVCCompanyBuff. Grant registers a
 * templet in the static container and adds a matching entry to buffs, the list that each call
 * under test receives. The calls change their amount through a ref argument. Dispose empties the
 * container, because ids start at 1 again in every test.
 */
using static Veltrane.Model.ZVMConst.Buff.BuffType;

namespace Veltrane.Model.Tests;

public sealed class CompanyBuffRatioTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly List<ZVMCompanyBuffData> buffs = [];

    public void Dispose()
    {
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Drop();
        tables.Dispose();
    }

    [Fact]
    public void Discounts_add_up_and_take_whole_numbers_off_the_full_price()
    {
        Grant((BASE_FACTORY_CRAFT_CREDIT_DISCOUNT, 10));
        Grant((BASE_FACTORY_CRAFT_CREDIT_DISCOUNT, 15), (WARFARE_ZERODUZE_DISCOUNT, 20));
        Grant((WARFARE_DUNGEON_ZERODUZE_DISCOUNT, 10));
        int craft = 1000,
            warfare = 15,
            tuning = 3;
        // The ratios are added before they are applied: 10 + 15 takes 25% off 1000 and leaves 750,
        // where one after the other would leave 765.
        ZVCCompanyBuff.SetDiscountOfCreditInCraft(buffs, ref craft);
        // Both warfare types count, 20 + 10. 30% of 15 is 4.5, of which only the whole 4 is taken
        // off, leaving 11.
        ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringWarfare(buffs, ref warfare);
        ZVCCompanyBuff.SetDiscountOfCreditInEnchantTuning(buffs, ref tuning);

        Assert.Equal((750, 11, 3), (craft, warfare, tuning));
    }

    [Fact]
    public void Bonuses_stay_within_their_bounds()
    {
        Grant((WORLDMAP_MISSION_COMPLETE_RATIO_BONUS, 20), (PVP_POINT_CHARGE, 50));
        int rate = 90,
            empty = 0,
            points = 5;
        // 90 with a bonus of 20 would pass 100 and is held there.
        ZVCCompanyBuff.IncreaseMissioRateInWorldMap(buffs, ref rate);
        // With no points to charge, the reported bonus is 0 as well, although a buff of 50 is
        // held.
        ZVCCompanyBuff.IncreaseChargePointOfPvpWithBonusRatio(buffs, ref empty, out var noBonus);
        // 50% of 5 is 2.5, of which 2 is added. The out value is the ratio, 50, not the points
        // gained.
        ZVCCompanyBuff.IncreaseChargePointOfPvpWithBonusRatio(buffs, ref points, out var bonus);

        Assert.Equal((100, 0, 0, 7, 50), (rate, empty, noBonus, points, bonus));
    }

    /// <summary>
    /// One call makes one buff with any number of effects. The id follows from the length of the
    /// list, so it is unique within a test, and it is what ties the entry in buffs to its templet.
    /// </summary>
    void Grant(params (ZVMConst.Buff.BuffType Type, int Ratio)[] effects)
    {
        var buff = new ZVMCompanyBuffTemplet
        {
            m_CompanyBuffID = buffs.Count + 1,
            m_CompanyBuffInfoList =
            [
                .. effects.Select(effect => new ZVMCompanyBuffInfo { m_CompanyBuffType = effect.Type, m_CompanyBuffRatio = effect.Ratio }),
            ],
        };
        SmallWorld.Add(buff);
        buffs.Add(new(buff.m_CompanyBuffID, 0));
    }
}
