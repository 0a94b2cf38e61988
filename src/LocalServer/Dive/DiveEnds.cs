namespace Veltrane.LocalServer;

/// <summary>When the running dives expire, by player.</summary>
sealed class DiveEnds : DueDates
{
    public long LastUid { get; set; }
}
