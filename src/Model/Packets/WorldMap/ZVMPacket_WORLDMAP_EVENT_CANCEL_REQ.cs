/*
 * Asks to cancel a city's event, which is not itself named.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_EVENT_CANCEL_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ : ISerializable
{
    public int cityID;
}
