namespace Veltrane.LocalServer;

/// <summary>Adds up the enemies that fall in the stages of a kill-count event.</summary>
// TODO(ZVCUIEvent): the event window claims the steps' rewards, with KILL_COUNT_USER_REWARD_REQ and KILL_COUNT_SERVER_REWARD_REQ
sealed class KillCounts(GameServer server) : Feature(server)
{
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        reply.killCountDataList = player.State<KillTally>().Events;
        // Nobody else plays towards the shared ladder.
        reply.serverKillCountDataList = reply.killCountDataList.ConvertAll(static own => new ZVMServerKillCountData
        {
            killCountId = own.killCountId,
            killCount = own.killCount,
        });
    }

    /// <summary>The count that a battle of the stage begins with; null where kills do not count.</summary>
    public static int? StartOf(ZVMStageTemplet stage, int earlierKills = 0) =>
        stage.m_STAGE_SUB_TYPE == STAGE_SUB_TYPE.SST_KILLCOUNT ? earlierKills : null;

    /// <summary>For a stage that has been won, once the notice has its record of plays.</summary>
    public static void Add(Seat seat, ZVMStageTemplet stage, ZVMPacket_GAME_END_NOT notice)
    {
        if (seat.Battle.Kills is not { } kills)
        {
            return;
        }

        notice.killCountDelta = kills;
        notice.stagePlayData!.bestKillCount = Math.Max(notice.stagePlayData.bestKillCount, kills);
        if (stage.KillCountTemplet is { } counted)
        {
            notice.killCountData = seat.Player.State<KillTally>().Of(counted.EventId);
            notice.killCountData.killCount += kills;
        }
    }
}
