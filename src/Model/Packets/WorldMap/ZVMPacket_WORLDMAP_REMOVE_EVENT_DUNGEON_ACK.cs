/*
 * Answers the removal of an event dungeon with an error code and the city.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
}
