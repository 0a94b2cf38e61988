/*
 * Checks that the team exists and is enabled, that it has no record yet and that enough of its
 * listed units are collected, then writes the record and grants the reward. The record is what
 * refuses a second claim, so it has to be written whenever the reward is given.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The collection's reward for each team, once, when the player has ever met enough of its members.</summary>
sealed class TeamRewards : Feature
{
    public TeamRewards(GameServer server)
        : base(server) => Change<ZVMPacket_TEAM_COLLECTION_REWARD_REQ>(Claim);

    static ZVMPacket_TEAM_COLLECTION_REWARD_ACK Claim(Player player, ZVMPacket_TEAM_COLLECTION_REWARD_REQ request)
    {
        var army = player.User.m_ArmyData;
        RefusedException.Unless(
            ZVMCollectionTeamUpGroupTemplet.EnableByTag && ZVMCollectionTeamUpGroupTemplet.Find(request.teamID) is not null,
            NEC_FAIL_TEAM_COLLECTION_REWARD_INVALID_TEAM_ID
        );
        var team = ZVMCollectionTeamUpGroupTemplet.Find(request.teamID)!;
        RefusedException.Unless(army.GetTeamCollectionData(team.TeamID) is null, NEC_FAIL_TEAM_COLLECTION_REWARD_ALREADY_GIVEN);
        // Reaching the criterion is enough: if it is 3, three collected units pass and two do not.
        RefusedException.Unless(
            army.GetUnitCollectCount(team.ListedUnits) >= team.RewardCriteria,
            NEC_FAIL_TEAM_COLLECTION_REWARDE_NOT_ENOUGH_COUNT
        );
        var taken = new ZVMTeamCollectionData(team.TeamID, reward: true);
        army.AddTeamCollectionData(taken);
        return new() { teamCollectionData = taken, rewardData = player.Grant(team.RewardType, team.RewardID, team.RewardValue) };
    }
}
