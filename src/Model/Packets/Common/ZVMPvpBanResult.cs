/*
 * Keeps separate int-keyed maps for the plain, casting and final ban stages, each split by unit,
 * ship and operator.
 */
namespace ClientPacket.Common;

/// <summary>Who is banned from PvP or strengthened in it, by unit, ship group and operator.</summary>
public sealed partial class ZVMPvpBanResult : ISerializable
{
    public Dictionary<int, ZVMBanData> unitBanList = [];
    public Dictionary<int, ZVMBanShipData> shipBanList = [];
    public Dictionary<int, ZVMBanOperatorData> operatorBanList = [];
    /// <summary>
    /// Strengthened units, the opposite of a ban; this has no ship or operator counterpart here.
    /// </summary>
    public Dictionary<int, ZVMUnitUpData> unitUpList = [];
    public Dictionary<int, ZVMBanData> unitCastingBanList = [];
    public Dictionary<int, ZVMBanShipData> shipCastingBanList = [];
    public Dictionary<int, ZVMBanOperatorData> operatorCastingBanList = [];
    /// <summary>
    /// Final lists are stored separately, so filling the plain or casting maps does not update
    /// them.
    /// </summary>
    public Dictionary<int, ZVMBanData> unitFinalBanList = [];
    public Dictionary<int, ZVMBanShipData> shipFinalBanList = [];
    public Dictionary<int, ZVMBanOperatorData> operatorFinalBanList = [];
}
