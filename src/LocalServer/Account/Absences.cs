namespace Veltrane.LocalServer;

/// <summary>
/// Makes whoever was away for long a returning player for some time. By its name it runs before the features that have something
/// for them.
/// </summary>
sealed class Absences(GameServer server) : Feature(server)
{
    const ReturningUserType Kind = ReturningUserType.Return15;
    static readonly TimeSpan LeastAbsence = TimeSpan.FromDays((int)Kind);
    static readonly TimeSpan WelcomeLasts = TimeSpan.FromDays(14);

    /// <summary>Not for somebody who is signed in while the clock is moved: only the join reply tells a client of it.</summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        if (player.Session is null && lastDay > DateTime.MinValue && DailyReset.CalcLastReset(ServiceTime.Now) - lastDay >= LeastAbsence)
        {
            var now = ServiceTime.UtcNow;
            player.User.SetReturningUserStates([
                new()
                {
                    type = Kind,
                    startDate = now,
                    endDate = now + WelcomeLasts,
                },
            ]);
        }
    }
}
