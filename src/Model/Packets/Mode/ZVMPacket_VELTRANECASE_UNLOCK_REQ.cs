/*
 * Asks to unlock the one dungeon named by id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_VELTRANECASE_UNLOCK_REQ)]
public sealed partial class ZVMPacket_VELTRANECASE_UNLOCK_REQ : ISerializable
{
    public int dungeonID;
}
