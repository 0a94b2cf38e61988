/*
 * Delivers a room invitation: the private PvP invite fields, timeout in seconds included, plus a
 * preferred role.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_INVITE_NOT)]
public sealed partial class ZVMPacket_PVP_ROOM_INVITE_NOT : ISerializable
{
    public ZVMUserProfileData senderProfile = new();
    public int timeoutDurationSec;
    public ZVMPrivateGameConfig config = new();
    public PvpPlayerRole preferRole;
}
