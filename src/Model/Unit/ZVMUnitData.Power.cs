/*
 * Rates units, ships and equipment as a single number, the operation power.
 * CalculateOperationPower chooses the formula by unit type: a character adds up skills, growth and
 * worn equipment, a ship its level, limit breaks, modules and star grade. Missing templets give 0
 * instead of an exception. The character formula works in floats and cuts off fractions for each
 * piece of equipment and again for the total, so moving a cast changes results.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    /// <summary>Units, ships and operators each by their own formula. Level 0 stands for the ship's own.</summary>
    public int CalculateOperationPower(
        ZVMInventoryData? inventoryData,
        int checkLv = 0,
        Dictionary<int, ZVMBanShipData>? dicZVMBanShipData = null,
        ZVMOperator? operatorData = null
    ) =>
        Templet?.m_ZVM_UNIT_TYPE switch
        {
            ZVM_UNIT_TYPE.NUT_NORMAL => CalculateUnitOperationPower(GetEquipmentSet(inventoryData)),
            ZVM_UNIT_TYPE.NUT_SHIP => CalculateShipOperationPower(checkLv, dicZVMBanShipData),
            ZVM_UNIT_TYPE.NUT_OPERATOR => operatorData?.CalculateOperatorOperationPower() ?? 0,
            _ => 0,
        };

    public int CalculateUnitOperationPower(ZVMEquipmentSet? equipmentSet)
    {
        if (Templet is not { } templet)
        {
            Log.Error($"Can not found UnitTempletBase. UnitId:{m_UnitID}");
            return 0;
        }

        if (templet.StatTemplet is null)
        {
            Log.Error($"Can not found StatTemplet. UnitId:{m_UnitID}");
            return 0;
        }

        // Trophies stand in lists beside units, but have no role to weigh.
        if (templet.m_ZVM_UNIT_ROLE_TYPE == ZVM_UNIT_ROLE_TYPE.NURT_INVALID)
        {
            return 0;
        }

        var classValue = ZVMConst.OperationPowerFactor.GetClassValue(templet.m_ZVM_UNIT_ROLE_TYPE);
        var gradeValue = ZVMConst.OperationPowerFactor.GetGradeValue(templet.m_ZVM_UNIT_GRADE, templet.m_bAwaken, templet.IsRearmUnit);
        // Skill levels of 5, 5, 5 and 5 give 2000, or 1000 for a rearmed unit. The raw slots are
        // summed, so a stored 0 adds nothing here although GetSkillLevelByIndex reads it as 1.
        var skills = m_aUnitSkillLevel.Sum() * (templet.IsRearmUnit ? 50 : 100);
        // The level counts as a share of 100 and each limit break adds a tenth: level 50 with
        // three limit breaks gives 0.5 * 1.3, or 0.65 of the class and grade values.
        var growth = m_UnitLevel / 100f * (classValue + gradeValue) * (1 + (0.1f * m_LimitBreakLevel));
        // Equipment is added outside the unit factor because EquipmentPower has already applied
        // its own.
        return (int)(((skills + growth) * ZVMConst.OperationPowerFactor.AdjustmentFactorOfUnit) + EquipmentPower(equipmentSet));
    }

    static float EquipmentPower(ZVMEquipmentSet? equipmentSet)
    {
        if (equipmentSet is null)
        {
            return 0;
        }

        // Holds the UIDs of the pieces whose set bonus is active; only those get the set
        // multiplier.
        var active = ZVMItemManager.GetSetItemActivatedMark(equipmentSet);
        return equipmentSet.Items.Sum(item => CalculateEquipmentOperationPower(item, active.Contains(item.m_ItemUid)))
            * ZVMConst.OperationPowerFactor.AdjustmentFactorOfEquip;
    }

    /// <summary>
    /// Needs no unit, so a single piece can be rated alone; the caller decides whether its set
    /// bonus counts. Null rates 0.
    /// </summary>
    public static int CalculateEquipmentOperationPower(ZVMEquipItemData? equipItemData, bool bSetOptionEnabled)
    {
        if (equipItemData is null)
        {
            return 0;
        }

        if (ZVMItemManager.GetEquipTemplet(equipItemData.m_ItemEquipID) is not { } templet)
        {
            Log.Error($"Can not found EquipTemplet. EquipId:{equipItemData.m_ItemEquipID}");
            return 0;
        }

        var tier = templet.m_ZVM_ITEM_TIER;
        var grade = (int)templet.m_ZVM_ITEM_GRADE;
        // Tier 5, grade 3 and enchant level 2 give (210 * 3 + 620) * 1.2 = 1500. The enchant level
        // scales only this base, not the precision and potential added below.
        var power = ((((15 * tier) + 135) * grade) + ((tier + 1.2f) * 100)) * (1 + (0.1f * equipItemData.m_EnchantLevel));
        power += GetPrecisionFactor(tier, equipItemData.m_Precision, templet.m_bRelic);
        // Below 1 the second precision adds nothing, whereas the formula would still give half. At
        // tier 5 a value of 100 adds the full 232.
        if (equipItemData.m_Precision2 >= 1)
        {
            power += (50 + (0.5f * equipItemData.m_Precision2)) / 100 * ((40 * tier) + 32);
        }

        if (templet.m_bRelic && equipItemData.potentialOption is { } potential)
        {
            // Each open socket weighs 10 + 12.5 * tier, times the potential result plus one half.
            // At tier 4 with two sockets and a result of 0.5 that is 1 * 120.
            power += (equipItemData.CalculatePotentialPercent() + 1 - 0.5f) * ((10 + (12.5f * tier)) * potential.OpenedSocketCount);
        }

        if (bSetOptionEnabled && ZVMItemManager.GetEquipSetOptionTemplet(equipItemData.m_SetOptionId) is { } setOption)
        {
            // Comes last so that it raises the whole sum, precision and potential included: an
            // m_EquipSetPart of 4 multiplies it by 1.2.
            power *= 1 + (0.05f * setOption.m_EquipSetPart);
        }

        return (int)power;
    }

    /// <summary>
    /// Precision 0 gives half of the weight and 100 all of it. At tier 5 the full weight is 8 * 29
    /// = 232, for a relic 2 * 29 = 58.
    /// </summary>
    public static float GetPrecisionFactor(int equipTier, int precision, bool bRelic) =>
        (50 + (0.5f * precision)) / 100 * ((bRelic ? 2 : 8) * ((5 * equipTier) + 4));

    public int CalculateShipOperationPower(int checkLv, Dictionary<int, ZVMBanShipData>? dicZVMBanShipData)
    {
        if (Templet is not { } templet)
        {
            return 0;
        }

        var grade = (int)templet.m_ZVM_UNIT_GRADE;
        // Whole numbers throughout: level 100, grade 2 and a top star grade of 6 give 100 * 129 +
        // 1250 * 5 = 19150 before limit breaks and modules.
        var power =
            ((checkLv == 0 ? m_UnitLevel : checkLv) * ((3 * grade) + 123))
            + GetShipFactor3()
            + (((250 * templet.m_StarGradeMax) - 250) * (grade + 3));

        // Bans are listed by ship group, not by unit ID. A nerf of 20 percent leaves 80 percent of
        // the power; without a dictionary or an entry the power stays whole.
        return dicZVMBanShipData?.GetValueOrDefault(templet.m_ShipGroupID) is { } ban
            ? (int)((100 - ZVMUnitStatManager.GetNerfPercentByShipBanLevel(ban.m_BanLevel)) * 0.01f * power)
            : power;
    }

    public static int GetShipFactor1(int shipGrade, int level) => level * ((3 * shipGrade) + 120);

    /// <summary>Limit breaks, and the command modules that hold at least one rolled slot.</summary>
    public int GetShipFactor3() =>
        (300 * m_LimitBreakLevel)
        + (
            500 * ShipCommandModule.Count(module => module?.slots?.Any(slot => slot is { statType: not ZVM_STAT_TYPE.NST_RANDOM }) ?? false)
        );
}
