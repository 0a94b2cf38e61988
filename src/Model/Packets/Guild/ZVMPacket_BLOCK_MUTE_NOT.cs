/*
 * Tells that a user is muted, and until which date.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_BLOCK_MUTE_NOT)]
public sealed partial class ZVMPacket_BLOCK_MUTE_NOT : ISerializable
{
    public long userUid;
    public DateTime endDate;
}
