/*
 * Splits guild dungeon rewards into rank (0) and dungeon tries (1).
 */
namespace ClientPacket.Common;

public enum GuildDungeonRewardCategory
{
    RANK,
    DUNGEON_TRY,
}
