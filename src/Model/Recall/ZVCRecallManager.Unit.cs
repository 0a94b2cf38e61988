/*
 * Breaks a recall refund down by source: experience, limit breaks, skills and contract for units;
 * building, growth and limit breaks for ships. Apart from the contract document, the lists are
 * made by Collect, which hands a fresh ZVMRecallResources to a callback and returns the positive
 * amounts sorted by item id. ConvertAll puts the lists of one unit end to end. Missing cost
 * entries are logged and skipped, so a gap in the data shrinks the refund instead of stopping it.
 */
namespace Veltrane.Model;

// What comes back for a unit. The popup shows these lists, and the server gives their sum.
public static partial class ZVCRecallManager
{
    /// <summary>
    /// The lists are joined, not summed, so an item such as credits can occur more than once. A
    /// unit without a templet takes the second branch.
    /// </summary>
    public static IEnumerable<ZVMItemMiscData> ConvertAll(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitTempletBase(unit)?.IsShip() == true
            ? [.. ConvertShipBuildToResource(unit), .. ConvertShipToResources(unit), .. ConvertLimitBreakToResources(unit)]
            :
            [
                .. ConvertUnitExpToResources(unit),
                .. ConvertLimitBreakToResources(unit),
                .. ConvertSkillToResources(unit),
                .. ConvertUnitLifeTimeToResource(unit),
            ];

    public static List<ZVMItemMiscData> ConvertUnitExpToResources(ZVMUnitData unit) =>
        Collect(unit, static (refund, _) => refund.RecallExperience());

    public static List<ZVMItemMiscData> ConvertLimitBreakToResources(ZVMUnitData unit) =>
        Collect(
            unit,
            (refund, templet) =>
            {
                // Limit break 3 refunds steps 3, 2 and 1. Units that are neither ships nor of the
                // normal type get nothing.
                for (int level = unit.m_LimitBreakLevel; level > 0; level--)
                {
                    if (templet.IsShip())
                    {
                        AddShipLimitBreak(refund, unit.m_UnitID, level);
                    }
                    else if (templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
                    {
                        AddUnitLimitBreak(refund, templet, level);
                    }
                }
            }
        );

    /// <summary>Pieces of the unit are of no use without it, and come back as contract points.</summary>
    public static List<ZVMItemMiscData> ConvertSkillToResources(ZVMUnitData unit) =>
        Collect(
            unit,
            (refund, templet) =>
            {
                // Added up over the skills so that rounding happens once: at a rate of 0.5, two
                // costs of 3 pieces give 3 points, where rounding each would give 4.
                var pieces = 0;
                foreach (var item in TrainedLevels(unit, templet).SelectMany(static skill => skill.m_lstUpgradeReqItem))
                {
                    if (ZVMItemMiscTemplet.Find(item.ItemID)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_PIECE)
                    {
                        pieces += item.ItemCount;
                    }
                    else
                    {
                        refund.AddResource(item.ItemID, item.ItemCount);
                    }
                }

                // Rounded up, in the player's favour. Without pieces the amount is 0, which
                // Collect leaves out.
                refund.AddResource(
                    ZVMMain.IMI_SPECIAL_CONTRACT_POINT,
                    (int)MathF.Ceiling(ZVMCommonConst.RecallRewardUnitPieceToPoint * pieces)
                );
            }
        );

    /// <summary>
    /// Depends on the unit's contract flag alone, so it needs no templet and does not go through
    /// Collect.
    /// </summary>
    public static List<ZVMItemMiscData> ConvertUnitLifeTimeToResource(ZVMUnitData unit) =>
        unit.isPermanentContract ? [new(ZVMConst.Unit.PermanentContractDocumentId, 1, 0)] : [];

    /// <summary>By item id.</summary>
    static List<ZVMItemMiscData> Collect(ZVMUnitData unit, Action<ZVMRecallResources, ZVMUnitTempletBase> add)
    {
        var refund = new ZVMRecallResources(unit);
        // A unit without a templet yields an empty list.
        if (ZVMUnitManager.GetUnitTempletBase(unit) is { } templet)
        {
            add(refund, templet);
        }

        return [.. refund.Resources.Where(static item => item.TotalCount > 0).OrderBy(static item => item.ItemID)];
    }

    static void AddUnitLimitBreak(ZVMRecallResources refund, ZVMUnitTempletBase unit, int level)
    {
        if (ZVMUnitLimitBreakManager.GetLBSubstituteItemInfo(unit.m_ZVM_UNIT_STYLE_TYPE, unit.m_ZVM_UNIT_GRADE, level) is not { } cost)
        {
            Log.Error($"Can not found ZVMLimitBreakItemTemplet {unit.m_ZVM_UNIT_STYLE_TYPE}, {unit.m_ZVM_UNIT_GRADE}, {level}");
        }
        else if (ZVMUnitLimitBreakManager.GetLBInfo(level) is not { } step)
        {
            Log.Error($"Can not found ZVMLimitBreakTemplet {level}");
        }
        else
        {
            foreach (var item in cost.m_lstRequiredItem)
            {
                // The item count is per required unit: 5 items at a requirement of 2 give 10. The
                // credits below are added once for the step.
                refund.AddResource(item.itemID, item.count * step.m_iUnitRequirement);
            }

            refund.AddResource(ZVMMain.IMI_CREDIT, cost.m_CreditReq);
        }
    }

    /// <summary>
    /// Level 1 costs nothing, so a skill at level 4 yields the templets of levels 4, 3 and 2. A
    /// missing level is logged and the lower ones still follow.
    /// </summary>
    static IEnumerable<ZVMUnitSkillTemplet> TrainedLevels(ZVMUnitData unit, ZVMUnitTempletBase templet)
    {
        for (var slot = 0; slot < templet.GetSkillCount(); slot++)
        {
            for (var level = unit.GetSkillLevelByIndex(slot); level > 1; level--)
            {
                if (ZVMUnitSkillManager.GetSkillTemplet(templet.GetSkillStrID(slot), level) is { } skill)
                {
                    yield return skill;
                }
                else
                {
                    Log.Error($"Can not found UnitSkillTemplet. {templet.GetSkillStrID(slot)}, {level}");
                }
            }
        }
    }
}
