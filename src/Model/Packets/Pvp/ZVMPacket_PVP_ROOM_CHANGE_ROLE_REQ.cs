/*
 * Asks to become a player or an observer in the room.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_ROOM_CHANGE_ROLE_REQ)]
public sealed partial class ZVMPacket_PVP_ROOM_CHANGE_ROLE_REQ : ISerializable
{
    public PvpPlayerRole role;
}
