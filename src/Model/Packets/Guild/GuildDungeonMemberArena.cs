/*
 * Records one guild member's grade in one arena and its date.
 */
namespace ClientPacket.Guild;

public sealed partial class GuildDungeonMemberArena : ISerializable
{
    public int arenaId;
    public int grade;
    public DateTime regDate;
}
