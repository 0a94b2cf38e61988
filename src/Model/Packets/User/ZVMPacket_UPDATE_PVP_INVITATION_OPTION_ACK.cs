/*
 * Answers the change of the PvP invitation option with an error code and its value.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_PVP_INVITATION_OPTION_ACK)]
public sealed partial class ZVMPacket_UPDATE_PVP_INVITATION_OPTION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public PrivatePvpInvitation value;
}
