namespace Veltrane.Client;

/// <summary>The materials that the player has put on the table for a unit, and what they would bring.</summary>
public sealed class NegotiationOffer(ZVMUnitData unit)
{
    /// <summary>In the points that are shown.</summary>
    public const int LOYALTY_MAX = ZVMConst.Unit.LoyaltyMax / ZVMConst.Unit.LoyaltyPerPoint;

    public ZVMUnitData Unit => unit;

    /// <summary>One entry for each material of the table.</summary>
    public List<MiscItemData> Materials { get; } =
    [.. ZVMCommonConst.Negotiation.ValidMaterials.Select(static material => new MiscItemData { itemId = material.ItemId })];

    public bool IsEmpty => Total == 0;

    public int Exp => ZVCNegotiateManager.GetNegotiateExp(Materials, unit.isPermanentContract);

    /// <summary>Negative while more would still count.</summary>
    public int WastedExp => Exp - ZVCExpManager.CalculateNeedExpForUnitMaxLevel(unit);

    public long Salary => ZVCNegotiateManager.GetNegotiateSalary(Materials, NEGOTIATE_BOSS_SELECTION.OK);

    public bool IsAtMaxLevel => unit.m_UnitLevel >= ZVCExpManager.GetUnitMaxLevel(unit);

    public int LoyaltyAfter =>
        Math.Min(ZVMConst.Unit.LoyaltyMax, unit.loyalty + ZVCNegotiateManager.GetNegotiateLoyalty(Materials, NEGOTIATE_BOSS_SELECTION.OK));

    /// <summary>Whether the offer reaches the level cap, and full loyalty.</summary>
    public (bool Level, bool Loyalty) Maxed => (WastedExp >= 0, LoyaltyAfter >= ZVMConst.Unit.LoyaltyMax);

    int Total => Materials.Sum(static material => material.count);

    /// <summary>The key of the text that says why there can be no more of it; null while there can.</summary>
    public string? WhyNoMore(MiscItemData material)
    {
        if (Maxed == (true, true))
        {
            return "SI_DP_MAX_LEVEL_LOYALTY";
        }

        if (Total >= ZVMCommonConst.Negotiation.MaxMaterialUsageLimit)
        {
            return nameof(ZVM_ERROR_CODE.NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT);
        }

        return material.count >= Holdings.Count(material.itemId) ? "SI_DP_NOT_ENOUGH_NEGOTIATE_MATERIALS" : null;
    }

    /// <summary>Makes a copy of the unit what the unit would become.</summary>
    public void ApplyTo(ZVMUnitData copy)
    {
        ZVCExpManager.CalculateFutureUnitExpAndLevel(unit, Exp, out copy.m_UnitLevel, out copy.m_iUnitLevelEXP);
        copy.loyalty = LoyaltyAfter;
    }
}
