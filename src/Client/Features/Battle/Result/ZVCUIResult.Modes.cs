/*
 * Builds one result per mode from the end notice and from what the player's data held before the
 * battle. The dungeon modes follow one pattern: find the dungeon, return an empty result if there
 * is none, start from NewResult, then add the mode's own values. They differ in what decides the
 * win and in whether rewards and experience are taken. The player-versus-player maker needs no
 * dungeon and returns null for a type it doesn't know, which OpenBattleResult answers by calling
 * its caller back.
 */
using static Veltrane.Client.ZVCUIBattleStatistics;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// Makes the results of battles that belong to no stage, and of those against other players.
public sealed partial class ZVCUIResult
{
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

        // The reward is copied without TakeRewards, so a missing one stays null here and no
        // warning is logged.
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

        // Searched by season dungeon id, since the percentage is asked for by arena index. A
        // dungeon that is no arena gets 0.
        var arena = ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet.Values.FirstOrDefault(one => one.SeasonDungeonId == dungeonID);
        data.m_fArenaClearPoint = arena is null ? 0 : ZVCGuildCoopManager.GetClearPointPercentage(arena.StageArenaIndex);
        return data;
    }

    public static BattleResultData MakeRaidResultData(int dungeonID, ZVMRaidBossResultData? cZVMRaidBossResultData, BattleData? battleData)
    {
        // Everything shown here comes from the boss data, so without it there is no point in
        // looking up the dungeon.
        if (cZVMRaidBossResultData is null)
        {
            Log.Error("BossResultData is null!! When make Raid Result Data");
            return new();
        }

        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        // The boss decides the result, not the notice's win flag: 0 HP left is a win, 1 HP left a
        // defeat. The bonus is shown in both cases.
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
        // Null if the current palace has no entry yet; the best time below then falls back to 0.
        var palace = shadowPalaceData.palaceDataList.Find(one => one.palaceId == shadowPalaceData.currentPalaceId);
        (data.m_ZVM_GAME_TYPE, data.m_multiply) = (NGT_SHADOW_PALACE, shadowPalaceData.rewardMultiply);
        (data.m_bShadowAllClear, data.m_bShowBonus) = (run.rewardData is not null, notice.win && dungeon.m_bBonus_Resource);
        (data.m_ShadowPrevLife, data.m_ShadowCurrLife) = (shadowPalaceData.life, run.life);
        // The recent time comes from the notice and the best from the player's data, so a record
        // set just now isn't in the best yet.
        data.m_ShadowCurrClearTime = run.dungeonData.recentTime;
        data.m_ShadowBestClearTime = palace?.dungeonDataList.Find(one => one.dungeonId == dungeonID)?.bestTime ?? 0;
        data.m_lstMissionData = MissionsOf(dungeon, notice.win, clear);
        TakeRewards(data, clear is not null, clear?.rewardData, clear?.oneTimeRewards);
        // Reads the rewards that the line above has just stored. As with missions, an event deck
        // is passed on as None.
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

        // Neither rewards nor unit experience are taken for this mode. Score, best, boss HP and
        // rest time are what its own page needs.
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
        // The standing from before the match. Private matches share the ranked record, and the
        // strategy modes share the asynchronous one.
        var before = gameType switch
        {
            NGT_PVP_RANK or NGT_PVP_PRIVATE => User.m_PvpData,
            NGT_ASYNC_PVP or NGT_PVP_STRATEGY or NGT_PVP_STRATEGY_REVENGE or NGT_PVP_STRATEGY_NPC => User.m_AsyncData,
            NGT_PVP_LEAGUE => User.m_LeagueData,
            _ => null,
        };
        // Also reached when the type is known but its record is missing.
        if (before is null)
        {
            Log.Error($"[ZVCUIResult.MakePvPResultData] 모르는 게임타입이 들어옴 - {gameType}");
            return null;
        }

        // The season that runs now by server time, which may be later than the one the record was
        // last written in.
        var season = ZVCPVPManager.FindPvPSeasonID(gameType, ZVCSynchronizedTime.GetServerUTCTime());
        var score = ZVCUtil.GetFinalPVPScore(before, gameType);
        // The stored tier holds only within its own season. If the record is from season 3 and
        // season 4 is running, the tier is looked up from the score instead, and is 0 if no rank
        // fits.
        var tier =
            season == before.SeasonID ? before.LeagueTierID : ZVCPVPManager.GetRankTempletByScore(gameType, season, score)?.LeagueTier ?? 0;
        // Score, tier and token count are those from before the match, so the pages can show the
        // change. The item is wrapped in a reward as it is, not copied.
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
}
