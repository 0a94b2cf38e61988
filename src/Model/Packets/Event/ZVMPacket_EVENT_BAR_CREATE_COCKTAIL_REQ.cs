/*
 * Asks to make count cocktails of the kind that cocktailItemId names.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ)]
public sealed partial class ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ : ISerializable
{
    public int cocktailItemId;
    public int count;
}
