/*
 * Asks to set the private PvP invitation option to a value.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ)]
public sealed partial class ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ : ISerializable
{
    public PrivatePvpInvitation value;
}
