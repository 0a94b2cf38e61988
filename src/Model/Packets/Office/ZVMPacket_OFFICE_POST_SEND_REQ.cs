/*
 * Asks to send an office post to the one user identified here.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_SEND_REQ)]
public sealed partial class ZVMPacket_OFFICE_POST_SEND_REQ : ISerializable
{
    public long receiverUserUid;
}
