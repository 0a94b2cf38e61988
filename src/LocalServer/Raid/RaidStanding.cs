namespace Veltrane.LocalServer;

/// <summary>What a player has to do with raids.</summary>
public sealed class RaidStanding
{
    /// <summary>The raids that the player has found or fought, and not collected yet.</summary>
    public List<long> Open { get; set; } = [];

    public ZVMRaidSeason Season { get; set; } = new();
}
