/*
 * Bundles a full deck snapshot, with ship, units, equipment and operator, plus the strengthening
 * and ban data for its units.
 */
namespace ClientPacket.Common;

/// <summary>A deck as an opponent sees it.</summary>
public sealed partial class ZVMAsyncDeckData : ISerializable
{
    public short leaderIndex;
    public ZVMAsyncUnitData ship = new();
    public List<ZVMAsyncUnitData> units = [];
    public List<ZVMEquipItemData> equips = [];
    public int operationPower;
    /// <summary>
    /// Null when the deck has no operator, unlike ship and banishedUnit, which start as empty
    /// objects.
    /// </summary>
    public ZVMOperator? operatorUnit;
    public ZVMAsyncUnitData banishedUnit = new();
    public Dictionary<int, ZVMUnitUpData> unitUpData = [];
    public Dictionary<int, ZVMBanData> unitBanData = [];
}
