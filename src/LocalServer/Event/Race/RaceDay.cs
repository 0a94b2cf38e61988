namespace Veltrane.LocalServer;

/// <summary>The day of a race on which a player has backed a team.</summary>
sealed class RaceDay
{
    /// <summary>The crowd's points are random each day, so that nobody knows which team will win.</summary>
    const int LeastCrowdPoints = 9_000;
    const int MoreCrowdPoints = 2_000;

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
        var size = new Random((start.Year * 1000) + (start.DayOfYear * 2) + (int)team).Next(MoreCrowdPoints);
        return Crowd.DoneSince(start, now, LeastCrowdPoints + size);
    }

    /// <summary>Both teams win a draw.</summary>
    public bool HasWon()
    {
        var other = Team == RaceTeam.TeamA ? RaceTeam.TeamB : RaceTeam.TeamA;
        return CrowdPoints(Start, End, Team) + Points >= CrowdPoints(Start, End, other);
    }
}
