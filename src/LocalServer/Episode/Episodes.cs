/*
 * Handles the stage requests that need no battle. Handlers look their stage up through Find or
 * OfDungeon, which refuse an unknown one, then check the conditions, take payment and only then
 * write the result into the player's data. Both kinds of unlocking share PayUnlock, starting and
 * clearing a cutscene share Watchable, and both ways of claiming rewards share Take.
 */
namespace Veltrane.LocalServer;

/// <summary>What there is to do with stages besides fighting them: buying them open, watching them, and claiming an episode's rewards.</summary>
sealed class Episodes : Feature
{
    public Episodes(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_STAGE_UNLOCK_REQ>(Unlock);
        Change<ZVMPacket_VELTRANECASE_UNLOCK_REQ>(UnlockCase);
        Change<ZVMPacket_CUTSCENE_DUNGEON_START_REQ>(StartCutscene);
        Change<ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ>(ClearCutscene);
        Change<ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ>(RestoreEntries);
        Change<ZVMPacket_EPISODE_COMPLETE_REWARD_REQ>(Claim);
        Change<ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ>(ClaimAll);
    }

    /// <summary>Gives all medals of that stage and of those before it in its episode and difficulty, but no rewards.</summary>
    [Command]
    static void Clear(Player player, int stageId)
    {
        var last = Find(ZVMStageTemplet.Find(stageId));
        // TakeWhile stops short of the named stage, so it is appended: with stages A, B, C and D,
        // naming C gives medals for A, B and C.
        foreach (var stage in last.EpisodeLayerTemplet.Stages.TakeWhile(stage => stage != last).Append(last))
        {
            StageClear.GiveMedals(player, stage);
        }
    }

    static ZVMPacket_STAGE_UNLOCK_ACK Unlock(Player player, ZVMPacket_STAGE_UNLOCK_REQ request)
    {
        var (stage, bought) = (Find(ZVMStageTemplet.Find(request.stageId)), player.Record.Lobby.unlockedStageIds);
        // Stages of this category are bought by dungeon ID and recorded elsewhere, in UnlockCase.
        // Letting them through here would take payment and note the purchase in the wrong list.
        RefusedException.Unless(stage.EpisodeCategory != EPISODE_CATEGORY.EC_VELTRANECASE, ZVM_ERROR_CODE.NEC_FAIL_INVALID_STAGE_ID);
        // Keeps a player from paying twice for the same stage, and the list free of doubles.
        RefusedException.Unless(!bought.Contains(stage.Key), ZVM_ERROR_CODE.NEC_FAIL_STAGE_UNLOCK_ALREADY_UNLOCKED);
        var left = PayUnlock(player, stage);
        bought.Add(stage.Key);
        return new() { stageId = stage.Key, costItemDataList = [left] };
    }

    static ZVMPacket_VELTRANECASE_UNLOCK_ACK UnlockCase(Player player, ZVMPacket_VELTRANECASE_UNLOCK_REQ request)
    {
        var stage = OfDungeon(request.dungeonID);
        // The counterpart of the check in Unlock: only this category is opened here, so each stage
        // has a single way to be bought.
        RefusedException.Unless(stage.EpisodeCategory == EPISODE_CATEGORY.EC_VELTRANECASE, ZVM_ERROR_CODE.NEC_FAIL_INVALID_DUNGEON_ID);
        RefusedException.Unless(
            !player.User.CheckUnlockedVeltraneCase(request.dungeonID),
            ZVM_ERROR_CODE.NEC_FAIL_VELTRANECASE_ALREADY_UNLOCKED
        );
        var left = PayUnlock(player, stage);
        player.User.AddVeltraneCaseData(request.dungeonID, unlocked: true);
        return new() { dungeonID = request.dungeonID, costItemData = left };
    }

    /// <summary>
    /// Makes the checks that both kinds of unlocking share, then takes the price. The callers must
    /// have ruled out a stage already bought, since nothing here looks for that.
    /// </summary>
    static ZVMItemMiscData PayUnlock(Player player, ZVMStageTemplet stage)
    {
        RefusedException.Unless(stage.UnlockReqItem is not null, ZVM_ERROR_CODE.NEC_FAIL_INVALID_STAGE_ID);
        RefusedException.Unless(ZVMEpisodeMgr.CheckEpisodeMission(player.User, stage), ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE);
        // An episode without a subTemplet gives null, which is not false, and passes. Only one
        // whose subTemplet says it is closed is refused.
        RefusedException.Unless(stage.EpisodeTemplet.subTemplet?.IsOpen != false, ZVM_ERROR_CODE.NEC_FAIL_EPISODE_EVENT_EXPIRED);
        return player.Pay(stage.UnlockReqItem.ItemId, stage.UnlockReqItem.Count);
    }

    /// <summary>
    /// The play is counted here, at the start; ClearCutscene does not count it again.
    /// </summary>
    static ZVMPacket_CUTSCENE_DUNGEON_START_ACK StartCutscene(Player player, ZVMPacket_CUTSCENE_DUNGEON_START_REQ request) =>
        new() { stagePlayData = StageEntry.CountPlay(player.User, Watchable(player, request.dungeonID), times: 1) };

