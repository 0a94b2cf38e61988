/*
 * Notifies that userUid has begun to play in the given arena.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_ARENA_PLAY_NOT)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_NOT : ISerializable
{
    public int arenaId;
    public long userUid;
}
