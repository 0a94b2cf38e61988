/*
 * Asks to remove the event dungeon of the given city.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ : ISerializable
{
    public int cityID;
}
