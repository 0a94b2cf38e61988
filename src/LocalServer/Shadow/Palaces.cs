using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The shadow palaces: a chain of battles with three lives and a clock. The entry is paid at the start. An attempt lies in the player's own
/// record, and goes on whenever he comes back.
/// </summary>
sealed partial class Palaces : Feature, IBattleLoader
{
    public Palaces(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SHADOW_PALACE_START_REQ>(Start);
        Change<ZVMPacket_SHADOW_PALACE_GIVEUP_REQ>(GiveUp);
    }

    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        if (request.palaceID == 0)
        {
            return null;
        }

        var (user, run) = (player.User, player.User.m_ShadowPalace);
        RefusedException.Unless(run.currentPalaceId == request.palaceID, NED_FAIL_SHADOW_PALACE_INVALID_MAIN_ID);
        RefusedException.Unless(run.life > 0, NED_FAIL_SHADOW_PALACE_NOT_ENOUGH_LIFE);
        var battle = ZVMShadowPalaceManager.GetCurrentBattle(Record(run));
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(request.dungeonID);
        RefusedException.Unless(dungeon is not null && battle?.DUNGEON_ID == request.dungeonID, NED_FAIL_SHADOW_PALACE_DUNGEON_NOT_MATCHED);
        RefusedException.UnlessOk(ZVMDungeonManager.CheckRoom(user));
        // Opening a battle gives up the one that still runs, and with it a life.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_SHADOW_PALACE,
            m_DungeonID = request.dungeonID,
            m_TeamASupply = 2,
        };
        Teams.FromEventDeck(game.m_ZVMGameTeamDataA, user, dungeon.EventDeckTemplet, request.eventDeckData);
        Server.Feature<Battles>().Open(new(game, [player], Settle) { RewardMultiply = run.rewardMultiply });
        return new() { gameData = game };
    }

    static ZVMPalaceData Record(ZVMShadowPalace run)
    {
        if (run.palaceDataList.Find(palace => palace.palaceId == run.currentPalaceId) is not { } record)
        {
            run.palaceDataList.Add(record = new() { palaceId = run.currentPalaceId });
        }

        return record;
    }

    static ZVMPacket_SHADOW_PALACE_START_ACK Start(Player player, ZVMPacket_SHADOW_PALACE_START_REQ request)
    {
        var (run, palace, times) = (
            player.User.m_ShadowPalace,
            ZVMShadowPalaceTemplet.Find(request.palaceId),
            Math.Max(1, request.rewardMultiply)
        );
        RefusedException.Unless(run.currentPalaceId == 0, NED_FAIL_SHADOW_PALACE_DOING);
        RefusedException.Unless(
            palace is not null
                && player.HasOpened(ContentsType.SHADOW_PALACE)
                && ZVMContentUnlockManager.IsContentUnlocked(player.User, palace.UnlockInfo),
            NED_FAIL_SHADOW_PALACE_INVALID_MAIN_ID
        );
        RefusedException.Unless(times == 1 || CanMultiply(run, palace, times), NED_FAIL_SHADOW_PALACE_MULTIPLY_CLEAR_DUNGEON);
        var left = player.Pay([(palace.STAGE_REQ_ITEM_ID, (long)palace.STAGE_REQ_ITEM_COUNT * times), .. MultiplyCost(times)]);
        (run.currentPalaceId, run.life, run.rewardMultiply) = (palace.PALACE_ID, ZVMShadowPalaceManager.Lives, times);
        var record = Record(run);
        record.currentDungeonId = 0;
        record.dungeonDataList.ForEach(static battle => battle.recentTime = 0);
        return new()
        {
            currentPalaceId = palace.PALACE_ID,
            costItemDataList = left,
            rewardMultiply = times,
        };
    }

    static bool CanMultiply(ZVMShadowPalace run, ZVMShadowPalaceTemplet palace, int times) =>
        times <= palace.MaxRewardMultiply
        && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SHADOW_PALACE_MULTIPLY)
        && ZVMShadowPalaceManager.CanMultiplyReward(run.palaceDataList.Find(record => record.palaceId == palace.PALACE_ID));

    static IEnumerable<(int ItemId, long Count)> MultiplyCost(int times) =>
        times > 1 && ZVMRewardMultiplyTemplet.GetCostItem(ZVMRewardMultiplyTemplet.ScopeType.ShadowPalace) is { } cost
            ? [(cost.MiscItemId, cost.GetMultiplyItemCount(times))]
            : [];

    ZVMPacket_SHADOW_PALACE_GIVEUP_ACK GiveUp(Player player, ZVMPacket_SHADOW_PALACE_GIVEUP_REQ request)
    {
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var run = player.User.m_ShadowPalace;
        RefusedException.Unless(
            run.currentPalaceId != 0 && run.currentPalaceId == request.palaceId,
            NED_FAIL_SHADOW_PALACE_INVALID_MAIN_ID
        );
        run.currentPalaceId = 0;
        return new() { palaceId = request.palaceId };
    }

    /// <summary>Changes the record in the steps in which the client changes its copy.</summary>
    static void Settle(Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, run) = (seat.Player, seat.Player.User.m_ShadowPalace);
        if (run.currentPalaceId == 0)
        {
            return;
        }

        var record = Record(run);
        var result = new ZVMShadowGameResult
        {
            palaceId = run.currentPalaceId,
            currentDungeonId = seat.Battle.Game.m_DungeonID,
            dungeonData = null,
        };
        notice.shadowGameResult = result;
        if (seat.HasWon)
        {
            notice.dungeonClearData = StageClear.PayBattle(player, stage: null, seat.Battle.Game);
            Win(player, record, result, Math.Max(1, (int)notice.totalPlayTime));
        }
        else
        {
            run.life--;
        }

        (record.currentDungeonId, result.life) = (result.currentDungeonId, run.life);
        if (result.rewardData is not null || run.life == 0)
        {
            run.currentPalaceId = 0;
        }
    }

    static void Win(Player player, ZVMPalaceData record, ZVMShadowGameResult result, int seconds)
    {
        var (run, palace) = (player.User.m_ShadowPalace, ZVMShadowPalaceTemplet.Find(record.palaceId)!);
        var won = record.dungeonDataList.Find(battle => battle.dungeonId == result.currentDungeonId);
        if (won is null)
        {
            record.dungeonDataList.Add(won = new() { dungeonId = result.currentDungeonId });
        }

        won.recentTime = seconds;
        result.dungeonData = won.DeepCopy();
        var order = ZVMShadowPalaceManager.GetBattleTemplets(palace.PALACE_ID)!.OrderBy(static battle => battle.BATTLE_ORDER).ToList();
        var next = order.ElementAtOrDefault(order.FindIndex(battle => battle.DUNGEON_ID == result.currentDungeonId) + 1);
        result.currentDungeonId = next?.DUNGEON_ID ?? 0;
        if (next is not null)
        {
            return;
        }

        var promised = palace.COMPLETE_REWARDS.Select(reward => Grants.Of(reward.rewardType, reward.ID, reward.Count * run.rewardMultiply));
        result.rewardData = player.Grant(promised);
        var best = ZVMShadowPalaceManager.GetRecordTime(record);
        result.newRecord = best == 0 || record.dungeonDataList.Sum(static battle => battle.recentTime) < best;
        if (result.newRecord)
        {
            record.dungeonDataList.ForEach(static battle => battle.bestTime = battle.recentTime);
        }

        player.Report(ZVM_MISSION_COND.PALACE_CLEAR, run.rewardMultiply, palace.PALACE_ID);
    }
}
