/*
 * Answers the removal of a building from a city; the item data may be null.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_BUILD_EXPIRE_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_BUILD_EXPIRE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public int buildID;
    public ZVMItemMiscData? itemData;
}
