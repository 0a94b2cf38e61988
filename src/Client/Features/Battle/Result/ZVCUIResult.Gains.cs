/*
 * Fills the parts of a BattleResultData that show gains, and works on a single reward or unit
 * where asked. TakeRewards copies the rewards in, TakeUnitExp builds the unit rows from that copy,
 * and SplitFirstRewards then moves the first-clear entry out of it, so a maker calls them in that
 * order. Filtering removes entries from the reward it is given; that is why the callers here hand
 * it a deep copy and the notice keeps its lists whole.
 */
using static Veltrane.Client.ZVCUIResultSubUIUnitExp;
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

// What a battle brought: its rewards, those of a first clear apart, and the experience of each unit.
public sealed partial class ZVCUIResult
{
    /// <summary>For the deck's units; without a deck for those that gained something.</summary>
    public static List<UnitLevelupUIData> MakeUnitLevelupExpData(
        ZVMArmyData armyData,
        IReadOnlyList<ZVMRewardUnitExpData>? lstRewardUnitExpData,
        ZVMDeckIndex deckIndex,
        List<UnitLoyaltyUpdateData>? lstUnitUpdateData
    )
    {
        // The fallback goes by null, not by emptiness: an empty list of gains still wins over the
        // loyalty updates and yields no rows.
        var uids =
            armyData.GetDeckData(deckIndex)?.m_listDeckUnitUID
            ?? lstRewardUnitExpData?.Select(static gain => gain.m_UnitUid)
            ?? (lstUnitUpdateData ?? []).Select(static update => update.unitUid);
        // OfType drops the UIDs that the army doesn't know. A unit without a gain gets an empty
        // one, and a unit without an update gets loyalty -1, which MakeLevelupData reads as no
        // change.
        return
        [
            .. uids.Select(armyData.GetUnitFromUID)
                .OfType<ZVMUnitData>()
                .Select(unit =>
                    MakeLevelupData(
                        unit,
                        lstRewardUnitExpData?.FirstOrDefault(gain => gain.m_UnitUid == unit.m_UnitUID) ?? new(),
                        lstUnitUpdateData?.Find(update => update.unitUid == unit.m_UnitUID)?.loyalty ?? -1
                    )
                ),
        ];
    }

    public static UnitLevelupUIData MakeLevelupData(ZVMUnitData unitData, ZVMRewardUnitExpData unitExpData, int newLoyalty)
    {
        // The unit must still hold its values from before the battle, as the future level and
        // experience are worked out by adding the gain to them.
        var gain = unitExpData.m_Exp + unitExpData.m_BonusExp;
        ZVCExpManager.CalculateFutureUnitExpAndLevel(unitData, gain, out var level, out var exp);
        // With a loyalty of 50 so far, 60 gives Up, 40 gives Down, and 50 or any negative number
        // gives None.
        var loyalty =
            newLoyalty < 0 || newLoyalty == unitData.loyalty ? UNIT_LOYALTY.None
            : newLoyalty > unitData.loyalty ? UNIT_LOYALTY.Up
            : UNIT_LOYALTY.Down;
        return new(unitData, unitData.m_UnitLevel, unitData.m_iUnitLevelEXP, level, exp, gain, loyalty);
    }

