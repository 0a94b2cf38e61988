namespace Veltrane.LocalServer;

/// <summary>The people whom one person has to do with, by uid, with the time since when, in UTC.</summary>
sealed class Ties
{
    public Dictionary<long, DateTime> Friends { get; set; } = [];

    /// <summary>Requests that wait for the others' answer.</summary>
    public Dictionary<long, DateTime> Asked { get; set; } = [];

    /// <summary>Requests that wait for this one's answer.</summary>
    public Dictionary<long, DateTime> AskedBy { get; set; } = [];

    public Dictionary<long, DateTime> Blocked { get; set; } = [];

    /// <summary>How many friends have been deleted on the day of <see cref="LastDeletion"/>, in service time.</summary>
    public int Deletions { get; set; }

    public DateTime LastDeletion { get; set; }

    /// <summary>How often made-up companies have thought of asking this player.</summary>
    public int Visits { get; set; }

    public bool IsStranger(long uid) =>
        !Friends.ContainsKey(uid) && !Asked.ContainsKey(uid) && !AskedBy.ContainsKey(uid) && !Blocked.ContainsKey(uid);
}
