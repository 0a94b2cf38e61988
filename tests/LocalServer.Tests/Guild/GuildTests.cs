using static ClientPacket.Guild.GuildMemberGrade;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class GuildTests
{
    const string OnApproval = "TidewatchInn";

    [Fact]
    public async Task One_joins_attends_and_donates_and_may_not_come_back_at_once()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        var guild = (await Search(mara, "night")).Single();
        var reply = await Join(mara, guild);
        Assert.Equal((NEC_OK, guild.guildUid), (reply.errorCode, reply.privateGuildData.guildUid));

        var before = (await Data(mara, guild.guildUid)).guildLevelExp;
        var attend = new ZVMPacket_GUILD_ATTENDANCE_REQ { guildUid = guild.guildUid };
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_GUILD_ATTENDANCE_ACK>(attend)).errorCode);
        Assert.Equal(NEC_FAIL_GUILD_ATTENDANCE_DUPLICATE_REQUEST, (await mara.Ask<ZVMPacket_GUILD_ATTENDANCE_ACK>(attend)).errorCode);
        Assert.Equal(before + 10, mara.Guild!.guildLevelExp);

        // Nobody donates on the first day, and nobody four times.
        var donate = new ZVMPacket_GUILD_DONATION_REQ { guildUid = guild.guildUid, donationId = 1 };
        Assert.Equal(NEC_FAIL_GUILD_DONATION_JOIN_DATE_LIMIT, (await mara.Ask<ZVMPacket_GUILD_DONATION_ACK>(donate)).errorCode);
        await Wait(server, 86_400, mara);
        await server.Tell("mara: give RT_MISC 1 100000");
        var codes = new List<ZVM_ERROR_CODE>();
        for (var left = 4; left > 0; left--)
        {
            codes.Add((await mara.Ask<ZVMPacket_GUILD_DONATION_ACK>(donate)).errorCode);
        }

        Assert.Equal([NEC_OK, NEC_OK, NEC_OK, NEC_FAIL_GUILD_DONATION_DAILY_LIMIT], codes);
        Assert.Equal(160, mara.Guild!.members.Single(static one => one.commonProfile.nickname == "mara").totalContributionPoint);

        var exit = await mara.Ask<ZVMPacket_GUILD_EXIT_ACK>(new ZVMPacket_GUILD_EXIT_REQ { guildUid = guild.guildUid });
        Assert.Equal(NEC_OK, exit.errorCode);
        Assert.Equal(NEC_FAIL_GUILD_NOT_A_MEMBER, (await mara.Ask<ZVMPacket_GUILD_DONATION_ACK>(donate)).errorCode);
        Assert.Equal(NEC_FAIL_GUILD_JOIN_DISABLE_PENALTY, (await Join(mara, guild)).errorCode);
        await Wait(server, 86_401, mara);
        Assert.Equal(NEC_OK, (await Join(mara, guild)).errorCode);
        Assert.Empty(server.Errors);
    }

    [Theory]
    [InlineData("SundayCrew", NEC_OK)]
    [InlineData("Sunday Crew", NEC_FAIL_GUILD_CREATION_INVALID_NAME)]
    [InlineData("   ", NEC_FAIL_GUILD_CREATION_INVALID_NAME)]
    [InlineData("A", NEC_FAIL_GUILD_CREATION_INVALID_NAME)]
    [InlineData("아주아주긴이름이에요", NEC_FAIL_GUILD_CREATION_INVALID_NAME)]
    [InlineData("<b>Crew", NEC_FAIL_GUILD_CREATION_INVALID_NAME)]
    [InlineData("nighttram", NEC_FAIL_GUILD_CREATION_DUPLICATED_NAME)]
    public async Task A_guild_needs_a_name_of_its_own(string name, ZVM_ERROR_CODE expected)
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        Assert.Equal(expected, (await Found(mara, name)).errorCode);
    }

    /// <summary>Mara leads, Nils is on the staff, Ole is a member. Each tries what the screens would not offer.</summary>
    [Fact]
    public async Task Everybody_does_only_what_his_grade_allows()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        using var nils = await Join(server, "nils");
        using var ole = await Join(server, "ole");
        var guild = (await Found(mara, "SundayCrew")).guildData;
        await server.Tell("enrol nils SundayCrew");
        await server.Tell("enrol ole SundayCrew");
        await nils.Hear<ZVMPacket_GUILD_ACCEPT_JOIN_NOT>();
        await ole.Hear<ZVMPacket_GUILD_ACCEPT_JOIN_NOT>();
        var (maraUid, nilsUid, oleUid) = (await Uid(server, "mara"), await Uid(server, "nils"), await Uid(server, "ole"));

        Assert.Equal(NEC_FAIL_GUILD_NOT_MASTER, await SetGrade(nils, oleUid, Staff));
        Assert.Equal(NEC_OK, await SetGrade(mara, nilsUid, Staff));
        await nils.Hear<ZVMPacket_GUILD_MEMBER_GRADE_UPDATED_NOT>();
        Assert.Equal(NEC_FAIL_GUILD_SET_GRADE_INVALID_TARGET, await SetGrade(mara, maraUid, Member));
        Assert.Equal(NEC_FAIL_GUILD_BAN_INVALID_TARGET, await Expel(nils, maraUid));
        Assert.Equal(NEC_FAIL_GUILD_NOT_ENOUGH_GRADE, await Expel(ole, nilsUid));
        Assert.Equal(
            NEC_FAIL_GUILD_INVALID_GRADE,
            (await mara.Ask<ZVMPacket_GUILD_EXIT_ACK>(new ZVMPacket_GUILD_EXIT_REQ { guildUid = guild.guildUid })).errorCode
        );

        Assert.Equal(NEC_OK, await Expel(nils, oleUid));
        await ole.Hear<ZVMPacket_GUILD_BAN_NOT>();
        Assert.Equal(0, (await server.With("ole", static player => player.Record.Lobby.privateGuildData!.guildUid)));

        // While it is closing, whoever would rather go on takes over.
        var close = new ZVMPacket_GUILD_CLOSE_REQ { guildUid = guild.guildUid };
        var takeOver = new ZVMPacket_GUILD_MASTER_MIGRATION_REQ { guildUid = guild.guildUid };
        Assert.Equal(
            NEC_FAIL_GUILD_MASTER_MIGRATION_INVALID_GUILD_STATE,
            (await nils.Ask<ZVMPacket_GUILD_MASTER_MIGRATION_ACK>(takeOver)).errorCode
        );
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_GUILD_CLOSE_ACK>(close)).errorCode);
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_GUILD_MASTER_MIGRATION_ACK>(takeOver)).errorCode);
        Assert.Equal(NEC_FAIL_GUILD_NOT_MASTER, (await mara.Ask<ZVMPacket_GUILD_CLOSE_ACK>(close)).errorCode);
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_GUILD_CLOSE_ACK>(close)).errorCode);
        await Wait(server, 86_401, mara, nils);
        await nils.Hear<ZVMPacket_GUILD_DELETED_NOT>();
        await mara.Hear<ZVMPacket_GUILD_DELETED_NOT>();
        Assert.Empty(await Search(mara, "SundayCrew"));
        Assert.Empty(server.Errors);

        Task<ZVM_ERROR_CODE> SetGrade(TestClient client, long uid, GuildMemberGrade grade) =>
            Code<ZVMPacket_GUILD_SET_MEMBER_GRADE_ACK>(
                client,
                new ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ
                {
                    guildUid = guild.guildUid,
                    targetUserUid = uid,
                    grade = grade,
                },
                static reply => reply.errorCode
            );

        Task<ZVM_ERROR_CODE> Expel(TestClient client, long uid) =>
            Code<ZVMPacket_GUILD_BAN_ACK>(
                client,
                new ZVMPacket_GUILD_BAN_REQ { guildUid = guild.guildUid, targetUserUid = uid },
                static reply => reply.errorCode
            );
    }

    [Fact]
    public async Task Two_guilds_may_close_at_the_same_moment()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        using var nils = await Join(server, "nils");
        var guilds = new[] { (mara, await Found(mara, "SundayCrew")), (nils, await Found(nils, "MondayCrew")) };
        await server.Tell("step 0.01");
        foreach (var (master, founded) in guilds)
        {
            var close = new ZVMPacket_GUILD_CLOSE_REQ { guildUid = founded.guildData.guildUid };
            Assert.Equal(NEC_OK, (await master.Ask<ZVMPacket_GUILD_CLOSE_ACK>(close)).errorCode);
        }

        await server.Tell("step 86401");
        Assert.Empty(server.Errors);
        await mara.Hear<ZVMPacket_GUILD_DELETED_NOT>();
        await nils.Hear<ZVMPacket_GUILD_DELETED_NOT>();
    }

    [Fact]
    public async Task A_master_who_stays_away_loses_the_guild_to_another_player()
    {
        using var server = new RunningServer();
        using var nils = await Join(server, "nils");
        using (var mara = await Join(server, "mara"))
        {
            await Found(mara, "SundayCrew");
            await server.Tell("enrol nils SundayCrew");
        }

        await server.UntilGone("mara");
        await server.Tell($"clock {15 * 86_400}");
        using var again = await server.Join("nils");
        await again.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        Assert.Equal("nils", again.Guild!.members.Single(static one => one.grade == Master).commonProfile.nickname);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Made_up_masters_and_guests_answer_and_the_guild_lives_on_while_nobody_looks()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        Assert.True((await Join(mara, (await Search(mara, OnApproval)).Single())).needApproval);
        await Wait(server, 90_000, mara);
        await mara.Hear<ZVMPacket_GUILD_ACCEPT_JOIN_NOT>();
        await mara.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        var (members, exp) = (mara.Guild!.members.Count, await Exp(server, mara.Guild.guildUid));

        mara.CloseConnection();
        await server.Tell($"clock {90 * 24 * 3600}");
        using var again = await server.Join("mara");
        var guild = (await Data(again, mara.Guild.guildUid));
        Assert.Equal(members, guild.members.Count);
        Assert.InRange(await Exp(server, mara.Guild.guildUid) - exp, members * 90 * 10, members * 90 * 500);
        Assert.InRange(guild.GetYesterdayAttendance(ServiceTime.Now)!.count, members / 3, members - 1);

        // A guild of one's own is heard of.
        await again.Ask<ZVMPacket_GUILD_EXIT_ACK>(new ZVMPacket_GUILD_EXIT_REQ { guildUid = guild.guildUid });
        var own = (await Found(again, "SundayCrew")).guildData.guildUid;
        var guest = await server.Do(server =>
            server.People.Companies.First(one => one.Level > 20 && server.People.Guild(one).guildUid == 0).Uid
        );
        var invite = new ZVMPacket_GUILD_INVITE_REQ { guildUid = own, userUid = guest };
        Assert.Equal(NEC_OK, (await again.Ask<ZVMPacket_GUILD_INVITE_ACK>(invite)).errorCode);
        Assert.Equal(NEC_FAIL_GUILD_ALREADY_INVITED, (await again.Ask<ZVMPacket_GUILD_INVITE_ACK>(invite)).errorCode);
        await Wait(server, 3 * 86_400, again);
        guild = await Data(again, own);
        Assert.InRange(guild.members.Count, 4, 8);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Whoever_is_turned_away_hears_of_it()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        using var nils = await Join(server, "nils");
        var create = new ZVMPacket_GUILD_CREATE_REQ
        {
            guildName = "SundayCrew",
            guildJoinType = GuildJoinType.NeedApproval,
            badgeId = 1_001_001_001,
        };
        var guild = (await mara.Ask<ZVMPacket_GUILD_CREATE_ACK>(create)).guildData.guildUid;
        await Join(nils, (await Search(nils, "SundayCrew")).Single());
        var refusal = new ZVMPacket_GUILD_ACCEPT_JOIN_REQ { guildUid = guild, joinUserUid = await Uid(server, "nils") };
        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_GUILD_ACCEPT_JOIN_ACK>(refusal)).errorCode);

        Assert.True((await nils.Hear<ZVMPacket_GUILD_CANCEL_REQUEST_NOT>()).isRequest);
        var decision = await nils.Hear<ZVMPacket_GUILD_ACCEPT_JOIN_NOT>();
        Assert.Equal((false, "SundayCrew", 0), (decision.isAllow, decision.guildName, decision.privateGuildData.guildUid));

        // So does whoever stops waiting, because another guild has taken him in.
        await Join(nils, (await Search(nils, "SundayCrew")).Single());
        var open = (await Search(nils, "night")).Single();
        nils.Send(new ZVMPacket_GUILD_JOIN_REQ { guildUid = open.guildUid, guildJoinType = open.guildJoinType });
        Assert.Equal(guild, (await nils.Hear<ZVMPacket_GUILD_CANCEL_REQUEST_NOT>()).guildUid);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task A_new_name_is_told_to_the_others()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        using var nils = await Join(server, "nils");
        await server.Tell("enrol mara NightTram");
        await server.Tell("enrol nils NightTram");
        mara.HearsGuildMates = true;
        var change = new ZVMPacket_CHANGE_NICKNAME_REQ { nickname = "Nilsson" };
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_CHANGE_NICKNAME_ACK>(change)).errorCode);
        Assert.Equal("Nilsson", (await mara.Hear<ZVMPacket_GUILD_USER_PROFILE_UPDATED_NOT>()).commonProfile.nickname);
    }

    [Fact]
    public async Task A_new_level_brings_every_member_its_points()
    {
        using var server = new RunningServer();
        using var mara = await Join(server, "mara");
        using var nils = await Join(server, "nils");
        var guild = (await Found(mara, "SundayCrew")).guildData.guildUid;
        await server.Tell("enrol nils SundayCrew");
        await server.Do(server => server.State<Guild>(guild).Exp = GuildExpTemplet.Find(1)!.GuildExpCumulated - 1);
        await mara.Ask<ZVMPacket_GUILD_ATTENDANCE_ACK>(new ZVMPacket_GUILD_ATTENDANCE_REQ { guildUid = guild });
        var gift = await server.With("nils", static player => player.Record.Posts[^1].items.Single());
        Assert.Equal((GuildTemplet.WelfarePointMiscId, GuildExpTemplet.Find(2)!.WelfarePoint), (gift.ID, gift.Count));
        // Nils is in the hall, and sees at once what Mara has brought.
        await nils.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        Assert.Equal((2, 1), (nils.Guild!.guildLevel, nils.Guild.GetTodayAttendance(ServiceTime.Now)?.count));
        var chat = await nils.Ask<ZVMPacket_GUILD_CHAT_LIST_ACK>(new ZVMPacket_GUILD_CHAT_LIST_REQ { guildUid = guild });
        Assert.Equal(2, chat.messages.Single(static line => line.messageType == ChatMessageType.SystemLevelUp).typeParam);
        Assert.Empty(server.Errors);
    }

    /// <summary>Of the whole time, not only within the level.</summary>
    static Task<long> Exp(RunningServer server, long guild) => server.Do(server => server.State<Guild>(guild).Exp);

    static async Task<TestClient> Join(RunningServer server, string account)
    {
        var client = await server.Join(account);
        client.HearsStrangers = false;
        return await server.With(
            account,
            player =>
            {
                player.User.m_UserLevel = 60;
                player.Grant(ZVM_REWARD_TYPE.RT_MISC, 1, 500_000);
                return client;
            }
        );
    }

    /// <summary>The clients hear of the new time.</summary>
    static async Task Wait(RunningServer server, int seconds, params TestClient[] clients)
    {
        await server.Tell($"clock {seconds}");
        foreach (var client in clients)
        {
            Assert.IsType<ZVMPacket_SERVER_TIME_ACK>(await client.Next());
        }
    }

    static Task<long> Uid(RunningServer server, string account) => server.With(account, static player => player.Uid);

    static async Task<List<GuildListData>> Search(TestClient client, string word) =>
        (await client.Ask<ZVMPacket_GUILD_SEARCH_ACK>(new ZVMPacket_GUILD_SEARCH_REQ { keyword = word })).list;

    static async Task<ZVMGuildData> Data(TestClient client, long uid) =>
        (await client.Ask<ZVMPacket_GUILD_DATA_ACK>(new ZVMPacket_GUILD_DATA_REQ { guildUid = uid })).guildData;

    static Task<ZVMPacket_GUILD_JOIN_ACK> Join(TestClient client, GuildListData guild) =>
        client.Ask<ZVMPacket_GUILD_JOIN_ACK>(
            new ZVMPacket_GUILD_JOIN_REQ { guildUid = guild.guildUid, guildJoinType = guild.guildJoinType }
        );

    static Task<ZVMPacket_GUILD_CREATE_ACK> Found(TestClient client, string name) =>
        client.Ask<ZVMPacket_GUILD_CREATE_ACK>(new ZVMPacket_GUILD_CREATE_REQ { guildName = name, badgeId = 1_001_001_001 });

    static async Task<ZVM_ERROR_CODE> Code<T>(TestClient client, ISerializable request, Func<T, ZVM_ERROR_CODE> code)
        where T : ISerializable => code(await client.Ask<T>(request));
}
