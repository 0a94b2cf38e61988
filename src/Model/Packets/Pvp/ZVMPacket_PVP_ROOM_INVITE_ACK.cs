/*
 * Acknowledges the sending of a room invitation, not the invitee's answer.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_INVITE_ACK)]
public sealed partial class ZVMPacket_PVP_ROOM_INVITE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
