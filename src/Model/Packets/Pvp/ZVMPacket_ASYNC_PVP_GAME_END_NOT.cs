/*
 * Reports the end of an asynchronous PvP game in one message: result, updated standing, items
 * gained and spent, history, a new target list and which PvP modes are open.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_GAME_END_NOT)]
public sealed partial class ZVMPacket_ASYNC_PVP_GAME_END_NOT : ISerializable
{
    public PVP_RESULT result;
    public PvpState? pvpState;
    public ZVMItemMiscData? gainPointItem;
    public ZVMGameRecord? gameRecord;
    public List<ZVMItemMiscData> costItem = [];
    public PvpSingleHistory? history;
    public List<AsyncPvpTarget> targetList = [];
    public DateTime pointChargeTime;
    public bool rankPvpOpen;
    public bool leaguePvpOpen;
    public int npcMaxOpenedTier;
}
