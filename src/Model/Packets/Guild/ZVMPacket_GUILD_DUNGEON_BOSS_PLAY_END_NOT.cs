/*
 * Reports a finished boss play: who played, damage dealt, health left on the stage's boss and
 * points.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT : ISerializable
{
    public long playedUserUid;
    public int bossStageId;
    public float damage;
    public float remainHp;
    public int point;
}
