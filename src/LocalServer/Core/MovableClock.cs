namespace Veltrane.LocalServer;

/// <summary>
/// The machine's clock, set ahead for whoever tries out tomorrow today. All rules read it through <see cref="ServiceTime"/>.
/// </summary>
public sealed class MovableClock(GameServer server, DateTime? standsAt = null) : IServiceClock
{
    TimeSpan ahead = server.State<ClockSetting>().Ahead;

    /// <summary>Where it stands between two steps; null while it goes by itself.</summary>
    DateTime? standing = standsAt;

    public DateTime UtcNow => standing ?? DateTime.UtcNow + ahead;

    public DateTime ServerUtcNow => UtcNow;

    /// <summary>The service's home. The weeks of the client's tables begin on its Monday morning, which is still Sunday in UTC.</summary>
    public TimeSpan ServiceTimeOffset { get; } = TimeSpan.FromHours(9);

    internal bool IsStanding => standing is not null;

    /// <summary>It is saved, so that a restart does not lead back into the past. Clients that are signed in are told.</summary>
    public void Advance(TimeSpan time)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(time, TimeSpan.Zero);
        var now = UtcNow + time;
        ahead = server.Changes.Make(() => server.State<ClockSetting>().Ahead = now - DateTime.UtcNow);
        standing = IsStanding ? now : null;
        foreach (var player in server.Players.Online.ToList())
        {
            player.Send(new ZVMPacket_SERVER_TIME_ACK { utcServerTimeTicks = UtcNow.Ticks });
            server.Players.BeginDay(player);
        }
    }

    /// <summary>From now on it moves by steps alone, until it is to <see cref="GoOn"/>.</summary>
    internal void Step(float seconds) => standing = UtcNow.AddSeconds(seconds);

    internal void GoOn()
    {
        if (standing is { } time)
        {
            (ahead, standing) = (time - DateTime.UtcNow, null);
        }
    }

    sealed class ClockSetting
    {
        public TimeSpan Ahead { get; set; }
    }
}