    /// <summary>Moves the first entry that matches into a reward of its own; without a count, whatever its count.</summary>
    public static ZVMRewardData GetRewardItemAfterFilter(
        ZVMRewardData? rewardData,
        ZVM_REWARD_TYPE rewardType,
        int rewardID,
        int? rewardCount
    )
    {
        // Stays empty if nothing matches, so callers get a reward without entries and never null.
        ZVMRewardData moved = new();
        if (
            rewardData is null
            || !ZVMRewardTemplet.IsValidReward(rewardType, rewardID)
            || !ZVMRewardTemplet.IsOpenedReward(rewardType, rewardID, false)
        )
        {
            return moved;
        }

        switch (rewardType)
        {
            case RT_UNIT or RT_SHIP:
                Move(static reward => reward.unitDataList, unit => unit.m_UnitID == rewardID);
                break;
            case RT_MISC:
                // Interiors are searched only if no misc item matched, so at most one entry moves.
                _ =
                    Move(static reward => reward.miscItemDataList, item => item.ItemID == rewardID && HasCount(item.TotalCount))
                    || Move(static reward => reward.interiors, item => item.itemId == rewardID && HasCount(item.count));
                break;
            case RT_EQUIP:
                Move(static reward => reward.equipItemDataList, equip => equip.m_ItemEquipID == rewardID);
                break;
            case RT_MOLD:
                Move(static reward => reward.moldItemDataList, mold => mold.m_MoldID == rewardID && HasCount(mold.m_Count));
                break;
            case RT_SKIN:
                Move(static reward => reward.skinIdList, skin => skin == rewardID);
                break;
            case RT_OPERATOR:
                Move(static reward => reward.operatorList, one => one.id == rewardID);
                break;
            default:
                // A type without a case is logged and leaves both rewards as they were.
                Log.Error($"해당 타입 GetRewardItemAfterFilter 추가 필요 - {rewardType}");
                break;
        }

        return moved;

        // The count must match exactly: asked for 100, a stack of 150 stays where it is.
        bool HasCount(long count) => rewardCount is null || count == rewardCount;

        bool Move<T>(Func<ZVMRewardData, ICollection<T>> entriesOf, Func<T, bool> matches)
        {
            // ToList ends the enumeration before the entry is removed. The one-element pattern
            // also tells a missing entry from a default one, which matters for skins, as these are
            // plain ids.
            if (entriesOf(rewardData).Where(matches).Take(1).ToList() is not [var entry])
            {
                return false;
            }

            // The entry itself changes hands, not a copy of it.
            entriesOf(moved).Add(entry);
            return entriesOf(rewardData).Remove(entry);
        }
    }

    static void TakeRewards(BattleResultData data, bool hasClearRecord, ZVMRewardData? reward, ZVMRewardData? oneTimeRewards)
    {
        // Without a clear record m_RewardData stays unset, which TakeUnitExp takes as no gains.
        // With a record but no reward it becomes an empty reward instead.
        if (!hasClearRecord)
        {
            return;
        }

        if (reward is null)
        {
            Log.Warn("Dungeon Reward Data is null !!");
        }

        (data.m_RewardData, data.m_OnetimeRewardData) = (reward?.DeepCopy() ?? new(), oneTimeRewards?.DeepCopy());
    }

    static void TakeUnitExp(BattleResultData data, ZVMArmyData army, ZVMDeckIndex deck, List<UnitLoyaltyUpdateData>? updates)
    {
        var gains = data.m_RewardData?.unitExpDataList;
        // A friend's deck gets rows only when the rewards list experience.
        if (gains is not null || deck.m_eDeckType != ZVM_DECK_TYPE.NDT_FRIEND)
        {
            data.m_lstUnitLevelupData = MakeUnitLevelupExpData(army, gains, deck, updates);
            // The first gain's rate stands for the whole battle, and 0 for a battle without gains.
            data.m_iUnitExpBonusRate = gains?.FirstOrDefault()?.m_BonusRatio ?? 0;
        }
    }

    static void SplitFirstRewards(BattleResultData data, ZVMStageTemplet stage, bool isFirstClear, ZVMRewardData? missionReward)
    {
        if (isFirstClear && stage.GetFirstRewardData() is { RewardId: > 0 } first)
        {
            // What moves here leaves m_RewardData, so the same item isn't listed twice.
            data.m_firstRewardData = GetRewardItemAfterFilter(data.m_RewardData, first.Type, first.RewardId, first.RewardQuantity);
        }

        if (missionReward is not null)
        {
            data.m_firstAllClearData = GetRewardItemAfterFilter(
                missionReward,
                stage.MissionReward.rewardType,
                stage.MissionReward.ID,
                stage.MissionReward.Count
            );
        }
    }

    static ZVMRewardData? Sum(ZVMRewardData? ownCopy, ZVMRewardData? more)
    {
        // Adds into the first argument and returns that same object, so it must belong to the
        // caller. The second is copied and stays unchanged; the result is null only if both are.
        ownCopy?.AddRewardDataForRepeatOperation(more?.DeepCopy());
        return ownCopy ?? more?.DeepCopy();
    }
}
