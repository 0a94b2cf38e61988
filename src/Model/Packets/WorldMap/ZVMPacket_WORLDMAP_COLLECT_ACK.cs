/*
 * Answers a collect request with the items collected, a list that starts empty.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_COLLECT_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_COLLECT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> collectItemDataList = [];
}
