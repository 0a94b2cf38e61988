namespace Veltrane.LocalServer;

/// <summary>The missions drawn for a player's day or week.</summary>
public sealed class PassMissions
{
    /// <summary>The renewal that it began with, in service time.</summary>
    public DateTime Since { get; set; }

    /// <summary>Which slots may be exchanged follows from the week in which they were filled.</summary>
    public int Week { get; set; }

    public List<ZVMEventPassMissionInfo> Drawn { get; set; } = [];

    public bool IsFinalTaken { get; set; }
}
