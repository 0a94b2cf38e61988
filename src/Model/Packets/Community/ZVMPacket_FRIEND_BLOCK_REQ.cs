/*
 * Blocks a user by friend code, or unblocks when isCancel is true.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_BLOCK_REQ)]
public sealed partial class ZVMPacket_FRIEND_BLOCK_REQ : ISerializable
{
    public long friendCode;
    public bool isCancel;
}
