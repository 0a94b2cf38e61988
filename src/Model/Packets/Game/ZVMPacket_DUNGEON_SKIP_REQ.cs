/*
 * Asks to skip a dungeon with the listed units; skip starts at 1, so an untouched request means
 * one.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_DUNGEON_SKIP_REQ)]
public sealed partial class ZVMPacket_DUNGEON_SKIP_REQ : ISerializable
{
    public int dungeonId;
    public int skip = 1;
    public List<long> unitUids = [];
}
