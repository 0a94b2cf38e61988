/*
 * Snapshots one unit or ship inside an async deck; equipment is referenced by uid only.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMAsyncUnitData : ISerializable
{
    public int unitId;
    public int unitLevel;
    public int skinId;
    public int limitBreakLevel;
    public List<int> skillLevel = [];
    public List<int> statExp = [];
    /// <summary>
    /// Uids, not item data; the deck's equips list carries the item details.
    /// </summary>
    public List<long> equipUids = [];
    public List<ZVMShipCmdModule> shipModules = [];
}
