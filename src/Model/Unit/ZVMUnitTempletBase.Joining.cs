/*
 * Ties a unit to the rows of other tables that it names by id or by kind: rewards, stats, ship
 * group, base unit, missions and experience. Join runs the steps and needs the unit and stat
 * tables loaded, since it searches both. Some gaps go to Log.ErrorAndExit and others are collected
 * in ZVMTempletError, so what a step could not find may be left null. The rearmament recipes
 * compare the BaseUnit set here, so their validation has to come later.
 */
namespace Veltrane.Model;

// What a unit refers to in other tables.
public sealed partial class ZVMUnitTempletBase
{
    /// <summary>
    /// Highest m_RearmGrade that a unit row may have; JoinBaseUnit accepts 0 to 10.
    /// </summary>
    const int HighestRearmGrade = 10;

    /// <summary>The equipment preset that goes with the main style.</summary>
    public ZVM_EQUIP_PRESET_TYPE EquipPresetType { get; private set; }

    public List<ZVMRewardInfo> RemoveRewards { get; private set; } = [];

    public List<ZVMRewardInfo> ExtractRewards { get; private set; } = [];

    /// <summary>For dismissing a unit that came from a contract.</summary>
    public ZVMRewardInfo? RemoveRewardFromContract { get; private set; }

    /// <summary>For extracting a unit that came from a contract.</summary>
    public ZVMRewardInfo? ExtractRewardFromContract { get; private set; }

    public ZVMUnitStatTemplet? StatTemplet { get; private set; }

    /// <summary>
    /// Null for a unit that belongs to no line. The base unit of a line refers to itself, so
    /// walking up by BaseUnit does not end in null.
    /// </summary>
    public ZVMUnitTempletBase? BaseUnit { get; private set; }

    /// <summary>Those of the unit's grade; only playable characters have any.</summary>
    public IReadOnlyList<ZVMUnitMissionTemplet> UnitMissionTemplets { get; private set; } = [];

    /// <summary>Playable characters and ships have one.</summary>
    public ZVMUnitExpTable? ExpTable { get; set; }

    /// <summary>Null while no row of the collection names the unit.</summary>
    public ZVMCollectionUnitTemplet? CollectionUnitTemplet { get; set; }

    public void Join()
    {
        EquipPresetType = ZVMEquipTemplet.UnitStyleToEquipPreset(m_ZVM_UNIT_STYLE_TYPE);
        JoinRemoveRewards();
        JoinExtractRewards();
        StatTemplet = ZVMUnitManager.GetUnitStatTemplet(m_UnitID);
        if (StatTemplet is null)
        {
            Log.ErrorAndExit(
                $"[UnitTempletBase] ZVMUnitTempletBase의 m_UnitID와 매칭되는 ZVMUnitStatTemplet을 찾을 수 없음. m_UnitID : {m_UnitID}"
            );
        }

        // Ships flagged as monsters stay out of the groups, so they cannot become the first ship
        // of one.
        if (m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP && !m_bMonster)
        {
            JoinShipGroup();
        }

        JoinBaseUnit();
        // Monsters get neither missions nor an experience table.
        if (!m_bMonster)
        {
            JoinGrowth();
        }
    }

    void JoinRemoveRewards()
    {
        // Starts a new list, so that joining again does not add the same rewards twice.
        RemoveRewards = [];
        foreach (var (itemId, count) in m_OnRemoveItems)
        {
            // An id of 0 or less marks an unused slot, so the list may have fewer entries than
            // m_OnRemoveItems.
            if (itemId <= 0)
            {
                continue;
            }

            RemoveRewards.Add(
                ItemReward(itemId, count, $"해약 보상 아이템 정보가 존재하지 않음 m_UnitID : {m_UnitID}, m_OnRemoveItemID : {itemId}")
            );
        }

        // There is just one contract item, so its absence is a null and not an empty list.
        var (contractItemId, contractCount) = m_OnRemoveItemFromContract;
        RemoveRewardFromContract =
            contractItemId <= 0
                ? null
                : ItemReward(
                    contractItemId,
                    contractCount,
                    $"채용 해약 보상 아이템 정보가 존재하지 않음 m_UnitID : {m_UnitID}, m_OnRemoveItemFromContract : {contractItemId}"
                );
    }

