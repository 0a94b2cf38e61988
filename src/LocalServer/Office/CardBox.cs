namespace Veltrane.LocalServer;

/// <summary>The business cards that wait for a player to collect them.</summary>
sealed class CardBox
{
    static readonly TimeSpan lasts = TimeSpan.FromDays(7);

    /// <summary>A made-up company calls once in each of these spans, whether or not the player is here.</summary>
    static readonly TimeSpan betweenCalls = TimeSpan.FromHours(6);

    /// <summary>The oldest first.</summary>
    public List<BusinessCard> Cards { get; set; } = [];

    /// <summary>In whose office he has left one of his own today.</summary>
    public List<long> LeftToday { get; set; } = [];

    /// <summary>Made-up companies that have had his card. They are the next to call.</summary>
    public List<long> Expected { get; set; } = [];

    /// <summary>The number of the last span of time whose calls have been counted.</summary>
    public long LastCall { get; set; }

    public static long CallAt(DateTime utc) => utc.Ticks / betweenCalls.Ticks;

    public void Put(Player owner, IPerson sender, DateTime time)
    {
        Cards.Add(new(owner.NewUid(), sender.Uid, time + lasts));
        if (Cards.Count > ZVMCommonConst.Office.MaxPostCountPerPage)
        {
            Cards.RemoveAt(0);
        }
    }

    public void Expect(long company)
    {
        if (!Expected.Contains(company))
        {
            Expected.Add(company);
        }
    }

    /// <summary>Takes in what has come since the last time, and throws away what is too old.</summary>
    public void Receive(Player owner, GameServer server)
    {
        var now = CallAt(ServiceTime.UtcNow);
        // A new player finds one card: the count begins one span back.
        for (LastCall = Math.Max(Math.Min(LastCall, now), now - (LastCall == 0 ? 1 : lasts.Ticks / betweenCalls.Ticks)); LastCall < now; )
        {
            var call = ++LastCall;
            var sender = Expected is [var next, ..] ? server.People.Find(next) : null;
            Expected.RemoveRange(0, Math.Min(1, Expected.Count));
            sender ??= server.People.Companies.MinBy(one => one.Draw("calls", owner.Uid + call))!;
            Put(owner, sender, new(call * betweenCalls.Ticks, DateTimeKind.Utc));
        }

        Cards.RemoveAll(static card => card.Expires <= ServiceTime.UtcNow);
    }
}
