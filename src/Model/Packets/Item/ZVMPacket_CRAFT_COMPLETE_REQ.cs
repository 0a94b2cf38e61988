/*
 * Asks to complete the craft in the slot at this index.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CRAFT_COMPLETE_REQ)]
public sealed partial class ZVMPacket_CRAFT_COMPLETE_REQ : ISerializable
{
    public byte index;
}
