namespace Veltrane.LocalServer;

/// <summary>
/// A company that nobody plays. All about it follows from its uid and the clock, so that nothing of it is kept, and it is the same after
/// every restart. What players have had to do with it lies on their side.
/// </summary>
public sealed partial class Company : IPerson
{
    const int LowestLevel = 3;
    const int HighestLevel = 100;

    /// <summary>The share of companies that stay away for days.</summary>
    const double RareVisitors = 0.2;

    readonly Lazy<ZVMUserData> sheet;

    internal Company(long uid, string nickname)
    {
        (Uid, Nickname) = (uid, nickname);
        // There are more beginners than veterans.
        Level = LowestLevel + (int)((HighestLevel - LowestLevel) * Math.Pow(Draw("level"), 1.3));
        sheet = new(() => new CompanySheet(this).User);
    }

    public long Uid { get; }

    public string Nickname { get; }

    public int Level { get; }

    public bool IsKorean => Nickname[0] > 'z';

    /// <summary>From 0 to 1: how far it gets wherever companies are compared. Level counts most.</summary>
    public double Skill => (0.7 * Level / HighestLevel) + (0.3 * Draw("skill"));

    public bool IsHere => Presence().IsHere;

    public DateTime LastVisit => Presence().LastVisit;

    /// <summary>The company signs in once in each span of this length.</summary>
    TimeSpan Rhythm =>
        Draw("rare") < RareVisitors ? TimeSpan.FromDays(2 + (8 * Draw("rhythm"))) : TimeSpan.FromHours(3 + (15 * Draw("rhythm")));

    /// <summary>
    /// Something from 0 to 1 that this company has, decides or achieves in some matter: <c>Draw("raid damage", season)</c>. It is the same
    /// whenever it is asked.
    /// </summary>
    public double Draw(string matter, long number = 0)
    {
        var mixed = Mix((ulong)Uid);
        foreach (var letter in matter)
        {
            mixed = Mix(mixed ^ letter);
        }

        return (Mix(mixed ^ (ulong)number) >> 11) / (double)(1L << 53);
    }

    /// <summary>One of the choices, always the same one for the same matter and number.</summary>
    public T Pick<T>(string matter, IReadOnlyList<T> choices, long number = 0) => choices[(int)(choices.Count * Draw(matter, number))];

    (DateTime LastVisit, bool IsHere) Presence()
    {
        var now = ServiceTime.UtcNow;
        var number = now.Ticks / Rhythm.Ticks;
        var (start, end) = Visit(number);
        return now < start ? (Visit(number - 1).End, false)
            : now < end ? (now, true)
            : (end, false);
    }

    (DateTime Start, DateTime End) Visit(long number)
    {
        var length = TimeSpan.FromMinutes(15 + (75 * Draw("stay", number)));
        var start = new DateTime(number * Rhythm.Ticks, DateTimeKind.Utc) + ((Rhythm - length) * Draw("visit", number));
        return (start, start + length);
    }

    /// <summary>Spreads every bit over all of them (the last steps of SplitMix64).</summary>
    static ulong Mix(ulong value)
    {
        value += 0x9E3779B97F4A7C15;
        value = (value ^ (value >> 30)) * 0xBF58476D1CE4E5B9;
        value = (value ^ (value >> 27)) * 0x94D049BB133111EB;
        return value ^ (value >> 31);
    }
}
