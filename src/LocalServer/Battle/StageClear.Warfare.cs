using ClientPacket.Warfare;
using static Veltrane.Model.WARFARE_GAME_MISSION_TYPE;

namespace Veltrane.LocalServer;

public static partial class StageClear
{
    /// <summary>Enters a won map into the player's record.</summary>
    public static ZVMWarfareClearData Apply(Player player, ZVMStageTemplet stage, WarfareGameData run)
    {
        var (user, rules, times) = (player.User, stage.WarfareTemplet!, Math.Max(run.rewardMultiply, 1));
        var before = user.GetWarfareClearData(rules.m_WarfareID);
        var clear = new ZVMWarfareClearData
        {
            m_WarfareID = rules.m_WarfareID,
            m_mission_result_1 = IsMet(run, rules.m_WFMissionType_1, rules.m_WFMissionValue_1),
            m_mission_result_2 = IsMet(run, rules.m_WFMissionType_2, rules.m_WFMissionValue_2),
            m_enemiesKillCount = run.enemiesKillCount,
            m_RewardDataList = new StageLoot(player, stage, StagePay.Of(rules)).Draw(times, unitUids: []),
            m_ContainerRewards = run.containerCount > 0 ? Grants.Make(player, Finds(rules, run.containerCount * times)) : null,
            m_OnetimeRewardResults =
            [
                .. stage.OnetimeRewards.Select((_, index) => user.CheckWarfareOneTimeReward(rules.m_WarfareID, index)),
            ],
        };
        clear.m_OnetimeRewards = DrawOneTimeRewards(player, stage, times, clear.m_OnetimeRewardResults);
        clear.m_MissionRewardResult =
            (clear.m_mission_result_1 || before?.m_mission_result_1 == true)
            && (clear.m_mission_result_2 || before?.m_mission_result_2 == true);
        if (clear.m_MissionRewardResult && before is not { m_mission_result_1: true, m_mission_result_2: true })
        {
            clear.m_MissionReward = MedalReward(player, stage);
        }

        if (before is null)
        {
            AddFirstReward(player, stage.GetFirstRewardData(), clear.m_RewardDataList);
        }

        clear.m_StagePlayData = StageEntry.CountPlay(user, stage, times).DeepCopy();
        user.SetWarfareClearDataOnlyTrue(clear.DeepCopy());
        ZVMRewardData?[] rewards = [clear.m_RewardDataList, clear.m_ContainerRewards, clear.m_OnetimeRewards, clear.m_MissionReward];
        foreach (var reward in rewards.OfType<ZVMRewardData>())
        {
            player.Grant(reward);
        }

        player.Report(ZVM_MISSION_COND.WARFARE_CLEAR, times, rules.m_WarfareID);
        if (clear is { m_mission_result_1: true, m_mission_result_2: true })
        {
            player.Report(ZVM_MISSION_COND.WARFARE_CLEAR_PERFECT, times, rules.m_WarfareID);
        }

        ReportStage(player, stage, times);
        return clear;
    }

    /// <summary>A battle of a run is won. Whatever the dungeon's table promises comes each time; medals belong to the run.</summary>
    /// <param name="stage">None for a battle of a mode that has no stages.</param>
    public static ZVMDungeonClearData PayBattle(Player player, ZVMStageTemplet? stage, ZVMGameData game)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(game.m_DungeonID)!;
        var units = game.m_ZVMGameTeamDataA.m_listUnitData.Select(static unit => unit.m_UnitUID);
        var clear = new ZVMDungeonClearData
        {
            dungeonId = game.m_DungeonID,
            rewardData = new StageLoot(player, stage, StagePay.Of(dungeon)) { IsPartOfStage = true }.Draw(times: 1, units),
        };
        player.User.SetDungeonClearDataOnlyTrue(clear.DeepCopy());
        player.Grant(clear.rewardData);
        return clear;
    }

    static IEnumerable<ZVMRewardInfo> Finds(ZVMWarfareTemplet rules, int containers) =>
        Enumerable
            .Range(0, containers)
            .Select(_ => rules.ContainerRewardTemplet?.Decide())
            .OfType<ZVMRewardTemplet>()
            .Select(static row => row.ToRewardInfo());

    /// <summary>Goes by the run's counters: a squad that was lost and brought back still counts as lost.</summary>
    static bool IsMet(WarfareGameData run, WARFARE_GAME_MISSION_TYPE mission, int value) =>
        mission switch
        {
            WFMT_NONE => true,
            WFMT_PHASE => run.turnCount <= value,
            WFMT_KILL => run.enemiesKillCount >= value,
            WFMT_FIRST_ATTACK => run.firstAttackCount >= value,
            WFMT_ASSIST => run.assistCount >= value,
            WFMT_CONTAINER => run.containerCount >= value,
            WFMT_NO_SHIPWRECK => run.alliesKillCount == 0,
            _ => ZVCWarfareManager.GetCurrentMissionValue(run, mission) > 0,
        };
}
