namespace Veltrane.LocalServer;

public static partial class StageClear
{
    /// <summary>The last battle of a run is won. Medals of different runs add up; the client is told of this one's.</summary>
    public static ZVMPhaseClearData ApplyRun(
        Player player,
        ZVMStageTemplet stage,
        (bool First, bool Second) missions,
        IEnumerable<long> unitUids
    )
    {
        var before = player.User.PhaseClears.GetValueOrDefault(stage.Key);
        var clear = new ZVMPhaseClearData
        {
            stageId = stage.Key,
            missionResult1 = missions.First || before?.missionResult1 == true,
            missionResult2 = missions.Second || before?.missionResult2 == true,
            onetimeRewardResults =
            [
                .. stage.OnetimeRewards.Select((_, index) => before?.onetimeRewardResults.ElementAtOrDefault(index) == true),
            ],
        };
        clear.missionRewardResult = clear.missionResult1 && clear.missionResult2;
        var oneTime = DrawOneTimeRewards(player, stage, times: 1, clear.onetimeRewardResults);
        player.User.PhaseClears[stage.Key] = clear.DeepCopy();
        (clear.missionResult1, clear.missionResult2) = missions;
        clear.oneTimeRewards = oneTime;
        clear.missionReward = clear.missionRewardResult && before?.missionRewardResult != true ? MedalReward(player, stage) : null;
        clear.rewardData = new StageLoot(player, stage, StagePay.Of(stage.PhaseTemplet!)).Draw(times: 1, unitUids);
        if (before is null)
        {
            AddFirstReward(player, stage.GetFirstRewardData(), clear.rewardData);
        }

        foreach (var reward in new[] { clear.rewardData, clear.missionReward, clear.oneTimeRewards }.OfType<ZVMRewardData>())
        {
            player.Grant(reward);
        }

        player.Report(ZVM_MISSION_COND.DUNGEON_CLEAR, stage.PhaseTemplet!.GetPhaseCount());
        if (missions is (true, true))
        {
            player.Report(ZVM_MISSION_COND.PHASE_CLEAR_PERFECT, subject: stage.PhaseTemplet!.Id);
        }

        ReportStage(player, stage, times: 1);
        return clear;
    }
}
