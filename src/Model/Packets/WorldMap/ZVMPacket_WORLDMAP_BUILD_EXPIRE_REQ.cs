/*
 * Asks to remove a building, named by city and building ID.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_BUILD_EXPIRE_REQ : ISerializable
{
    public int cityID;
    public int buildID;
}
