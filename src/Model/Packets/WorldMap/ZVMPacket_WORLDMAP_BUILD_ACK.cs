/*
 * Answers a build request with the city, the building and the items paid for it.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_BUILD_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_BUILD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public int buildID;
    public List<ZVMItemMiscData> costItemDataList = [];
}
