namespace Veltrane.LocalServer;

/// <summary>When somebody next answers a call for help, by raid.</summary>
sealed class RaidCalls : DueDates
{
    /// <summary>The last uid given to a raid, called out or not.</summary>
    public long LastUid { get; set; }

    /// <summary>The bosses that made-up companies have found, by uid.</summary>
    public List<long> OfCompanies { get; set; } = [];
}
