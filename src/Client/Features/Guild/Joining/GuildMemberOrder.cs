using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The orders of the list of members. Equals stand as the guild's record has them.</summary>
public static class GuildMemberOrder
{
    public static List<ZVMGuildMemberData> Sort(IEnumerable<ZVMGuildMemberData> members, eSortOption option) =>
        [
            .. option switch
            {
                eSortOption.Guild_Grade_Low => members.OrderByDescending(Grade).ThenBy(Total),
                eSortOption.Guild_WeeklyPoint_High => members.OrderByDescending(Weekly).ThenBy(Grade),
                eSortOption.Guild_WeeklyPoint_Low => members.OrderBy(Weekly).ThenBy(Grade),
                eSortOption.Guild_TotalPoint_High => members.OrderByDescending(Total).ThenBy(Grade),
                eSortOption.Guild_TotalPoint_Low => members.OrderBy(Total).ThenBy(Grade),
                eSortOption.LoginTime_Latly => members.OrderByDescending(static member => member.lastOnlineTime),
                eSortOption.LoginTime_Old => members.OrderBy(static member => member.lastOnlineTime),
                _ => members.OrderBy(Grade).ThenByDescending(Total),
            },
        ];

    /// <summary>The master first.</summary>
    static GuildMemberGrade Grade(ZVMGuildMemberData member) => member.grade;

    static long Weekly(ZVMGuildMemberData member) => member.weeklyContributionPoint;

    static long Total(ZVMGuildMemberData member) => member.totalContributionPoint;
}
