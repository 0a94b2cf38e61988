namespace Veltrane.Model;

/// <summary>What a live PvP battle changed for the player.</summary>
public sealed partial class ZVMPVPResultDataForClient : ISerializable
{
    public PVP_RESULT result;
    public PvpState? myInfo;
    public PvpSingleHistory? history;

    /// <summary>Gained, not the total.</summary>
    public ZVMItemMiscData? pvpPoint;

    /// <summary>Service time.</summary>
    public DateTime pvpPointChargeTime;

    public bool rankPvpOpen;
    public bool leaguePvpOpen;

    /// <summary>Current totals of the charged point items.</summary>
    public List<ZVMItemMiscData> pvpChargePoint = [];
}
