/*
 * Asks for the event bar reward tied to one cocktail item.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BAR_GET_REWARD_REQ)]
public sealed partial class ZVMPacket_EVENT_BAR_GET_REWARD_REQ : ISerializable
{
    public int cocktailItemId;
}
