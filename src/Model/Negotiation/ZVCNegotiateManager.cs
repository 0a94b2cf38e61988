/*
 * Decides whether a unit can be negotiated with and computes credit, experience and loyalty from
 * the materials used. Both checks go through CheckTables first, and CanStartNegotiate then tests
 * stock, amount and credit in that order, returning the first failure. The amounts come from Sum,
 * which looks each item up in ZVMCommonConst.Negotiation, so those rules must be loaded
 * beforehand. Nothing here changes the user or the unit.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>Who may be negotiated with, and what a negotiation costs and gives.</summary>
public static class ZVCNegotiateManager
{
    // Percent of what the materials give. The table has percentages of its own, which only decide the result.
    const int ExpOfPermanentContract = 120;
    /// <summary>
    /// A percentage of the whole, so 110 means a tenth more.
    /// </summary>
    const int LoyaltyOfRaise = 110;

    public static ZVM_ERROR_CODE CanTargetNegotiate(ZVMUserData? userData, ZVMUnitData? targetUnit)
    {
        if (targetUnit is null)
        {
            return NEC_FAIL_UNIT_NOT_EXIST;
        }

        var answer = CheckTables(targetUnit);
        if (answer != NEC_OK)
        {
            return answer;
        }

        // Refused only when loyalty and level are both at their maximum; a unit with room left in
        // either can still gain.
        return targetUnit.loyalty >= ZVMConst.Unit.LoyaltyMax && targetUnit.m_UnitLevel >= ZVCExpManager.GetUnitMaxLevel(targetUnit)
            ? NEC_FAIL_NEGOTIATION_EXP_LOYALTY_FULL
            : NEC_OK;
    }

    public static ZVM_ERROR_CODE CanStartNegotiate(
        ZVMUserData? userData,
        ZVMUnitData? targetUnit,
        NEGOTIATE_BOSS_SELECTION bossSelection,
        List<MiscItemData>? materials
    )
    {
        if (userData is null || targetUnit is null)
        {
            return NEC_FAIL_UNIT_NOT_EXIST;
        }

        var answer = CheckTables(targetUnit);
        if (answer != NEC_OK)
        {
            return answer;
        }

        // A null list is answered like missing stock, whereas an empty one passes this test and
        // sums to nothing.
        if (materials is null || materials.Exists(material => userData.m_InventoryData.GetCountMiscItem(material.itemId) < material.count))
        {
            return NEC_FAIL_INSUFFICIENT_ITEM;
        }

        // Adding up as long keeps large counts from overflowing, since Sum over int throws. Using
        // exactly the limit is allowed.
        if (materials.Sum(material => (long)material.count) > ZVMCommonConst.Negotiation.MaxMaterialUsageLimit)
        {
            return NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT;
        }

        // The price compared is the final one, after buffs and the selection's change. Credit
        // equal to it is enough.
        return GetNegotiateSalary(userData, materials, bossSelection) > userData.GetCredit() ? NEC_FAIL_INSUFFICIENT_CREDIT : NEC_OK;
    }

    /// <summary>Credits, after the player's company buffs.</summary>
    public static long GetNegotiateSalary(ZVMUserData? userData, List<MiscItemData> materials, NEGOTIATE_BOSS_SELECTION bossSelection)
    {
        var salary = Sum(materials, material => material.Credit);
        // The buffs change the sum before the selection does, so the percentages below apply to
        // the discounted price. Without a user there are no buffs.
        ZVCCompanyBuff.SetDiscountOfCreditInNegotiation(userData?.m_companyBuffDataList ?? [], ref salary);
        // Only the change is rounded down. With a salary of 999 and 15 percent the change is 149,
        // so RAISE costs 1148 and PASSION 850.
        return bossSelection switch
        {
            NEGOTIATE_BOSS_SELECTION.RAISE => salary + (salary * ZVMCommonConst.Negotiation.Bonus_CreditIncreasePercent / 100),
            NEGOTIATE_BOSS_SELECTION.PASSION => salary - (salary * ZVMCommonConst.Negotiation.Passion_CreditDecreasePercent / 100),
            _ => salary,
        };
    }

    public static int GetNegotiateExp(List<MiscItemData> materials, bool bPermanentContract)
    {
        // Sum returns long, so the multiplication by 120 is not done in int. It comes before the
        // division to keep the fraction: 55 gives 6600 / 100, or 66.
        var exp = Sum(materials, material => material.Exp);
        return (int)(bPermanentContract ? exp * ExpOfPermanentContract / 100 : exp);
    }

    /// <summary>
    /// PASSION gives no loyalty whatever is used. RAISE cuts the fraction off: 55 becomes 6050 /
    /// 100, or 60.
    /// </summary>
    public static int GetNegotiateLoyalty(List<MiscItemData> materials, NEGOTIATE_BOSS_SELECTION bossSelection) =>
        bossSelection switch
        {
            NEGOTIATE_BOSS_SELECTION.RAISE => (int)(Sum(materials, material => material.Loyalty) * LoyaltyOfRaise / 100),
            NEGOTIATE_BOSS_SELECTION.PASSION => 0,
            _ => (int)Sum(materials, material => material.Loyalty),
        };

    static ZVM_ERROR_CODE CheckTables(ZVMUnitData unit)
    {
        if (unit.GetExpTemplet() is null)
        {
            return NEC_FAIL_GET_UNIT_EXP_TEMPLET_NULL;
        }

        // A NUST_TRAINER unit is refused with the same code as one that has no base templet, so
        // callers cannot tell the two apart.
        return ZVMUnitManager.GetUnitTempletBase(unit) is null or { m_ZVM_UNIT_STYLE_TYPE: ZVM_UNIT_STYLE_TYPE.NUST_TRAINER }
            ? NEC_FAIL_GET_UNIT_BASE_TEMPLET_NULL
            : NEC_OK;
    }

    /// <summary>Items that are no materials give and cost nothing.</summary>
    static long Sum(List<MiscItemData> materials, Func<NegotiationMaterial, int> each) =>
        materials.Sum(used =>
            ZVMCommonConst.Negotiation.TryGetMaterial(used.itemId, out var material) ? (long)used.count * each(material) : 0
        );
}
