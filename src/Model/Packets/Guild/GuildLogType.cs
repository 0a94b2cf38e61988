/*
 * Values follow declaration order, Normal 0 to BossClear 4; inserting shifts later ones.
 */
namespace ClientPacket.Guild;

public enum GuildLogType
{
    Normal,
    ArtifactAchieve,
    ArenaClear,
    BossAttack,
    BossClear,
}
