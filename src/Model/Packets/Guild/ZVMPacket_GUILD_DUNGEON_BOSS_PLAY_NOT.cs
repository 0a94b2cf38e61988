/*
 * Notifies that userUid has begun a play against the guild dungeon boss.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_BOSS_PLAY_NOT)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_NOT : ISerializable
{
    public long userUid;
}
