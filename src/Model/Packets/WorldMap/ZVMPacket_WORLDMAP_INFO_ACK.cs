/*
 * Answers the world map request with all its cities in one object.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_INFO_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_INFO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMWorldMapData worldMapData = new();
}
