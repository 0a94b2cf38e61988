using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class CollectionRewardTests : IDisposable
{
    const int Workshop = 5;
    const int Maren = 1001;

    readonly RunningServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_teams_reward_is_paid_once_to_whoever_has_ever_met_enough_of_it()
    {
        using var client = await server.Join();
        Assert.Equal(NEC_FAIL_TEAM_COLLECTION_REWARD_INVALID_TEAM_ID, (await Claim(999)).errorCode);
        Assert.Equal(NEC_FAIL_TEAM_COLLECTION_REWARDE_NOT_ENOUGH_COUNT, (await Claim(Workshop)).errorCode);

        // Nobody of them is still there.
        var team = await server.With(
            "mara",
            static player =>
            {
                var team = ZVMCollectionTeamUpGroupTemplet.Find(Workshop)!;
                return (team.RewardValue, Met: team.ListedUnits.Take(team.RewardCriteria).Count(player.User.m_ArmyData.TryCollectUnit));
            }
        );
        Assert.NotEqual(0, team.Met);

        var reply = await Claim(Workshop);
        Assert.Equal((NEC_OK, true), (reply.errorCode, reply.teamCollectionData?.m_bReward));
        Assert.Equal(team.RewardValue, Assert.Single(reply.rewardData!.miscItemDataList).TotalCount);
        Assert.Equal(NEC_FAIL_TEAM_COLLECTION_REWARD_ALREADY_GIVEN, (await Claim(Workshop)).errorCode);

        Task<ZVMPacket_TEAM_COLLECTION_REWARD_ACK> Claim(int teamID) =>
            client.Ask<ZVMPacket_TEAM_COLLECTION_REWARD_ACK>(new ZVMPacket_TEAM_COLLECTION_REWARD_REQ { teamID = teamID });
    }

    [Fact]
    public async Task A_player_has_seven_votes_for_the_tags_of_a_unit()
    {
        using var client = await server.Join();
        Assert.Equal(NEC_FAIL_UNIT_REVIEW_TAG_INVALID_TAG_TYPE, await Vote(99));
        for (short tag = 1; tag <= 7; tag++)
        {
            Assert.Equal(NEC_OK, await Vote(tag));
        }

        Assert.Equal(NEC_FAIL_UNIT_REVIEW_TAG_EXCEEDED_MAX_VOTE_COUNT, await Vote(8));

        async Task<ZVM_ERROR_CODE> Vote(short tag) =>
            (
                await client.Ask<ZVMPacket_UNIT_REVIEW_TAG_VOTE_ACK>(
                    new ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ { unitID = Maren, tagType = tag }
                )
            ).errorCode;
    }
}
