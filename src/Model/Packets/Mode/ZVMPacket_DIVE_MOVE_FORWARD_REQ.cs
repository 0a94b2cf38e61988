/*
 * Asks to advance the dive into the slot with the given index.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_MOVE_FORWARD_REQ)]
public sealed partial class ZVMPacket_DIVE_MOVE_FORWARD_REQ : ISerializable
{
    public int slotIndex;
}
