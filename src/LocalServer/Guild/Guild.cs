using System.Text.Json.Serialization;

namespace Veltrane.LocalServer;

/// <summary>
/// A guild that some player has had to do with, in a file of its own; all others are still as <see cref="MadeUpGuilds"/> begins them.
/// All times are service time.
/// </summary>
public sealed class Guild
{
    public long Uid { get; set; }

    public string Name { get; set; } = "";

    public long Badge { get; set; }

    public GuildJoinType JoinType { get; set; }

    public string Greeting { get; set; } = "";

    public string Notice { get; set; } = "";

    public DateTime NoticeWritten { get; set; }

    /// <summary>When it will be dissolved; null while nobody wants that.</summary>
    public DateTime? Closing { get; set; }

    /// <summary>The total experience, from which the guild's level follows.</summary>
    public long Exp { get; set; }

    public long UnionPoints { get; set; }

    /// <summary>By uid, in the order of their joining.</summary>
    public Dictionary<long, GuildMember> Members { get; set; } = [];

    /// <summary>Who wants to join, with the time since when.</summary>
    public Dictionary<long, DateTime> Waiting { get; set; } = [];

    public Dictionary<long, DateTime> Invited { get; set; } = [];

    /// <summary>How many came, by day; only the last days are kept.</summary>
    public Dictionary<DateTime, int> Attendance { get; set; } = [];

    /// <summary>The time up to which the doings of the made-up members have been worked out.</summary>
    public DateTime LivedUntil { get; set; }

    [JsonIgnore]
    public int Level => GuildLevelTemplet.CalculateCurrentLevel(Exp).Level;

    [JsonIgnore]
    public int Capacity => CapacityAt(Level);

    [JsonIgnore]
    public bool IsFull => Members.Count >= Capacity;

    [JsonIgnore]
    public long Master => Members.FirstOrDefault(static one => one.Value.Grade == GuildMemberGrade.Master).Key;

    /// <summary>How many members a guild of that level takes.</summary>
    public static int CapacityAt(int level) => GuildExpTemplet.Find(level)?.MaxMemberCount ?? 0;

    internal void CountAttendance(DateTime time)
    {
        var day = DailyReset.GetDateExpression(time);
        Attendance[day] = Attendance.GetValueOrDefault(day) + 1;
        while (Attendance.Count > GuildMember.DaysPerWeek)
        {
            Attendance.Remove(Attendance.Keys.Min());
        }
    }

    /// <summary>The last level is never completed: its bar would be empty from then on.</summary>
    internal void GainExp(long exp) => Exp = Math.Min(Exp + exp, GuildLevelTemplet.MaxExpCumulated - 1);
}
