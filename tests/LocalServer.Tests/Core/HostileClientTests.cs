using System.Net;
using System.Net.Sockets;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class HostileClientTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task Account_of_a_damaged_file_is_not_given_away()
    {
        using (var server = new RunningServer(folder))
        {
            (await server.Join()).Dispose();
        }

        var file = Assert.Single(Directory.GetFiles(Path.Combine(folder, "players")));
        var whole = File.ReadAllText(file);
        File.WriteAllText(file, whole[..9]);
        using (var server = new RunningServer(folder))
        {
            using var thief = server.Connect();
            Assert.Equal(ZVM_ERROR_CODE.NEC_DB_FAIL_CREATE_MEMBER, (await thief.Login(password: "mine now")).errorCode);
            Assert.Contains(file, await server.Tell("trouble"));
        }

        File.WriteAllText(file, whole);
        using var mended = new RunningServer(folder);
        using var owner = mended.Connect();
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await owner.Login()).errorCode);
    }

    [Fact]
    public void Second_server_on_a_state_folder_does_not_start()
    {
        using var first = new ServerProgram(folder);
        Assert.StartsWith("Another server is at work", Assert.Throws<IOException>(() => new RunningServer(folder)).Message);
    }

    [Fact]
    public async Task Crowd_of_strangers_does_not_use_up_the_descriptors()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "the limit is set with a tool of Linux");
        using var server = new ServerProgram(folder);
        using var player = new TestClient(server.Port);
        await player.Join((await player.Login()).accessToken);
        server.AllowMoreDescriptors(250);
        var crowd = Enumerable.Range(0, 400).Select(_ => new TestClient(server.Port)).ToList();
        using var latecomer = new TestClient(server.Port);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await latecomer.Login("nils")).errorCode);
        await player.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        crowd.ForEach(static client => client.CloseConnection());
    }

    [Fact]
    public async Task Stranger_who_never_reads_is_cut_off()
    {
        using var server = new RunningServer();
        using var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { ReceiveBufferSize = 1024 };
        socket.Connect(IPAddress.Loopback, server.Port);
        var frames = new SendBuffer();
        for (var count = 0; count < 20; count++)
        {
            Packet.Pack(new ZVMPacket_CONTENTS_VERSION_REQ(), count)!.Value.WriteTo(frames);
        }

        await Assert.ThrowsAsync<SocketException>(async () =>
        {
            for (var round = 0; round < 50_000; round++)
            {
                await socket.SendAsync(frames.Data.AsMemory(0, frames.HeadOffset));
            }
        });
        (await server.Join()).Dispose();
    }

    [Fact]
    public async Task Small_frame_that_unfolds_into_a_big_message_ends_the_connection()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        client.Send(new ZVMPacket_LOGIN_REQ { accountID = new('a', 30_000) });
        Assert.Null(await client.Next());
    }

    [Fact]
    public async Task Heartbeat_does_not_wait_for_the_passwords_of_others()
    {
        using var server = new RunningServer();
        using var player = await server.Join();
        using var guesser = server.Connect();
        for (var guess = 0; guess < 40; guess++)
        {
            guesser.Send(new ZVMPacket_LOGIN_REQ { protocolVersion = 819, accountID = "mara" });
        }

        await guesser.Next();
        await player.Ask<ZVMPacket_HEART_BIT_ACK>(new ZVMPacket_HEART_BIT_REQ());
        Assert.True(guesser.Unread < 39, "the heartbeat came after all guesses");
    }

    [Fact]
    public async Task Whoever_sends_fast_waits_behind_the_others()
    {
        using var server = new RunningServer();
        using var player = await server.Join();
        using var hasty = await server.Join("nils");
        for (var count = 0; count < 1000; count++)
        {
            hasty.Send(new ZVMPacket_LEADERBOARD_FIERCE_LIST_REQ { isAll = true });
        }

        await hasty.Next();
        await player.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        Assert.True(hasty.Unread < 500, "the other one's reply came after all of them");
    }

    [Fact]
    public async Task A_day_of_attendance_is_paid_once_in_however_many_guilds()
    {
        using var server = new RunningServer();
        using var mara = await server.Join();
        foreach (var (guild, expected) in new[] { ("NightTram", NEC_OK), ("PierNine", NEC_FAIL_GUILD_ATTENDANCE_DUPLICATE_REQUEST) })
        {
            await server.Tell($"enrol mara {guild}");
            var joined = await mara.Hear<ZVMPacket_GUILD_ACCEPT_JOIN_NOT>();
            var attend = new ZVMPacket_GUILD_ATTENDANCE_REQ { guildUid = joined.guildUid };
            Assert.Equal(expected, (await mara.Ask<ZVMPacket_GUILD_ATTENDANCE_ACK>(attend)).errorCode);
        }
    }

    [Fact]
    public void Nobody_knows_by_noon_which_team_wins_the_race()
    {
        var days = Enumerable.Range(0, 365).Select(static day => new DateTime(2030, 1, 1, 4, 0, 0).AddDays(day)).ToList();
        Assert.InRange(days.Count(static day => Leads(day, hours: 12) == Leads(day, hours: 24)), 170, 270);

        static bool Leads(DateTime day, int hours) =>
            RaceDay.CrowdPoints(day, day.AddHours(hours), RaceTeam.TeamA) > RaceDay.CrowdPoints(day, day.AddHours(hours), RaceTeam.TeamB);
    }

    [Fact]
    public async Task A_damaged_file_of_the_world_is_named_at_the_start_and_may_be_put_aside()
    {
        long uid;
        using (var server = new RunningServer(folder))
        {
            await server.Tell("sample veteran");
            await server.Tell("enrol veteran NightTram");
            uid = await server.Do(static server => server.Feature<Guilds>().UidOf(server.Players.Find("veteran")!));
        }

        var guild = Path.Combine(folder, $"world/Guild/{uid}.json");
        File.WriteAllText(guild, File.ReadAllText(guild)[..99]);
        Assert.Contains(guild, Assert.Throws<InvalidDataException>(() => new RunningServer(folder)).Message);

        File.Move(guild, guild + ".bad");
        using var mended = new RunningServer(folder);
        using var veteran = await mended.Join("veteran", "");
        await veteran.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        Assert.Contains(veteran.Guild!.members, static member => member.commonProfile.nickname == "veteran");
        Assert.Empty(mended.Errors);
    }

    [Theory]
    [InlineData("mara", true)]
    [InlineData("ab", false)]
    [InlineData("two words", false)]
    [InlineData("<size=999>", false)]
    [InlineData("far_too_long_for_a_nickname", false)]
    [InlineData("Player100001", false)]
    [InlineData("NightOwl", false)] // Another company bears it.
    public async Task Account_id_becomes_the_nickname_only_if_it_would_pass_as_one(string accountId, bool passes)
    {
        using var server = new RunningServer();
        (await server.Join("x")).Dispose();
        (await server.Join(accountId)).Dispose();
        Assert.Equal(passes ? accountId : "Player100002", await server.With(accountId, static player => player.Nickname));
    }

    [Fact]
    public async Task Connection_joins_once()
    {
        using var server = new RunningServer();
        using var nils = await server.Join("nils");
        using var mara = await server.Join();
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST, (await mara.Join((await mara.Login("nils")).accessToken)).errorCode);
        foreach (var client in new[] { mara, nils })
        {
            Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await client.Ask<ZVMPacket_POST_LIST_ACK>(new ZVMPacket_POST_LIST_REQ())).errorCode);
        }
    }

    [Fact]
    public async Task What_no_screen_offers_is_refused()
    {
        using var server = new RunningServer();
        using var client = await server.Join();
        ISerializable[] requests =
        [
            new ZVMPacket_GAME_OPTION_CHANGE_REQ { defaultPvpAutoRespawn = (ZVM_GAME_AUTO_RESPAWN_TYPE)77 },
            new ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ { value = (PrivatePvpInvitation)77 },
            new ZVMPacket_AD_ITEM_REWARD_REQ { aditemId = 1 }, // Nobody has shown it an advertisement.
            Background(new() { unitSize = float.NaN }),
            Background(new() { unitPosY = float.PositiveInfinity }),
            Background(new() { unitType = (ZVM_UNIT_TYPE)77 }),
        ];
        foreach (var request in requests)
        {
            client.Send(request);
            var reply = (await client.Next())!;
            Assert.NotEqual(ZVM_ERROR_CODE.NEC_OK, reply.GetType().GetField("errorCode")!.GetValue(reply));
        }

        Assert.Empty(server.Errors);

        static ZVMPacket_BACKGROUND_CHANGE_REQ Background(ZVMBackgroundUnitInfo unit) =>
            new() { backgroundInfo = new() { unitInfoList = [unit] } };
    }
}
