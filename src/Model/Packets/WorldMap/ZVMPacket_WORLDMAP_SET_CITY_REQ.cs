/*
 * Asks to open a city, with a flag for paying cash.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_SET_CITY_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_SET_CITY_REQ : ISerializable
{
    public int cityID;
    public bool isCash;
}
