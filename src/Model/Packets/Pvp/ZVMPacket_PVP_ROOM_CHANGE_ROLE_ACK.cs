/*
 * Acknowledges a role change with a result code, without the new role.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_CHANGE_ROLE_ACK)]
public sealed partial class ZVMPacket_PVP_ROOM_CHANGE_ROLE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
