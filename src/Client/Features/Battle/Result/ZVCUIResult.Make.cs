/*
 * Picks a maker by game type and adds what depends on the stage's subtype. The makers look up the
 * dungeon, start from NewResult and fill in medals, rewards and experience, sharing the small
 * helpers at the end. Bests and first clears are read through User, and they are right only while
 * the player's record still shows the state before this battle. An unknown dungeon gives an empty
 * result rather than null, so the steps after the switch can still write to it.
 */
using static Veltrane.Client.ZVCUIBattleStatistics;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// Makes the result from the end notice. This runs before the notice changes the player's record.
public sealed partial class ZVCUIResult
{
    /// <summary>
    /// Looked up anew on each use. Without a current user it is a blank record, so the makers can
    /// read from it without null checks.
    /// </summary>
    static ZVMUserData User => ZVCScenManager.CurrentUserData() ?? new();

    public static BattleResultData MakePvEBattleResultData(
        ZVM_GAME_TYPE gameType,
        ZVCGameClient game,
        ZVMPacket_GAME_END_NOT notice,
        int dungeonID,
        int stageID
    )
    {
        var (army, battleData) = (User.m_ArmyData, MakeBattleData(game, notice));
        // Types without an arm of their own, NGT_TRIM among them, are made as missions. A phase
        // battle is found by its stage, not by its dungeon.
        var data = gameType switch
        {
            NGT_RAID or NGT_RAID_SOLO or NGT_GUILD_DUNGEON_BOSS => MakeRaidResultData(dungeonID, notice.raidBossResultData, battleData),
            NGT_GUILD_DUNGEON_ARENA => MakeGuildCoopArenaResultData(
                army,
                dungeonID,
                notice.win,
                notice.dungeonClearData,
                notice.deckIndex,
                battleData
            ),
            NGT_SHADOW_PALACE => MakeShadowResultData(army, dungeonID, notice, User.m_ShadowPalace, battleData),
            NGT_FIERCE => MakeFierceResultData(dungeonID, notice.win, notice.dungeonClearData, notice.fierceResultData, battleData),
            NGT_PHASE => MakePhaseResultData(stageID, army, notice, battleData),
            _ => MakeMissionResultData(
                army,
                dungeonID,
                stageID,
                notice.win,
                notice.dungeonClearData,
                notice.deckIndex,
                battleData,
                notice.updatedUnits,
                game.MultiplyReward
            ),
        };
        // The makers used for these two, mission and raid, don't set the game type, and the screen
        // chooses its heading by it.
        if (gameType is NGT_TRIM or NGT_GUILD_DUNGEON_BOSS)
        {
            data.m_ZVM_GAME_TYPE = gameType;
        }

        // Null for an unknown stage, and then neither branch runs. A time attack borrows the
        // shadow palace's time fields, its play time cut to whole seconds: 83.7 becomes 83.
        var subType = ZVMStageTemplet.Find(stageID)?.m_STAGE_SUB_TYPE;
        if (subType == STAGE_SUB_TYPE.SST_KILLCOUNT && notice is { win: true, killCountData: { } kills })
        {
            (data.m_KillCountGain, data.m_KillCountTotal) = (notice.killCountDelta, kills.killCount);
            // The best from before this battle, for comparison with the new total.
            data.m_KillCountStageRecord = User.GetStageKillCountBest(stageID);
        }
        else if (subType == STAGE_SUB_TYPE.SST_TIMEATTACK)
        {
            (data.m_ShadowCurrClearTime, data.m_ShadowBestClearTime) = ((int)notice.totalPlayTime, User.GetStageBestClearSec(stageID));
        }

        return data;
    }

    public static BattleResultData MakeMissionResultData(
        ZVMArmyData armyData,
        int dungeonID,
        int stageID,
        bool bWin,
        ZVMDungeonClearData? dungeonClearData,
        ZVMDeckIndex deckIndex,
        BattleData? battleData,
        List<UnitLoyaltyUpdateData>? lstUnitUpdateData = null,
        int multiplyReward = 1
    )
    {
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        // Found through the dungeon's string id, not through stageID. A dungeon may have no stage;
        // it then shows no medals and has no first rewards to split off.
        var stage = ZVMEpisodeMgr.FindStageTempletByBattleStrID(dungeon.m_DungeonStrID);
        var data = NewResult(bWin, battleData);
        (data.m_stageID, data.m_multiply) = (stageID, multiplyReward);
        (data.m_bShowMedal, data.m_bShowBonus) = (stage is not null, bWin && dungeon.m_bBonus_Resource);
        if (HasMissions(stage, deckIndex))
        {
            data.m_lstMissionData = MissionsOf(dungeon, bWin, dungeonClearData);
        }

        // Rewards come first, because the next step reads their experience list and the split
        // takes entries out of them.
        TakeRewards(data, dungeonClearData is not null, dungeonClearData?.rewardData, dungeonClearData?.oneTimeRewards);
        // An event deck isn't one of the player's own, so no deck index is passed on for it.
        TakeUnitExp(data, armyData, dungeon.IsUsingEventDeck() ? ZVMDeckIndex.None : deckIndex, lstUnitUpdateData);
        if (stage is not null)
        {
            // It is a first clear if the battle is won and the record doesn't know the dungeon as
            // cleared yet. The mission reward is copied because the filter takes entries out of
            // it.
            SplitFirstRewards(data, stage, bWin && !User.CheckDungeonClear(dungeonID), dungeonClearData?.missionReward?.DeepCopy());
        }

        return data;
    }

    static BattleResultData NewResult(bool isWon, BattleData? battleData) =>
        new() { m_BATTLE_RESULT_TYPE = isWon ? BATTLE_RESULT_TYPE.BRT_WIN : BATTLE_RESULT_TYPE.BRT_LOSE, m_battleData = battleData };

    static ZVMDungeonTempletBase? FindDungeon(int dungeonID)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonID);
        if (dungeon is null)
        {
            Log.Error("DungeonTemplet Not Found!!");
        }

        return dungeon;
    }

    /// <summary>
    /// A missing stage counts as not daily, so such a dungeon still lists its missions.
    /// </summary>
    static bool HasMissions(ZVMStageTemplet? stage, ZVMDeckIndex deck) =>
        deck.m_eDeckType != ZVM_DECK_TYPE.NDT_FRIEND && stage?.EpisodeCategory != EPISODE_CATEGORY.EC_DAILY;

    /// <summary>
    /// The clear itself goes by the win, the other two by the clear record. A win with only
    /// missionResult1 set gives true, true, false; a defeat without a record gives false three
    /// times.
    /// </summary>
    static List<ZVCUIResultSubUIDungeon.MissionData> MissionsOf(ZVMDungeonTempletBase dungeon, bool isWon, ZVMDungeonClearData? clear) =>
        [
            new(DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, isWon),
            new(dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1, clear is { missionResult1: true }),
            new(dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2, clear is { missionResult2: true }),
        ];
}