    /// <summary>Watching it again is answered with an empty clear.</summary>
    static ZVMPacket_CUTSCENE_DUNGEON_CLEAR_ACK ClearCutscene(Player player, ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ request)
    {
        var stage = Watchable(player, request.dungeonID);
        // Leaves before StageClear.Apply, so that watching again does not bring the rewards of a
        // clear a second time.
        if (player.User.CheckStageCleared(stage))
        {
            return new();
        }

        // There is no fight to judge, so both missions count as fulfilled and no units take part.
        var won = StageClear.Apply(player, stage, missions: (true, true), times: 1, unitUids: []);
        return new() { dungeonClearData = won.dungeonClearData!, episodeCompleteData = won.episodeCompleteData };
    }

    /// <summary>
    /// Finds the stage of a cutscene dungeon and checks that the player may enter it once. A
    /// dungeon of another type is refused, otherwise a battle stage could be cleared here without a
    /// fight.
    /// </summary>
    static ZVMStageTemplet Watchable(Player player, int dungeonId)
    {
        var stage = OfDungeon(dungeonId);
        RefusedException.Unless(
            stage.DungeonTempletBase!.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE,
            ZVM_ERROR_CODE.NEC_FAIL_INVALID_DUNGEON_ID
        );
        StageEntry.Check(player, stage, times: 1);
        return stage;
    }

    /// <summary>Gives back the day's entries, but only to a player who has used them up.</summary>
    static ZVMPacket_RESET_STAGE_PLAY_COUNT_ACK RestoreEntries(Player player, ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ request)
    {
        var (user, stage) = (player.User, Find(ZVMStageTemplet.Find(request.stageId)));
        RefusedException.Unless(stage.RestoreReqItem is not null, ZVM_ERROR_CODE.NEC_FAIL_UNRESTORABLE_STAGE_ID);
        // With a limit of 3 entries, a player with 2 plays is refused and one with 3 may go on.
        RefusedException.Unless(user.GetStatePlayCnt(stage.Key) >= stage.EnterLimit, ZVM_ERROR_CODE.NEC_FAIL_IRRECOVERABLE_STAGE);
        // The count so far must lie below the limit: with a limit of 1, the first restoring passes
        // and the second is refused.
        RefusedException.Unless(user.GetStageRestoreCnt(stage.Key) < stage.RestoreLimit, ZVM_ERROR_CODE.NEC_FAIL_RESTORE_COUNT);
        var left = player.Pay(stage.RestoreReqItem.ItemId, stage.RestoreReqItem.Count);
        // Plays go back to 0 while the restorings go up by one, so 3 plays and 0 restorings become
        // 0 and 1. The second number is what the limit above is measured against.
        var play = user.GetStagePlayData(stage.Key)!;
        (play.playCount, play.restoreCount) = (0, play.restoreCount + 1);
        return new() { stagePlayData = play, costItemData = left };
    }

    static ZVMPacket_EPISODE_COMPLETE_REWARD_ACK Claim(Player player, ZVMPacket_EPISODE_COMPLETE_REWARD_REQ request)
    {
        var difficulty = (EPISODE_DIFFICULTY)request.episodeDifficulty;
        // Has to pass before Take, which uses the index and the episode without checking them.
        RefusedException.UnlessOk(
            ZVMEpisodeMgr.CanGetEpisodeCompleteReward(player.User, request.episodeID, difficulty, request.rewardIndex)
        );
        // The members are set in the order written, so the completion data is read after Take has
        // marked the reward as claimed.
        return new()
        {
            rewardData = Take(player, ZVMEpisodeTemplet.Find(request.episodeID)!, [(difficulty, request.rewardIndex)]),
            episodeCompleteData = player.User.GetEpisodeCompleteData(request.episodeID, difficulty),
        };
    }

    static ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_ACK ClaimAll(Player player, ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ request)
    {
        var episode = ZVMEpisodeTemplet.Find(request.episodeID) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_EPISODE_ID);
        // The list is fixed before Take marks the rewards; a query run again afterwards could miss
        // those just claimed.
        var due = ZVMEpisodeMgr.GetClaimableRewards(player.User, episode).ToList();
        RefusedException.Unless(due.Count > 0, ZVM_ERROR_CODE.NEC_FAIL_EPISODE_COMPLETE_REWARD_NOT_ENOUGH_COUNT);
        // Rewards 0 and 1 of one difficulty both lead to the same completion data, so Distinct
        // keeps it from being sent twice. Here too it is read after Take.
        return new()
        {
            rewardDate = Take(player, episode, due),
            episodeCompleteData = [.. due.Select(one => player.User.GetEpisodeCompleteData(episode.Key, one.Difficulty)!).Distinct()],
        };
    }

    /// <summary>
    /// Marks each reward as claimed, then grants them together, so that the answer holds a single
    /// reward. The callers must pass only rewards that are due: neither the index nor an earlier
    /// claim is checked here.
    /// </summary>
    static ZVMRewardData Take(Player player, ZVMEpisodeTemplet episode, List<(EPISODE_DIFFICULTY Difficulty, int Index)> due)
    {
        due.ForEach(one => player.User.GetEpisodeCompleteData(episode.Key, one.Difficulty)!.m_bRewards[one.Index] = true);
        return player.Grant(due.Select(one => episode.GetLayer(one.Difficulty)!.m_CompletionReward[one.Index]!.m_RewardInfo));
    }

    /// <summary>
    /// A dungeon that is unknown and one that belongs to no stage both end as null, and Find
    /// refuses them with the code for an invalid stage.
    /// </summary>
    static ZVMStageTemplet OfDungeon(int dungeonId) => Find(ZVMDungeonManager.GetDungeonTempletBase(dungeonId)?.StageTemplet);

    static ZVMStageTemplet Find(ZVMStageTemplet? stage) => stage ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_STAGE_ID);
}
