/*
 * Asks to withdraw the room invitation for the user identified by uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ)]
public sealed partial class ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ : ISerializable
{
    public long targetUserUid;
}
