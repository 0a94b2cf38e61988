namespace Veltrane.LocalServer;

/// <summary>How far a player is in one season.</summary>
public sealed class PassRecord
{
    public int TotalExp { get; set; }

    /// <summary>Rewards are taken in order: all up to these levels are.</summary>
    public int NormalRewardLevel { get; set; }

    public int CoreRewardLevel { get; set; }

    public bool HasCorePass { get; set; }

    public Dictionary<EventPassMissionType, PassMissions> Missions { get; set; } = [];
}