    void JoinExtractRewards()
    {
        ExtractRewards = [];
        foreach (var (itemId, count) in m_OnExtractItems)
        {
            if (itemId > 0)
            {
                ExtractRewards.Add(
                    ItemReward(itemId, count, $"추출 보상 아이템 정보가 존재하지 않음 m_UnitID:{m_UnitID}, m_OnExtractItemID:{itemId}")
                );
            }
            else if (count > 0)
            {
                // A count without an item is a mistake in the row: id 0 with count 5 is reported,
                // while id 0 with count 0 is simply an unused slot.
                Log.ErrorAndExit(
                    $"[UnitTempletBase] 비 정상적인 유닛 추출 보상 아이템 정보 m_UnitID:{m_UnitID}, m_OnExtractItemID:{itemId} m_OnExtractItemCount:{count}"
                );
            }
        }

        var (contractItemId, contractCount) = m_OnExtractItemFromContract;
        ExtractRewardFromContract =
            contractItemId <= 0
                ? null
                : ItemReward(
                    contractItemId,
                    contractCount,
                    $"채용 추출 보상 아이템 정보가 존재하지 않음 m_UnitID : {m_UnitID}, m_OnExtractItemFromContract : {contractItemId}"
                );
    }

    // An item that does not exist is reported and promised all the same: what is granted is the server's decision.
    static ZVMRewardInfo ItemReward(int itemId, int count, string errorMessage)
    {
        if (!ZVMRewardTemplet.IsValidReward(ZVM_REWARD_TYPE.RT_MISC, itemId))
        {
            Log.ErrorAndExit($"[UnitTempletBase] {errorMessage}");
        }

        // Built for an unknown item too, so callers always get a reward and never null.
        return new()
        {
            rewardType = ZVM_REWARD_TYPE.RT_MISC,
            ID = itemId,
            Count = count,
        };
    }

    void JoinShipGroup()
    {
        // Valid group ids start at 1, which leaves 0 to mean no group.
        if (m_ShipGroupID < 1)
        {
            Log.ErrorAndExit($"[UnitTempletBase] ship has no group id:{m_ShipGroupID} unitId:{m_UnitID} strid:{m_UnitStrID}");
        }

        // The first ship to join keeps the group. FindByShipGroupId also gives null for an entry
        // left from an earlier load, so after a reload the first new ship replaces it, which a
        // plain key check would prevent.
        if (FindByShipGroupId(m_ShipGroupID) is null)
        {
            shipGroups[m_ShipGroupID] = this;
        }
    }

    void JoinBaseUnit()
    {
        // Checked before the early return below, so it covers units without a base unit too.
        if (m_RearmGrade is < 0 or > HighestRearmGrade)
        {
            ZVMTempletError.Add($"[Unit]{DebugName} 올바르지 않은 rearmGrade:{m_RearmGrade}");
        }

        // Set to null for an id of 0 or less, which means that the unit belongs to no line.
        BaseUnit = m_BaseUnitID > 0 ? Find(m_BaseUnitID) : null;
        if (m_BaseUnitID <= 0)
        {
            return;
        }

        // Only the base itself may have grade 0. With base 10, unit 10 at grade 1 is reported,
        // unit 11 at grade 0 is reported unless it is a trophy, and unit 11 at grade 1 passes.
        if (BaseUnit is null)
        {
            ZVMTempletError.Add($"[Unit]{DebugName} 올바르지 않은 baseUnitId:{m_BaseUnitID}");
        }
        else if (BaseUnit == this && m_RearmGrade != 0)
        {
            ZVMTempletError.Add($"[Unit]{DebugName} 재무장 기본 유닛은 재무장 0등급만 지정 가능. rearmGrade:{m_RearmGrade}");
        }
        else if (BaseUnit != this && m_RearmGrade == 0 && !IsTrophy())
        {
            ZVMTempletError.Add(
                $"[Unit]{DebugName} 재무장 기본 유닛이 아닌데 재무장 0등급으로 지정됨. rearmGrade:{m_RearmGrade} baseUnitId:{BaseUnit.DebugName}"
            );
        }
    }

    void JoinGrowth()
    {
        // Ships skip this step but still get an experience table below.
        if (m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            UnitMissionTemplets = ZVMUnitMissionTemplet.OfGrade(m_ZVM_UNIT_GRADE);
            if (UnitMissionTemplets.Count == 0)
            {
                ZVMTempletError.Add($"[UnitTempletBase]{DebugName} 유닛 미션 정보가 존재하지 않음 unitGrade:{m_ZVM_UNIT_GRADE}");
            }
        }

        // The remaining types have no experience table, and its absence is no error for them.
        if (m_ZVM_UNIT_TYPE is not (ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_SHIP))
        {
            return;
        }

        // Grade, rearm grade and awakening together choose the table, so a row with a new
        // combination of the three needs a table to match.
        ExpTable = ZVMUnitExpTableContainer.GetTable(m_ZVM_UNIT_GRADE, m_RearmGrade, m_bAwaken);
        if (ExpTable is null)
        {
            ZVMTempletError.Add(
                $"[UnitTempletBase]{DebugName} 유닛 경험치 테이블 없음. unitGrade:{m_ZVM_UNIT_GRADE} rearmGrade:{m_RearmGrade} awaken:{m_bAwaken}"
            );
        }
    }
}
