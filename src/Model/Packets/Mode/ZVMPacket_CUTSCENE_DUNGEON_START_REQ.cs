/*
 * Asks to start the cutscene dungeon with the given id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_CUTSCENE_DUNGEON_START_REQ)]
public sealed partial class ZVMPacket_CUTSCENE_DUNGEON_START_REQ : ISerializable
{
    public int dungeonID;
}
