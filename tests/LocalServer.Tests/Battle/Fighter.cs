using Veltrane.Tests;

namespace Veltrane.LocalServer.Tests;

/// <summary>A client that keeps its own record as the game does, and moves the server's battles by hand.</summary>
sealed class Fighter(RunningServer server, TestClient client, ZVMPacket_JOIN_LOBBY_ACK join) : IDisposable
{
    public const int FirstDungeon = 1101;

    static readonly TimeSpan longestTest = TimeSpan.FromMinutes(5);

    static readonly Lazy<ScriptTexts> scripts = new(static () => OwnTables.Read(RunningServer.Content));

    public ZVMUserData User { get; } = ZVMUserData.FromJoin(join);

    public ZVMGameData? Game { get; private set; } = join.gameData;

    /// <summary>All that came unasked.</summary>
    public List<ISerializable> Told { get; } = [];

    public IEnumerable<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT> Packs => Told.OfType<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT>();

    /// <summary>On Sundays the arena closes for six hours to count the week: then it is Monday here.</summary>
    public static async Task<RunningServer> StartOpenArena()
    {
        var server = await StartServer();
        if (await server.Do(static _ => ServiceTime.UtcNow.DayOfWeek == DayOfWeek.Sunday))
        {
            await server.Tell($"clock {24 * 3600}");
        }

        return server;
    }

    /// <summary>The game's day does not turn while they play: it renews what the records count.</summary>
    public static async Task<RunningServer> StartServer(string? folder = null, DateTime? now = null)
    {
        var server = new RunningServer(folder, scripts.Value, now);
        if (await server.Do(static _ => DailyReset.CalcLastReset(ServiceTime.Now + longestTest) > ServiceTime.Now))
        {
            await server.Tell($"clock {longestTest.TotalSeconds}");
        }

        await server.Tell("speed 0");
        await server.Tell("seed 7");
        return server;
    }

    public static async Task<Fighter> Join(RunningServer server, string accountId = "mara", string password = "secret")
    {
        var client = server.Connect();
        return new(server, client, await client.Join((await client.Login(accountId, password)).accessToken));
    }

    public void Dispose() => client.CloseConnection();

    public async Task<T> Ask<T>(ISerializable request)
        where T : ISerializable
    {
        client.Send(request);
        while (true)
        {
            var message = await client.Next();
            if (message is T reply)
            {
                return reply;
            }

            Take(message!);
        }
    }

    /// <summary>What has come unasked, or is about to.</summary>
    public async Task<T> Await<T>()
        where T : ISerializable
    {
        while (!Told.OfType<T>().Any())
        {
            Take((await client.Next())!);
        }

        var notice = Told.OfType<T>().First();
        Told.Remove(notice);
        return notice;
    }

    public async Task<ZVM_ERROR_CODE> Load(
        int dungeon = FirstDungeon,
        int times = 1,
        byte deck = 0,
        int stage = 0,
        ZVMEventDeckData? own = null,
        int palace = 0,
        int boss = 0
    )
    {
        var request = new ZVMPacket_GAME_LOAD_REQ
        {
            dungeonID = dungeon,
            rewardMultiply = times,
            selectDeckIndex = deck,
            stageID = stage,
            palaceID = palace,
            fierceBossId = boss,
            eventDeckData = own ?? new(),
        };
        return await Load(request);
    }

    /// <summary>For modes with a request of their own.</summary>
    public async Task<ZVM_ERROR_CODE> Load(ISerializable request)
    {
        var reply = await Ask<ZVMPacket_GAME_LOAD_ACK>(request);
        User.m_InventoryData.UpdateItemInfo(reply.costItemDataList);
        Game = reply.gameData;
        return reply.errorCode;
    }

    public async Task<ZVMGameRuntimeData> Start(bool isAuto = false)
    {
        var reply = await Ask<ZVMPacket_GAME_LOAD_COMPLETE_ACK>(new ZVMPacket_GAME_LOAD_COMPLETE_REQ());
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, reply.errorCode);
        await Ask<ZVMPacket_GAME_AUTO_RESPAWN_ACK>(new ZVMPacket_GAME_AUTO_RESPAWN_REQ { isAutoRespawn = isAuto });
        return reply.gameRuntimeData!;
    }

    public async Task Wait(int seconds)
    {
        await server.Tell($"step {seconds}");
        await Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
    }

    public async Task<ZVMPacket_GAME_END_NOT> PlayToEnd()
    {
        for (var round = 0; round < 90 && !Told.Exists(static one => one is ZVMPacket_GAME_END_NOT); round++)
        {
            await Wait(10);
        }

        // One that comes twice would come now.
        await Wait(10);
        var end = Assert.Single(Told.OfType<ZVMPacket_GAME_END_NOT>());
        Told.Remove(end);
        return end;
    }

    public async Task<ZVMPacket_GAME_END_NOT> Fight(int dungeon = FirstDungeon, int times = 1)
    {
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, await Load(dungeon, times));
        await Start(isAuto: true);
        return await PlayToEnd();
    }

    public void Apply(bool isWon, ZVMDungeonClearData? clear, ZVMEpisodeCompleteData? completion)
    {
        User.SetDungeonClearDataOnlyTrue(isWon ? clear?.DeepCopy() : null);
        User.GetReward(clear?.rewardData?.DeepCopy());
        User.GetReward(clear?.missionReward?.DeepCopy());
        User.GetReward(clear?.oneTimeRewards?.DeepCopy());
        User.UpdateEpisodeCompleteData(completion);
    }

    public void Apply(List<UnitLoyaltyUpdateData> updates) =>
        updates.ForEach(update => User.m_ArmyData.GetUnitFromUID(update.unitUid)!.loyalty = update.loyalty);

    /// <summary>Ends this client's connection.</summary>
    public async Task AssertRecordIsTheServers()
    {
        using var fresh = await Join(server, User.m_UserNickName);
        Assert.Null(fresh.Game);
        User.m_ZVMUserDateData = fresh.User.m_ZVMUserDateData;
        User.m_MissionData = fresh.User.m_MissionData;
        Assert.Equal(Whole(fresh.User), Whole(User));
        Assert.Empty(server.Errors);
    }

    static byte[] Whole(ZVMUserData user)
    {
        var reply = new ZVMPacket_JOIN_LOBBY_ACK();
        user.FillJoin(reply);
        return reply.ToBytes();
    }

    void Take(ISerializable message)
    {
        Assert.NotNull(message);
        Told.Add(message);
        if (message is ZVMPacket_GAME_END_NOT end)
        {
            User.UpdateStagePlayData(end.giveup ? null : end.stagePlayData);
            Apply(end.win, end.dungeonClearData, end.episodeCompleteData);
            Apply(end.updatedUnits);
            User.GetReward(end.phaseClearData?.rewardData?.DeepCopy());
            User.GetReward(end.phaseClearData?.missionReward?.DeepCopy());
            User.m_InventoryData.UpdateItemInfo(end.costItemDataList);
        }
    }
}
