namespace Veltrane.LocalServer;

/// <summary>
/// The stages that are one dungeon, fought or skipped. The entry is paid at the start, and given back after a defeat or when the server
/// has lost the battle; who gives up loses it. The ticket of a daily stage is taken only for a victory.
/// </summary>
sealed class Dungeons : Feature
{
    public Dungeons(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_GAME_LOAD_REQ>(Load);
        Change<ZVMPacket_DUNGEON_SKIP_REQ>(Skip);
    }

    /// <summary>After <see cref="Battles"/>, which has put a battle that still runs into the reply.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        if (reply.gameData is null)
        {
            player.User.m_InventoryData.AddItemMisc(Stake.Take(player));
        }
    }

    /// <summary>The rookie has the prologue behind him; the others have every medal, except of the stages that are bought open.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        foreach (var stage in ZVMStageTemplet.Values)
        {
            if (
                stage.DungeonTempletBase is { m_DungeonID: var id }
                && ((sample > SamplePlayer.Rookie && !stage.NeedToUnlock) || ZVMDungeonManager.IsTutorialDungeon(id))
            )
            {
                StageClear.GiveMedals(player, stage);
            }
        }
    }

    ZVMPacket_GAME_LOAD_ACK Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        foreach (var loader in Server.Features.OfType<IBattleLoader>())
        {
            if (loader.Load(player, request) is { } reply)
            {
                return reply;
            }
        }

        var (stage, dungeon) = Find(request.dungeonID);
        var times = Math.Max(request.rewardMultiply, 1);
        RefusedException.Unless(
            times == 1 || (times <= dungeon.m_RewardMultiplyMax && stage.CanUseRewardMultiply && StageEntry.IsMastered(player.User, stage)),
            ZVM_ERROR_CODE.NEC_FAIL_REWARD_MULTIPLY_NOT_AVAILABLE
        );
        RefusedException.Unless(dungeon.m_DungeonType != ZVM_DUNGEON_TYPE.NDT_CUTSCENE, ZVM_ERROR_CODE.NEC_FAIL_INVALID_DUNGEON_ID);
        StageEntry.Check(player, stage, times);
        var deck = dungeon.IsUsingEventDeck() ? ZVMDeckIndex.None : new(ZVM_DECK_TYPE.NDT_DAILY, request.selectDeckIndex);
        var game = MakeGame(player.User, dungeon, deck, request.eventDeckData);
        var entry = new Entry(stage, deck, times, [StageEntry.Cost(player.User, stage, times), .. StageEntry.MultiplyCost(times)]);
        // Before the battle is opened: a refusal must leave one that still runs alone.
        player.CheckMeans(entry.Costs);
        BattlePlan plan = new(game, [player], (seat, notice) => Settle(entry, seat, notice));
        Server.Feature<Battles>().Open(plan with { RewardMultiply = times, KillsBefore = KillCounts.StartOf(stage) });
        return new() { gameData = game, costItemDataList = stage.IsClearRequireItem ? [] : Stake.Pay(player, entry.Costs) };
    }

    static ZVMGameData MakeGame(ZVMUserData user, ZVMDungeonTempletBase dungeon, ZVMDeckIndex deck, ZVMEventDeckData? eventDeck)
    {
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = IsPrologue(dungeon.m_DungeonID) ? ZVM_GAME_TYPE.NGT_TUTORIAL : ZVM_GAME_TYPE.NGT_DUNGEON,
            m_DungeonID = dungeon.m_DungeonID,
            m_TeamASupply = 2,
        };
        if (dungeon.IsUsingEventDeck())
        {
            Teams.FromEventDeck(game.m_ZVMGameTeamDataA, user, dungeon.EventDeckTemplet, eventDeck);
        }
        else
        {
            Teams.FromDeck(game.m_ZVMGameTeamDataA, user, deck, game.m_ZVM_GAME_TYPE);
        }

        return game;
    }

    static bool IsPrologue(int dungeonId) => dungeonId is >= ZVMMain.DID_TUTORIAL_1 and <= ZVMMain.DID_TUTORIAL_4;

    static void Settle(Entry entry, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, dungeon) = (seat.Player, entry.Stage.DungeonTempletBase!);
        notice.deckIndex = entry.Deck;
        if (seat.HasWon)
        {
            Stake.Spend(player);
            Win(entry, seat, notice);
        }
        else if (seat.HasGivenUp)
        {
            Stake.Spend(player);
        }
        else
        {
            var stake = Stake.Take(player);
            player.User.m_InventoryData.AddItemMisc(stake.ConvertAll(static item => item.DeepCopy()));
            notice.dungeonClearData = new()
            {
                dungeonId = dungeon.m_DungeonID,
                rewardData = new() { miscItemDataList = stake },
            };
            player.Report(ZVM_MISSION_COND.DUNGEON_DEFEATED, subject: dungeon.m_DungeonID);
        }
    }

    static void Win(Entry entry, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, battle, stage, dungeon) = (seat.Player, seat.Battle, entry.Stage, entry.Stage.DungeonTempletBase!);
        var missions = (
            ZVMDungeonManager.IsMissionMet(battle, dungeon.m_DGMissionType_1, dungeon.m_DGMissionValue_1),
            ZVMDungeonManager.IsMissionMet(battle, dungeon.m_DGMissionType_2, dungeon.m_DGMissionValue_2)
        );
        var units = battle.Game.m_ZVMGameTeamDataA.m_listUnitData.Select(static unit => unit.m_UnitUID);
        var won = StageClear.Apply(player, stage, missions, entry.Times, units);
        (notice.dungeonClearData, notice.episodeCompleteData) = (won.dungeonClearData, won.episodeCompleteData);
        // After the rewards, as on the client, which takes these counts for the last word.
        notice.costItemDataList = stage.IsClearRequireItem ? player.Pay(entry.Costs) : [];
        notice.stagePlayData = StageEntry.CountPlay(player.User, stage, entry.Times);
        StageEntry.KeepBestTime(notice.stagePlayData, notice.totalPlayTime);
        KillCounts.Add(seat, stage, notice);
    }

    ZVMPacket_DUNGEON_SKIP_ACK Skip(Player player, ZVMPacket_DUNGEON_SKIP_REQ request)
    {
        var (user, times, units) = (player.User, request.skip, request.unitUids.Where(static uid => uid != 0).Distinct().ToList());
        var (stage, dungeon) = Find(request.dungeonId);
        // A victory in the running battle may use up the last entry of the day.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.Unless(stage.m_bActiveBattleSkip, ZVM_ERROR_CODE.NEC_FAIL_SKIP_NOT_SUPPORTED);
        RefusedException.Unless(times is >= 1 and <= ZVMStageTemplet.MostSkips, ZVM_ERROR_CODE.NEC_FAIL_INVALID_SKIP_COUNT);
        RefusedException.Unless(StageEntry.IsMastered(user, stage), ZVM_ERROR_CODE.NEC_FAIL_INVALID_SKIP_CONDITION);
        RefusedException.Unless(units.Count <= ZVMMain.DECK_UNIT_COUNT, ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID);
        StageEntry.Check(player, stage, times);
        var extra = (ZVMCommonConst.SkipCostMiscItemId, (long)ZVMCommonConst.SkipCostMiscItemCount * times);
        // Copies: the client takes these counts first, and adds the rewards to them.
        var left = player.Pay(StageEntry.Cost(user, stage, times), extra).ConvertAll(static item => item.DeepCopy());
        var held = user.GetDungeonClearData(dungeon.m_DungeonID)!;
        var missions = (held.missionResult1, held.missionResult2);
        return new()
        {
            costItems = left,
            rewardDatas = [.. Enumerable.Range(0, times).Select(_ => StageClear.Apply(player, stage, missions, times: 1, units))],
            stagePlayData = StageEntry.CountPlay(user, stage, times),
            updatedUnits = Loyalty.Win(player, units, times),
        };
    }

    static (ZVMStageTemplet, ZVMDungeonTempletBase) Find(int dungeonId)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonId);
        RefusedException.Unless(dungeon is not null, ZVM_ERROR_CODE.NEC_FAIL_INVALID_DUNGEON_ID);
        return (dungeon.StageTemplet ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_STAGE_ID), dungeon);
    }

    sealed record Entry(ZVMStageTemplet Stage, ZVMDeckIndex Deck, int Times, List<(int ItemId, long Count)> Costs);
}
