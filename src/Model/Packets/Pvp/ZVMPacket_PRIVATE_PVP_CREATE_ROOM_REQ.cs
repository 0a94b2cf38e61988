/*
 * Asks to create a private room with the given game rules.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ : ISerializable
{
    public ZVMPrivateGameConfig config = new();
}
