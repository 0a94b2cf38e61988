using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class MentoringTests
{
    [Fact]
    public async Task A_mentee_who_has_done_the_seasons_missions_rewards_his_mentor()
    {
        using var server = new RunningServer();
        using var mara = await server.Join("mara");
        using var nils = await server.Join("nils");
        var (maraUid, nilsUid) = (await Uid(server, "mara"), await Uid(server, "nils"));
        var invitation = new ZVMPacket_MENTORING_ADD_REQ { identity = MentoringIdentity.Mentee, userUid = nilsUid };
        Assert.Equal(NEC_FAIL_MENTORING_MENTOR_ONLY_POSSIBLE, (await mara.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);
        await server.With("mara", static player => player.User.m_UserLevel = ZVMMentoringConst.MentorAddLimitLevel + 1);
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);
        Assert.Equal(NEC_FAIL_MENTORING_MENTOR_ALREADY_INVITE_MENTEE, (await mara.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);

        // Without a mentor the missions count, but pay nothing.
        var season = await server.Do(static _ => ZVMMentoringTemplet.Values.First());
        var missions = await server.Do(_ => ZVMMissionManager.GetMissionTemplet(season.AllClearMissionId)!.m_MissionCond.value1);
        await server.With("nils", player => Finish(player, missions));
        Assert.Equal(NEC_FAIL_MENTORING_MENTOR_NOT_EXISTS, await Claim(nils, season, missions[0]));

        var invited = await nils.Ask<ZVMPacket_MENTORING_RECEIVE_LIST_ACK>(
            new ZVMPacket_MENTORING_RECEIVE_LIST_REQ { identity = MentoringIdentity.Mentee }
        );
        Assert.Equal([maraUid], invited.invitedList.Select(static one => one.commonProfile.userUid));
        Assert.DoesNotContain(invited.recommendList, one => one.commonProfile.userUid == maraUid);
        var found = await nils.Ask<ZVMPacket_MENTORING_SEARCH_LIST_ACK>(
            new ZVMPacket_MENTORING_SEARCH_LIST_REQ { identity = MentoringIdentity.Mentee, keyword = "mara" }
        );
        Assert.Contains(found.searchList, one => one.commonProfile.userUid == maraUid);
        var accept = new ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ { mentorUid = maraUid };
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_MENTORING_ACCEPT_MENTOR_ACK>(accept)).errorCode);
        Assert.Equal(NEC_FAIL_MENTORING_INVALID_CANDIDATE, (await nils.Ask<ZVMPacket_MENTORING_ACCEPT_MENTOR_ACK>(accept)).errorCode);

        var reward = new ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ { inviteSuccessRequireCnt = 1 };
        Assert.Equal(
            NEC_FAIL_MENTORING_INSUFFICIENT_MISSION_COMPLETE_COUNT,
            (await mara.Ask<ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK>(reward)).errorCode
        );
        foreach (var mission in missions.Append(season.AllClearMissionId))
        {
            Assert.Equal(NEC_OK, await Claim(nils, season, mission));
        }

        var mentees = await mara.Ask<ZVMPacket_MENTORING_MATCH_LIST_ACK>(new ZVMPacket_MENTORING_MATCH_LIST_REQ());
        Assert.True(mara.HasMentorReward);
        Assert.Equal(
            [(MentoringState.Graduated, missions.Count + 1L)],
            mentees.matchList.Select(static one => (one.state, one.missionCount))
        );
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK>(reward)).errorCode);
        Assert.Equal(
            NEC_FAIL_MENTORING_ALREADY_RECEIVED_MENTOR_REWARD,
            (await mara.Ask<ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK>(reward)).errorCode
        );
        // Somebody who was here today is not let go.
        Assert.Equal(
            NEC_FAIL_MENTORING_MENTEE_CATNOT_DELETE,
            (
                await mara.Ask<ZVMPacket_MENTORING_DELETE_MENTEE_ACK>(new ZVMPacket_MENTORING_DELETE_MENTEE_REQ { menteeUid = nilsUid })
            ).errorCode
        );

        // Whoever has learnt all there is may teach, though he has a mentor.
        await server.With("nils", static player => player.User.m_UserLevel++);
        var graduate = await nils.Ask<ZVMPacket_MENTORING_DATA_ACK>(new ZVMPacket_MENTORING_DATA_REQ());
        Assert.Equal((null, true), (graduate.mentorData, graduate.isGraduated));
        var pupils = await nils.Ask<ZVMPacket_MENTORING_RECEIVE_LIST_ACK>(
            new ZVMPacket_MENTORING_RECEIVE_LIST_REQ { identity = MentoringIdentity.Mentor }
        );
        invitation.userUid = pupils.recommendList[0].commonProfile.userUid;
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);
        Assert.Empty(server.Errors);
    }

    /// <summary>Companies that are asked answer, learn for some days, and their mentor hears when they are done, also after a restart.</summary>
    [Fact]
    public async Task Companies_learn_while_nobody_looks()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        try
        {
            using (var server = new RunningServer(folder))
            {
                using var mara = await server.Join("mara");
                await server.With("mara", static player => player.User.m_UserLevel = 60);
                var people = await mara.Ask<ZVMPacket_MENTORING_RECEIVE_LIST_ACK>(
                    new ZVMPacket_MENTORING_RECEIVE_LIST_REQ { identity = MentoringIdentity.Mentor }
                );
                foreach (var uid in people.recommendList.Select(static one => one.commonProfile.userUid))
                {
                    var invitation = new ZVMPacket_MENTORING_ADD_REQ { identity = MentoringIdentity.Mentee, userUid = uid };
                    Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);
                }
            }

            using (var server = new RunningServer(folder))
            {
                await server.Tell("clock 90000");
                using (var mara = await server.Join("mara"))
                {
                    Assert.InRange((await Mentees(mara)).Count, 6, 10);
                }

                await server.Tell("clock 430000");
                using (var mara = await server.Join("mara"))
                {
                    Assert.All(
                        await Mentees(mara),
                        static mentee => Assert.Equal(MentoringState.Graduated, mentee.state),
                        throwIfEmpty: true
                    );
                    Assert.True(mara.HasMentorReward);
                }

                Assert.Empty(server.Errors);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>An answer that nobody can give any more would otherwise be tried again and again, and hold up all others.</summary>
    [Fact]
    public async Task Company_that_two_mentors_want_goes_to_one_of_them()
    {
        using var server = new RunningServer();
        using var mara = await server.Join("mara");
        using var nils = await server.Join("nils");
        await server.With("mara", static player => player.User.m_UserLevel = 60);
        await server.With("nils", static player => player.User.m_UserLevel = 60);
        var people = await mara.Ask<ZVMPacket_MENTORING_RECEIVE_LIST_ACK>(
            new ZVMPacket_MENTORING_RECEIVE_LIST_REQ { identity = MentoringIdentity.Mentor }
        );
        foreach (var uid in people.recommendList.Select(static one => one.commonProfile.userUid).Except([await Uid(server, "nils")]))
        {
            var invitation = new ZVMPacket_MENTORING_ADD_REQ { identity = MentoringIdentity.Mentee, userUid = uid };
            Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);
            Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_MENTORING_ADD_ACK>(invitation)).errorCode);
        }

        await server.Tell("clock 90000");
        await mara.Hear<ZVMPacket_SERVER_TIME_ACK>();
        await nils.Hear<ZVMPacket_SERVER_TIME_ACK>();
        var (marasOwn, nilsOwn) = (await Mentees(mara), await Mentees(nils));
        Assert.InRange(marasOwn.Count + nilsOwn.Count, 6, people.recommendList.Count);
        Assert.Empty(server.Errors);
    }

    static int Finish(Player player, List<int> missions)
    {
        foreach (var mission in missions.Select(ZVMMissionManager.GetMissionTemplet))
        {
            player.User.m_MissionData.AddOrUpdateMission(ZVMMissionData.Begin(mission!, mission!.m_Times));
        }

        return player.User.m_UserLevel = ZVMMentoringConst.MentorAddLimitLevel;
    }

    static async Task<ZVM_ERROR_CODE> Claim(TestClient client, ZVMMentoringTemplet season, int mission) =>
        (
            await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(
                new ZVMPacket_MISSION_COMPLETE_REQ
                {
                    tabId = season.MissionTabId,
                    groupId = mission,
                    missionID = mission,
                }
            )
        ).errorCode;

    static async Task<List<MenteeInfo>> Mentees(TestClient client) =>
        (await client.Ask<ZVMPacket_MENTORING_MATCH_LIST_ACK>(new ZVMPacket_MENTORING_MATCH_LIST_REQ())).matchList;

    static Task<long> Uid(RunningServer server, string account) => server.With(account, static player => player.Uid);
}
