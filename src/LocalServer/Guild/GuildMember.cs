namespace Veltrane.LocalServer;

/// <summary>All times are service time.</summary>
public sealed class GuildMember
{
    internal const int DaysPerWeek = 7;

    public GuildMemberGrade Grade { get; set; } = GuildMemberGrade.Member;

    public DateTime Joined { get; set; }

    public string Greeting { get; set; } = "";

    public DateTime LastAttendance { get; set; }

    /// <summary>The experience that the guild owes to this member.</summary>
    public long Points { get; set; }

    /// <summary>The points of the week that begins with <see cref="Week"/>.</summary>
    public long WeekPoints { get; set; }

    public DateTime Week { get; set; }

    public long PointsInWeekOf(DateTime time) => Week == WeekOf(time) ? WeekPoints : 0;

    internal void GainPoints(long points, DateTime time)
    {
        (WeekPoints, Week) = (PointsInWeekOf(time) + points, WeekOf(time));
        Points += points;
    }

    static DateTime WeekOf(DateTime time) => WeeklyReset.CalcLastReset(time, DayOfWeek.Monday);
}
