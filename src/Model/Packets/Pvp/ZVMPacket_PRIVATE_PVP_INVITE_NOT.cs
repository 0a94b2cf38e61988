/*
 * Delivers an invitation with the sender's profile, the game rules and a timeout measured in
 * seconds.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_INVITE_NOT)]
public sealed partial class ZVMPacket_PRIVATE_PVP_INVITE_NOT : ISerializable
{
    public ZVMUserProfileData senderProfile = new();
    public int timeoutDurationSec;
    public ZVMPrivateGameConfig config = new();
}
