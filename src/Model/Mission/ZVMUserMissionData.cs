namespace Veltrane.Model;

/// <summary>The player's missions as the server reports them.</summary>
public sealed partial class ZVMUserMissionData : ISerializable
{
    /// <summary>Refreshes left, by random-mission tab.</summary>
    public Dictionary<int, int> dicRefreshInfo = [];

    /// <summary>By counter group.</summary>
    public Dictionary<int, ZVMMissionData> dicMissions = [];

    public long achievePoint;

    /// <summary>Tabs once found complete, so that they need not be scanned again.</summary>
    [NotWired]
    public HashSet<int> completeFlag = [];

    [NotWired]
    public DateTime m_dLastRandomMissionRefreshTime;
}
