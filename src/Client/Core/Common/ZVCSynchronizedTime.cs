namespace Veltrane.Client;

/// <summary>
/// The server's clock as this device knows it. Schedules, renewals and countdowns are judged by it, never by the device's own clock.
/// While the player is signed in it asks the server again every five minutes.
/// </summary>
public static partial class ZVCSynchronizedTime
{
    /// <summary>Whatever ends later than this many days shows no countdown.</summary>
    public const int UNLIMITD_REMAIN_DAYS = 36000;

    const float SERVER_TIME_SYNC_INTERVAL = 300;

    /// <summary>Timer value after a jump of the clock: the server is asked again two seconds later.</summary>
    const float AfterClockJump = 298;

    /// <summary>Timer value after a request: without an answer it is repeated thirty seconds later.</summary>
    const float AfterRequest = 270;

    const long THIRTY_SECOND = 30 * TimeSpan.TicksPerSecond;

    static float s_fTimeSinceLastUpdate = float.MaxValue;

    /// <summary>Server UTC minus device UTC.</summary>
    static TimeSpan s_tsServerTimeDifference;
    static long s_lastTick;

    /// <summary>The device's own clock, in UTC.</summary>
    public static Func<DateTime> DeviceClock { get; set; } = static () => DateTime.UtcNow;

    /// <summary>Wall-clock time of the service's home time zone minus UTC.</summary>
    public static TimeSpan ServiceTimeOffet { get; private set; }

    /// <summary>The same clock for the rules of the model.</summary>
    public static IServiceClock Clock { get; } = new SynchronizedClock();

    public static DateTime ServiceTime => GetServerUTCTime() + ServiceTimeOffet;

    /// <param name="deltaTime">Unscaled: a battle at double speed has no faster server.</param>
    public static void Update(float deltaTime)
    {
        var tick = DeviceClock().Ticks;
        if (Math.Abs(tick - s_lastTick) > THIRTY_SECOND)
        {
            s_fTimeSinceLastUpdate = AfterClockJump;
            // The server's need not have jumped: until it answers, time goes on from where it was.
            s_tsServerTimeDifference -= s_lastTick > 0 ? new(tick - s_lastTick) : TimeSpan.Zero;
        }

        s_lastTick = tick;
        s_fTimeSinceLastUpdate += deltaTime;
        if (
            s_fTimeSinceLastUpdate > SERVER_TIME_SYNC_INTERVAL
            && ZVCScenManager.GetScenManager()?.GetConnectGame() is { HasLoggedIn: true } game
        )
        {
            RequestTime(game);
        }
    }

    public static void ForceUpdateTime() => s_fTimeSinceLastUpdate = float.MaxValue;

    public static void OnRecv(ZVMPacket_SERVER_TIME_ACK sPacket) =>
        SetUTCServerTime(new DateTime(sPacket.utcServerTimeTicks, DateTimeKind.Utc));

    public static void OnRecv(DateTime utcServerTime, TimeSpan tsServiceTimeOffset)
    {
        ServiceTimeOffet = tsServiceTimeOffset;
        SetUTCServerTime(utcServerTime);
    }

    public static void SetUTCServerTime(DateTime utcServerTime)
    {
        var now = DeviceClock();
        (s_tsServerTimeDifference, s_lastTick) = (utcServerTime - now, now.Ticks);
        s_fTimeSinceLastUpdate = 0;
    }

    public static DateTime GetServerUTCTime(double intervalSeconds = 0) =>
        DeviceClock() + s_tsServerTimeDifference + TimeSpan.FromSeconds(intervalSeconds);

    public static DateTime ToServerServiceTime(DateTime UtcTime) => UtcTime + ServiceTimeOffet;

    /// <summary>Open bounds stay as they are.</summary>
    public static DateTime ToUtcTime(DateTime serverServiceTime) =>
        serverServiceTime == DateTime.MinValue || serverServiceTime == DateTime.MaxValue
            ? serverServiceTime
            : serverServiceTime - ServiceTimeOffet;

    /// <summary>The moment in the device's time zone.</summary>
    public static DateTime GetSystemLocalTime(DateTime UtcTime) => DateTime.SpecifyKind(UtcTime, DateTimeKind.Utc).ToLocalTime();

    public static DateTime GetSystemLocalTime(DateTime ServiceTime, int UtcInterval) =>
        GetSystemLocalTime(ServiceTime.AddHours(-UtcInterval));

    /// <summary>Midnight of a service day, in UTC.</summary>
    public static DateTime GetStartOfServiceTime(int dayOffset = 0) => ToUtcTime(ServiceTime.Date.AddDays(dayOffset));

    static void RequestTime(ZVCConnectGame game)
    {
        s_fTimeSinceLastUpdate = AfterRequest;
        game.Send(new ZVMPacket_SERVER_TIME_REQ(), ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
    }

    sealed class SynchronizedClock : IServiceClock
    {
        public DateTime UtcNow => DeviceClock();

        public DateTime ServerUtcNow => GetServerUTCTime();

        public TimeSpan ServiceTimeOffset => ServiceTimeOffet;
    }
}
