namespace Veltrane.LocalServer;

/// <summary>
/// The machine's clock, set ahead for whoever tries out tomorrow today. All rules read it through <see cref="ServiceTime"/>.
/// </summary>
public sealed class MovableClock(GameServer server) : IServiceClock
{
    TimeSpan ahead = server.State<ClockSetting>().Ahead;

    public DateTime UtcNow => DateTime.UtcNow + ahead;

    public DateTime ServerUtcNow => UtcNow;

    public TimeSpan ServiceTimeOffset => TimeSpan.Zero;

    /// <summary>It is saved, so that a restart does not lead back into the past. Clients that are signed in are told.</summary>
    public void Advance(TimeSpan time)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(time, TimeSpan.Zero);
        ahead = server.Changes.Make(() => server.State<ClockSetting>().Ahead += time);
        foreach (var player in server.Players.Online.ToList())
        {
            player.Send(new ZVMPacket_SERVER_TIME_ACK { utcServerTimeTicks = UtcNow.Ticks });
            server.Players.BeginDay(player);
        }
    }

    sealed class ClockSetting
    {
        public TimeSpan Ahead { get; set; }
    }
}
