/*
 * Answers a recovery with the map changes and the items paid for it.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_RECOVER_ACK)]
public sealed partial class ZVMPacket_WARFARE_RECOVER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public WarfareSyncData warfareSyncData = new();
    public List<ZVMItemMiscData> costItemDataList = [];
}
