namespace Veltrane.LocalServer;

/// <summary>What a player has to do with raids.</summary>
sealed class RaidStanding
{
    /// <summary>Found or fought, and not collected yet.</summary>
    public List<long> Open { get; set; } = [];

    public ZVMRaidSeason Season { get; set; } = new();
}
