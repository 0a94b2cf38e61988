/*
 * Acknowledges the sending of an invitation, not the invited player's answer.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_INVITE_ACK)]
public sealed partial class ZVMPacket_PRIVATE_PVP_INVITE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
