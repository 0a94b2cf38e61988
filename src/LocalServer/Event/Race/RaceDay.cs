namespace Veltrane.LocalServer;

/// <summary>The day of a race on which a player has backed a team.</summary>
public sealed class RaceDay
{
    /// <summary>A team's, on an average day.</summary>
    const double CrowdPointsOfADay = 10_000;

    public int RaceId { get; set; }

    public int Index { get; set; }

    /// <summary>When it began, in service time.</summary>
    public DateTime Start { get; set; }

    public RaceTeam Team { get; set; }

    public int Plays { get; set; }

    /// <summary>What the player has brought the team.</summary>
    public long Points { get; set; }

    public ZVMRacePrivate Private =>
        new()
        {
            RaceId = RaceId,
            RaceIndex = Index,
            SelectTeam = Team,
            racePlayCount = Plays,
        };

    public DateTime End => Start.AddDays(1);

    /// <summary>As they stand at that time of the day. The players of the other teams are numbers.</summary>
    public static long CrowdPoints(DateTime start, DateTime now, RaceTeam team)
    {
        // Each hour has a pace of its own, and the later ones differ more: who leads by day can still lose in the evening.
        var luck = new Random((start.Year * 1000) + (start.DayOfYear * 2) + (int)team);
        var points = 0L;
        for (var hour = start; hour < now; hour = hour.AddHours(1))
        {
            var end = now - hour < TimeSpan.FromHours(1) ? now : hour.AddHours(1);
            var lateness = (hour - start).TotalDays;
            points += Crowd.DoneSince(hour, end, CrowdPointsOfADay * (1 - lateness + (2 * lateness * luck.NextDouble())));
        }

        return points;
    }

    /// <summary>Both teams win a draw.</summary>
    public bool HasWon()
    {
        var other = Team == RaceTeam.TeamA ? RaceTeam.TeamB : RaceTeam.TeamA;
        return CrowdPoints(Start, End, Team) + Points >= CrowdPoints(Start, End, other);
    }
}
