/*
 * Builds a dungeon's base data from its Lua row and later links it to other tables. LoadFromLUA
 * checks the contents version, fills the fields, reads the numbered rewards and runs
 * CheckValidation before it hands the row out. Join then resolves the battle condition and the
 * event deck by id, so their managers have to be filled by that time. An unknown battle condition
 * goes to Log.ErrorAndExit, an unknown deck is added to ZVMTempletError.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonTempletBase
{
    /// <summary>Null for a row that does not exist under the current contents.</summary>
    public static ZVMDungeonTempletBase? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var dungeon = new ZVMDungeonTempletBase();
        dungeon.LoadFields(cZVMLua);
        cZVMLua.GetData("m_MusicAssetName", ref dungeon.m_MusicName);
        dungeon.LoadRewards(cZVMLua);
        dungeon.CheckValidation();
        return cZVMLua.Named(dungeon);
    }

    public void Join()
    {
        if (m_BattleConditionStrID.Length > 0)
        {
            BattleCondition = ZVMBattleConditionManager.GetTempletByStrID(m_BattleConditionStrID);
            if (BattleCondition is null)
            {
                Log.ErrorAndExit($"[{m_DungeonID}]{m_DungeonStrID} BattleCondition 값이 올바르지 않음: {m_BattleConditionStrID}");
            }
        }

        if (m_UseEventDeck >= 1)
        {
            EventDeckTemplet = ZVMDungeonManager.GetEventDeckTemplet(m_UseEventDeck);
            if (EventDeckTemplet is null)
            {
                ZVMTempletError.Add($"{DebugName} invalid eventDeckId:{m_UseEventDeck}");
            }
        }
    }

    /// <summary>The first missing group ends the list.</summary>
    void LoadRewards(ZVMLua lua)
    {
        // The read sits in the loop condition, so groups must be numbered without a gap: with 1
        // and 3 given but not 2, only 1 is loaded.
        for (var n = 1; n <= DungeonReward.MAX_REWARD_COUNT && lua.GetData($"m_RewardGroupID_{n}", out int group, 0); n++)
        {
            var reward = new DungeonReward { m_RewardGroupID = group };
            lua.GetData($"m_fRewardRate_{n}", ref reward.m_RewardRate);
            m_listDungeonReward.Add(reward);
        }
    }
}
