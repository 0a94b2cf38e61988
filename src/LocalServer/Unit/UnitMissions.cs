/*
 * Keeps two lists in the player's lobby record: steps that wait for their reward and steps that
 * were claimed. NoteReached measures the army and adds new steps to the waiting ones; Look does
 * the same and tells the client when there are any. A claim goes through Take, which moves steps
 * from one list to the other, and then through Reward, which grants what they promise.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Rewards for how far the best copy of each unit has come. A step that was reached stays so when that copy leaves.</summary>
sealed class UnitMissions : Feature
{
    public UnitMissions(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_UNIT_MISSION_REWARD_REQ>(Claim);
        Change<ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ>(ClaimAll);
    }

    /// <summary>
    /// Notes new steps before the lists are copied, so the reply already holds them and no separate
    /// notice is needed.
    /// </summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        NoteReached(player);
        (reply.completedUnitMissions, reply.rewardEnableUnitMissions) = ([.. Claimed(player)], [.. Waiting(player)]);
    }

    public override void OnDeed(Player player, Deed deed)
    {
        // Units gain loyalty in battles too.
        if (deed.Kind is ZVM_MISSION_COND.NEGOTIATION_TRY or ZVM_MISSION_COND.UNIT_GROWTH_PERMANENT or ZVM_MISSION_COND.DUNGEON_CLEAR)
        {
            Look(player);
        }
    }

    /// <summary>
    /// Unit experience can complete steps without any deed, so it is looked for here.
    /// </summary>
    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        if (reward.unitExpDataList.Count > 0)
        {
            Look(player);
        }
    }

    /// <summary>To be called after growth that is no deed for missions to count.</summary>
    public static void Look(Player player)
    {
        if (NoteReached(player))
        {
            player.Send(new ZVMPacket_UNIT_MISSION_UPDATED_NOT { rewardEnableMissions = [.. Waiting(player)] });
        }
    }

    /// <summary>Some rewards have been taken, others wait.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample != SamplePlayer.Rookie && NoteReached(player))
        {
            Take(player, static step => step.unitId % 2 == 0);
        }
    }

    static List<ZVMUnitMissionData> Claimed(Player player) => player.Record.Lobby.completedUnitMissions;

    static List<ZVMUnitMissionData> Waiting(Player player) => player.Record.Lobby.rewardEnableUnitMissions;

    /// <returns>Whether a step is new.</returns>
    static bool NoteReached(Player player)
    {
        // While the tag is off nothing new is noted, but steps that already wait can still be
        // claimed.
        if (!ZVMUnitMissionTemplet.EnableByTag)
        {
            return false;
        }

        var army = player.User.m_ArmyData;
        // Claimed steps count as known as well; otherwise a step would come back to the waiting
        // list after its reward was taken.
        var known = Claimed(player).Concat(Waiting(player)).Select(static step => (step.unitId, step.stepId)).ToHashSet();
        // Each unit id is measured once, however many copies there are. With progress 60 and steps
        // at 20, 50 and 100, the first two are reached; if the one at 20 is known, only the one at
        // 50 is added.
        List<ZVMUnitMissionData> reached =
        [
            .. from unitId in army.m_dicMyUnit.Values.Select(static unit => unit.m_UnitID).Distinct()
            from mission in ZVMUnitTempletBase.Find(unitId)?.UnitMissionTemplets ?? []
            let progress = mission.Measure(army, unitId)
            from step in mission.Steps
            where progress >= step.MissionValue && !known.Contains((unitId, step.StepId))
            select new ZVMUnitMissionData
            {
                unitId = unitId,
                missionId = mission.MissionId,
                stepId = step.StepId,
            },
        ];
        Waiting(player).AddRange(reached);
        return reached.Count > 0;
    }

    static ZVMPacket_UNIT_MISSION_REWARD_ACK Claim(Player player, ZVMPacket_UNIT_MISSION_REWARD_REQ request)
    {
        // Take refuses an empty result, so there is a first step to answer with.
        var steps = Take(player, step => (step.unitId, step.missionId, step.stepId) == (request.unitId, request.missionId, request.stepId));
        return new() { missionData = steps[0], rewardData = Reward(player, steps) };
    }

    static ZVMPacket_UNIT_MISSION_REWARD_ALL_ACK ClaimAll(Player player, ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ request)
    {
        var steps = Take(player, step => step.unitId == request.unitId);
        return new() { missionData = steps, rewardData = Reward(player, steps) };
    }

    /// <summary>
    /// Moves the matching steps from waiting to claimed and returns them, or refuses when there are
    /// none. It grants nothing: the caller does that through Reward.
    /// </summary>
    static List<ZVMUnitMissionData> Take(Player player, Predicate<ZVMUnitMissionData> isMeant)
    {
        // Catches steps reached since the last look, so they can be claimed at once.
        NoteReached(player);
        // Copied out before RemoveAll, which would leave nothing to find.
        var steps = Waiting(player).FindAll(isMeant);
        RefusedException.Unless(steps.Count > 0, NEC_FAIL_UNIT_MISSION_NOT_ENOUGH_VALUE);
        Waiting(player).RemoveAll(isMeant);
        Claimed(player).AddRange(steps);
        return steps;
    }

    /// <summary>
    /// A step without a templet or reward adds nothing to the grant, yet it stays claimed.
    /// </summary>
    static ZVMRewardData Reward(Player player, List<ZVMUnitMissionData> steps) =>
        player.Grant(steps.Select(static step => ZVMUnitMissionStepTemplet.Find(step.stepId)?.RewardInfo).OfType<ZVMRewardInfo>());
}
