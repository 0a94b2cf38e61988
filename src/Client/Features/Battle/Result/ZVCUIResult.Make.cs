using static Veltrane.Client.ZVCUIBattleStatistics;
using static Veltrane.Client.ZVCUIResultSubUIUnitExp;
using static Veltrane.Model.ZVM_GAME_TYPE;
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

// Makes the result from the end notice. This runs before the notice changes the player's record.
public sealed partial class ZVCUIResult
{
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
        var data = gameType switch
        {
            NGT_RAID or NGT_RAID_SOLO or NGT_GUILD_DUNGEON_BOSS => MakeRaidResultData(dungeonID, notice.raidBossResultData, battleData),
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
        if (gameType is NGT_TRIM or NGT_GUILD_DUNGEON_BOSS)
        {
            data.m_ZVM_GAME_TYPE = gameType;
        }

        var subType = ZVMStageTemplet.Find(stageID)?.m_STAGE_SUB_TYPE;
        if (subType == STAGE_SUB_TYPE.SST_KILLCOUNT && notice is { win: true, killCountData: { } kills })
        {
            (data.m_KillCountGain, data.m_KillCountTotal) = (notice.killCountDelta, kills.killCount);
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

        var stage = ZVMEpisodeMgr.FindStageTempletByBattleStrID(dungeon.m_DungeonStrID);
        var data = NewResult(bWin, battleData);
        (data.m_stageID, data.m_multiply) = (stageID, multiplyReward);
        (data.m_bShowMedal, data.m_bShowBonus) = (stage is not null, bWin && dungeon.m_bBonus_Resource);
        if (HasMissions(stage, deckIndex))
        {
            data.m_lstMissionData = MissionsOf(dungeon, bWin, dungeonClearData);
        }

        TakeRewards(data, dungeonClearData is not null, dungeonClearData?.rewardData, dungeonClearData?.oneTimeRewards);
        TakeUnitExp(data, armyData, dungeon.IsUsingEventDeck() ? ZVMDeckIndex.None : deckIndex, lstUnitUpdateData);
        if (stage is not null)
        {
            SplitFirstRewards(data, stage, bWin && !User.CheckDungeonClear(dungeonID), dungeonClearData?.missionReward?.DeepCopy());
        }

        return data;
    }

    public static BattleResultData MakeGuildCoopArenaResultData(
        ZVMArmyData armyData,
        int dungeonID,
        bool bWin,
        ZVMDungeonClearData? dungeonClearData,
        ZVMDeckIndex deckIndex,
        BattleData? battleData
    )
    {
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var data = NewResult(bWin, battleData);
        (data.m_bShowMedal, data.m_bShowBonus, data.m_bShowClearPoint) = (true, bWin && dungeon.m_bBonus_Resource, true);
        (data.m_lstMissionData, data.m_RewardData) = (
            MissionsOf(dungeon, bWin, dungeonClearData),
            dungeonClearData?.rewardData?.DeepCopy()
        );
        if (dungeonClearData is null)
        {
            TakeUnitExp(data, armyData, deckIndex, null);
        }

        var arena = ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet.Values.FirstOrDefault(one => one.SeasonDungeonId == dungeonID);
        data.m_fArenaClearPoint = arena is null ? 0 : ZVCGuildCoopManager.GetClearPointPercentage(arena.StageArenaIndex);
        return data;
    }

    public static BattleResultData MakePhaseResultData(
        int stageID,
        ZVMArmyData armyData,
        ZVMPacket_GAME_END_NOT sPacket,
        BattleData? battleData
    )
    {
        var stage = ZVMStageTemplet.Find(stageID);
        if (stage?.PhaseTemplet is not { } phase)
        {
            Log.Error(stage is null ? "phase clear : StageTemplet Not Found!!" : "phase clear : PhaseTemplet  Not Found!!");
            return new();
        }

        var (clear, data) = (sPacket.phaseClearData, NewResult(sPacket.win, battleData));
        (data.m_stageID, data.m_ZVM_GAME_TYPE) = (stageID, NGT_PHASE);
        (data.m_bShowMedal, data.m_bShowBonus) = (true, sPacket.win && phase.BonusResult);
        if (HasMissions(stage, sPacket.deckIndex))
        {
            data.m_lstMissionData =
            [
                new(DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, sPacket.win),
                new(phase.m_DGMissionType_1, phase.m_DGMissionValue_1, clear is { missionResult1: true }),
                new(phase.m_DGMissionType_2, phase.m_DGMissionValue_2, clear is { missionResult2: true }),
            ];
        }

        TakeRewards(data, clear is not null, clear?.rewardData, clear?.oneTimeRewards);
        TakeUnitExp(data, armyData, phase.IsUsingEventDeck() ? ZVMDeckIndex.None : sPacket.deckIndex, sPacket.updatedUnits);
        var lastBattle = sPacket.dungeonClearData;
        data.m_RewardData = Sum(data.m_RewardData, lastBattle?.rewardData);
        data.m_OnetimeRewardData = Sum(data.m_OnetimeRewardData, lastBattle?.oneTimeRewards);
        var wasCleared = User.CheckStageCleared(stage);
        var hadAllMedals =
            wasCleared && clear is null or { missionResult1: true, missionResult2: true, missionRewardResult: true, missionReward: null };
        SplitFirstRewards(
            data,
            stage,
            sPacket.win && !wasCleared,
            hadAllMedals ? null : Sum(clear?.missionReward?.DeepCopy(), lastBattle?.missionReward)
        );
        return data;
    }

    public static BattleResultData MakeRaidResultData(int dungeonID, ZVMRaidBossResultData? cZVMRaidBossResultData, BattleData? battleData)
    {
        if (cZVMRaidBossResultData is null)
        {
            Log.Error("BossResultData is null!! When make Raid Result Data");
            return new();
        }

        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var data = NewResult(cZVMRaidBossResultData.curHP <= 0, battleData);
        (data.m_RaidBossResultData, data.m_bShowMedal, data.m_bShowBonus) = (cZVMRaidBossResultData, true, dungeon.m_bBonus_Resource);
        return data;
    }

    public static BattleResultData MakeShadowResultData(
        ZVMArmyData armyData,
        int dungeonID,
        ZVMPacket_GAME_END_NOT notice,
        ZVMShadowPalace shadowPalaceData,
        BattleData? battleData
    )
    {
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var (clear, run, data) = (notice.dungeonClearData, notice.shadowGameResult, NewResult(notice.win, battleData));
        var palace = shadowPalaceData.palaceDataList.Find(one => one.palaceId == shadowPalaceData.currentPalaceId);
        (data.m_ZVM_GAME_TYPE, data.m_multiply) = (NGT_SHADOW_PALACE, shadowPalaceData.rewardMultiply);
        (data.m_bShadowAllClear, data.m_bShowBonus) = (run.rewardData is not null, notice.win && dungeon.m_bBonus_Resource);
        (data.m_ShadowPrevLife, data.m_ShadowCurrLife) = (shadowPalaceData.life, run.life);
        data.m_ShadowCurrClearTime = run.dungeonData.recentTime;
        data.m_ShadowBestClearTime = palace?.dungeonDataList.Find(one => one.dungeonId == dungeonID)?.bestTime ?? 0;
        data.m_lstMissionData = MissionsOf(dungeon, notice.win, clear);
        TakeRewards(data, clear is not null, clear?.rewardData, clear?.oneTimeRewards);
        TakeUnitExp(data, armyData, dungeon.IsUsingEventDeck() ? ZVMDeckIndex.None : notice.deckIndex, notice.updatedUnits);
        return data;
    }

    public static BattleResultData MakeFierceResultData(
        int dungeonID,
        bool bWin,
        ZVMDungeonClearData? dungeonClearData,
        ZVMFierceResultData fierceResult,
        BattleData? battleData
    )
    {
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var data = NewResult(bWin, battleData);
        (data.m_ZVM_GAME_TYPE, data.m_lstMissionData) = (NGT_FIERCE, MissionsOf(dungeon, bWin, dungeonClearData));
        (data.m_iFierceScore, data.m_iFierceBestScore) = (fierceResult.accquirePoint, fierceResult.bestPoint);
        (data.m_fFierceLastBossHPPercent, data.m_fFierceRestTime) = (fierceResult.hpPercent, fierceResult.restTime);
        return data;
    }

    public static BattleResultData? MakePvPResultData(
        BATTLE_RESULT_TYPE battleResultType,
        ZVMItemMiscData? cZVMItemMiscData,
        BattleData? battleData,
        ZVM_GAME_TYPE gameType
    )
    {
        var before = gameType switch
        {
            NGT_PVP_RANK or NGT_PVP_PRIVATE => User.m_PvpData,
            NGT_ASYNC_PVP or NGT_PVP_STRATEGY or NGT_PVP_STRATEGY_REVENGE or NGT_PVP_STRATEGY_NPC => User.m_AsyncData,
            NGT_PVP_LEAGUE => User.m_LeagueData,
            _ => null,
        };
        if (before is null)
        {
            Log.Error($"[ZVCUIResult.MakePvPResultData] 모르는 게임타입이 들어옴 - {gameType}");
            return null;
        }

        var season = ZVCPVPManager.FindPvPSeasonID(gameType, ZVCSynchronizedTime.GetServerUTCTime());
        var score = ZVCUtil.GetFinalPVPScore(before, gameType);
        var tier =
            season == before.SeasonID ? before.LeagueTierID : ZVCPVPManager.GetRankTempletByScore(gameType, season, score)?.LeagueTier ?? 0;
        return new()
        {
            m_BATTLE_RESULT_TYPE = battleResultType,
            m_ZVM_GAME_TYPE = gameType,
            m_bShowMedal = true,
            m_lstMissionData = [new(DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, battleResultType == BATTLE_RESULT_TYPE.BRT_WIN)],
            m_OrgPVPScore = score,
            m_OrgPVPTier = tier,
            m_OrgDoubleToken = ZVCUIResultSubUIReward.DoubleTokenCount,
            m_RewardData = cZVMItemMiscData is null ? null : new() { miscItemDataList = [cZVMItemMiscData] },
            m_battleData = battleData,
        };
    }

    /// <summary>For the deck's units; without a deck for those that gained something.</summary>
    public static List<UnitLevelupUIData> MakeUnitLevelupExpData(
        ZVMArmyData armyData,
        IReadOnlyList<ZVMRewardUnitExpData>? lstRewardUnitExpData,
        ZVMDeckIndex deckIndex,
        List<UnitLoyaltyUpdateData>? lstUnitUpdateData
    )
    {
        var uids =
            armyData.GetDeckData(deckIndex)?.m_listDeckUnitUID
            ?? lstRewardUnitExpData?.Select(static gain => gain.m_UnitUid)
            ?? (lstUnitUpdateData ?? []).Select(static update => update.unitUid);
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
        var gain = unitExpData.m_Exp + unitExpData.m_BonusExp;
        ZVCExpManager.CalculateFutureUnitExpAndLevel(unitData, gain, out var level, out var exp);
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
                Log.Error($"해당 타입 GetRewardItemAfterFilter 추가 필요 - {rewardType}");
                break;
        }

        return moved;

        bool HasCount(long count) => rewardCount is null || count == rewardCount;

        bool Move<T>(Func<ZVMRewardData, ICollection<T>> entriesOf, Func<T, bool> matches)
        {
            if (entriesOf(rewardData).Where(matches).Take(1).ToList() is not [var entry])
            {
                return false;
            }

            entriesOf(moved).Add(entry);
            return entriesOf(rewardData).Remove(entry);
        }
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

    static bool HasMissions(ZVMStageTemplet? stage, ZVMDeckIndex deck) =>
        deck.m_eDeckType != ZVM_DECK_TYPE.NDT_FRIEND && stage?.EpisodeCategory != EPISODE_CATEGORY.EC_DAILY;

    static List<ZVCUIResultSubUIDungeon.MissionData> MissionsOf(ZVMDungeonTempletBase dungeon, bool isWon, ZVMDungeonClearData? clear) =>
        [
            new(DUNGEON_GAME_MISSION_TYPE.DGMT_CLEAR, 0, isWon),
            new(dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1, clear is { missionResult1: true }),
            new(dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2, clear is { missionResult2: true }),
        ];

    static void TakeRewards(BattleResultData data, bool hasClearRecord, ZVMRewardData? reward, ZVMRewardData? oneTimeRewards)
    {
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
        if (gains is not null || deck.m_eDeckType != ZVM_DECK_TYPE.NDT_FRIEND)
        {
            data.m_lstUnitLevelupData = MakeUnitLevelupExpData(army, gains, deck, updates);
            data.m_iUnitExpBonusRate = gains?.FirstOrDefault()?.m_BonusRatio ?? 0;
        }
    }

    static void SplitFirstRewards(BattleResultData data, ZVMStageTemplet stage, bool isFirstClear, ZVMRewardData? missionReward)
    {
        if (isFirstClear && stage.GetFirstRewardData() is { RewardId: > 0 } first)
        {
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
        ownCopy?.AddRewardDataForRepeatOperation(more?.DeepCopy());
        return ownCopy ?? more?.DeepCopy();
    }
}
