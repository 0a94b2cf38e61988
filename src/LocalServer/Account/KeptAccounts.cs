namespace Veltrane.LocalServer;

/// <summary>After two accounts were linked both lead to one company. The other one's file stays where it was.</summary>
public sealed class KeptAccounts
{
    /// <summary>From the company that was given up to the one that was kept.</summary>
    public Dictionary<long, long> Uids { get; set; } = [];
}
