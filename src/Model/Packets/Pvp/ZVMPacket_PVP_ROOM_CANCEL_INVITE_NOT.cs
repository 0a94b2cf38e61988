/*
 * Notifies that a room invitation was cancelled, with the user and the reason.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_CANCEL_INVITE_NOT)]
public sealed partial class ZVMPacket_PVP_ROOM_CANCEL_INVITE_NOT : ISerializable
{
    public long targetUserUid;
    public PrivatePvpCancelType cancelType;
}
