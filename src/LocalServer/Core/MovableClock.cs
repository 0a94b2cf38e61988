namespace Veltrane.LocalServer;

/// <summary>
/// The machine's clock, but that it never goes back. While that one is back, time goes on from where it was. If it was ahead for an evening,
/// that counts as an absence: the date stays ahead until the machine's has caught up. Any thread may ask.
/// </summary>
public sealed class MovableClock : IServiceClock
{
    const string File = $"{StateFolder.World}/{nameof(ClockSetting)}.json";

    /// <summary>
    /// Where the machine's leaps by more and is still behind this one, it was back and is being put right. Counted as an absence, that would
    /// lead this one as many years ahead.
    /// </summary>
    static readonly TimeSpan longestAbsence = TimeSpan.FromDays(100);

    /// <summary>The tables' calendars begin and end there. A machine that says otherwise is wrong, and nothing would be open any more.</summary>
    static readonly DateTime firstSeason = new(2025, 1, 6, 0, 0, 0, DateTimeKind.Utc);
    static readonly DateTime lastSeason = new(2098, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly GameServer server;
    readonly Lock turn = new();

    /// <summary>How far it is before the machine's: mostly by nothing.</summary>
    TimeSpan ahead;

    /// <summary>The latest moment that it has told.</summary>
    DateTime latest = firstSeason;

    /// <param name="standsAt">There the machine's is taken to stand.</param>
    internal MovableClock(GameServer server, StateFolder folder, DateTime? standsAt = null)
    {
        this.server = server;
        var saved = folder.Read<ClockSetting>(File);
        ahead = saved.Ahead;
        GoOnFrom(saved.Latest);
        if (standsAt is { } time)
        {
            StandAt(time);
        }
    }

    public DateTime UtcNow
    {
        get
        {
            lock (turn)
            {
                var machine = Machine();
                if (machine >= latest && machine < lastSeason)
                {
                    ahead = TimeSpan.Zero;
                }
                else if (machine + ahead < latest || machine + ahead > latest + longestAbsence)
                {
                    ahead = latest - machine;
                }

                return latest = machine + ahead;
            }
        }
    }

    public DateTime ServerUtcNow => UtcNow;

    /// <summary>The service's home. The weeks of the client's tables begin on its Monday morning, which is still Sunday in UTC.</summary>
    public TimeSpan ServiceTimeOffset { get; } = TimeSpan.FromHours(9);

    /// <summary>The machine's own, in UTC. It may be wrong, and be put right at any moment.</summary>
    public Func<DateTime> Machine { get; set; } = static () => DateTime.UtcNow;

    internal bool IsStanding { get; private set; }

    /// <summary>For whoever tries out tomorrow today. Clients that are signed in are told.</summary>
    public void Advance(TimeSpan time)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(time, TimeSpan.Zero);
        GoOnFrom(UtcNow + time);
        foreach (var player in server.Players.Online.ToList())
        {
            player.Send(new ZVMPacket_SERVER_TIME_ACK { utcServerTimeTicks = UtcNow.Ticks });
            server.Players.BeginDay(player);
        }
    }

    /// <summary>It is at least that late, in UTC. One changed digit in a file may say year 9999, and there would be no way back.</summary>
    internal void GoOnFrom(DateTime time)
    {
        lock (turn)
        {
            latest = time > latest && time < lastSeason ? time : latest;
        }
    }

    /// <summary>To be saved with every change, so that after a restart, too, nothing saved lies ahead of it.</summary>
    internal (string Path, byte[] Content) ToFile()
    {
        lock (turn)
        {
            return (File, RecordJson.Write(new ClockSetting { Latest = UtcNow, Ahead = ahead }));
        }
    }

    /// <summary>From now on it moves by steps alone, until it is to <see cref="GoOn"/>.</summary>
    internal void Step(float seconds) => StandAt(Machine().AddSeconds(seconds));

    internal void GoOn()
    {
        if (IsStanding)
        {
            var shift = Machine() - DateTime.UtcNow;
            (Machine, IsStanding) = (() => DateTime.UtcNow + shift, false);
        }
    }

    void StandAt(DateTime time) => (Machine, IsStanding) = (() => time, true);

    sealed class ClockSetting
    {
        public TimeSpan Ahead { get; set; }

        public DateTime Latest { get; set; }
    }
}
