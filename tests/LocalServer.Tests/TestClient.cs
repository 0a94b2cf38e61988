using System.Net;
using System.Net.Sockets;
using System.Threading.Channels;

namespace Veltrane.LocalServer.Tests;

/// <summary>Speaks to the server as the game does.</summary>
sealed class TestClient : FramedSocket
{
    static readonly TimeSpan limit = TimeSpan.FromMinutes(2);

    readonly Channel<ISerializable> received = Channel.CreateUnbounded<ISerializable>();

    // A test whose server is another process has nobody else to do it.
    static TestClient() => PacketController.Instance.Initialize();

    public TestClient(int port)
        : base(new Socket(SocketType.Stream, ProtocolType.Tcp), "test client")
    {
        Socket.Connect(IPAddress.Loopback, port);
        BeginReceive();
    }

    /// <summary>Comes unasked after each join.</summary>
    public int EventPassId { get; private set; }

    /// <summary>The guild's record comes unasked after each change of it.</summary>
    public ZVMGuildData? Guild { get; private set; }

    /// <summary>Said at every sign-in, too.</summary>
    public bool HasMentorReward { get; private set; }

    public bool HearsMail { get; set; }

    public bool HearsGoals { get; set; }

    public bool HearsGuildMates { get; set; }

    /// <summary>Made-up companies ask to be friends as the days go by.</summary>
    public bool HearsStrangers { get; set; } = true;

    public int Unread => received.Reader.Count;

    public override void Enqueue(ISerializable message, ushort packetId)
    {
        if (message is ZVMPacket_EVENT_PASS_NOT season)
        {
            EventPassId = season.eventPassId;
        }
        else if (message is ZVMPacket_GUILD_DATA_UPDATED_NOT guild)
        {
            Guild = guild.guildData;
        }
        else if (message is ZVMPacket_MENTORING_MENTOR_REWARD_NOT)
        {
            HasMentorReward = true;
        }
        // Calendars, mail, missions, guests and the clock answer to nearly everything, and would stand between a request and its reply.
        else if (
            message
                is not (
                    ZVMPacket_ATTENDANCE_NOT
                    or ZVMPacket_EVENT_BAR_DAILY_INFO_NOT
                    or ZVMPacket_EVENT_POINT_NOT
                    or ZVMPacket_FIERCE_SEASON_NOT
                    or ZVMPacket_MISSION_UPDATE_NOT
                    or ZVMPacket_EVENT_COLLECTION_NOT
                    or ZVMPacket_CHARGE_ITEM_NOT
                    or ZVMPacket_CONSUMER_PACKAGE_UPDATED_NOT
                    or ZVMPacket_CONTENTS_DAILY_REFRESH_NOT
                    or ZVMPacket_SERVER_KILL_COUNT_NOT
                    or ZVMPACKET_RACE_RESET_NOT
                    or ZVMPacket_EVENT_PASS_DOT_NOT
                    or ZVMPacket_PVP_BAN_LIST_UPDATED_NOT
                    or ZVMPacket_GUILD_CHAT_NOT
                    or ZVMPacket_RANDOM_MISSION_REFRESH_NOT
                    or ZVMPacket_OFFICE_GUEST_LIST_NOT
                    or ZVMPacket_TRIM_INTERVAL_INFO_NOT
                    or ZVMPacket_RAID_SEASON_NOT
                    or ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT
                )
            && (HearsMail || message is not ZVMPacket_POST_ARRIVE_NOT)
            && (HearsStrangers || message is not ZVMPacket_FRIEND_REQUEST_NOT)
            && (HearsGuildMates || message is not ZVMPacket_GUILD_USER_PROFILE_UPDATED_NOT)
            && (HearsGoals || message is not ZVMPacket_UNIT_MISSION_UPDATED_NOT)
        )
        {
            received.Writer.TryWrite(message);
        }
    }

    /// <summary>Null when the server has closed the connection.</summary>
    public async Task<ISerializable?> Next()
    {
        using var timeout = new CancellationTokenSource(limit);
        return await received.Reader.WaitToReadAsync(timeout.Token) && received.Reader.TryRead(out var message) ? message : null;
    }

    public async Task<T> Ask<T>(ISerializable request)
        where T : ISerializable
    {
        Send(request);
        return await Hear<T>();
    }

    /// <summary>Passes over whatever the server tells besides.</summary>
    public async Task<T> Hear<T>()
        where T : ISerializable
    {
        while (true)
        {
            var message = await Next();
            if (message is T expected)
            {
                return expected;
            }

            Assert.EndsWith("_NOT", message?.GetType().Name, StringComparison.Ordinal);
        }
    }

    public Task<ZVMPacket_LOGIN_ACK> Login(string accountId = "mara", string password = "secret", long protocolVersion = 819) =>
        Ask<ZVMPacket_LOGIN_ACK>(
            new ZVMPacket_LOGIN_REQ
            {
                protocolVersion = protocolVersion,
                accountID = accountId,
                password = password,
            }
        );

    public Task<ZVMPacket_JOIN_LOBBY_ACK> Join(string? accessToken) =>
        Ask<ZVMPacket_JOIN_LOBBY_ACK>(new ZVMPacket_JOIN_LOBBY_REQ { protocolVersion = 819, accessToken = accessToken });

    protected override void OnClosed() => received.Writer.TryComplete();
}
