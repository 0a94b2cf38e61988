/*
 * Sorts five members by each option and compares the names in order. Their values are chosen so
 * that grades and points tie, which makes the second criterion visible.
 */
using ClientPacket.Guild;
using static ClientPacket.Guild.GuildMemberGrade;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client.Tests;

public class GuildMemberOrderTests
{
    /// <summary>
    /// Must stand before the members: static fields are set in the order of the text, and Someone
    /// counts back from this day.
    /// </summary>
    static readonly DateTime today = new(2026, 5, 4);

    static readonly ZVMGuildMemberData[] members =
    [
        Someone("Ann", Member, weekly: 30, total: 900, daysAway: 2),
        Someone("Bo", Staff, weekly: 30, total: 100, daysAway: 0),
        Someone("Cy", Master, weekly: 10, total: 500, daysAway: 5),
        Someone("Di", Staff, weekly: 50, total: 500, daysAway: 1),
        Someone("Ed", Member, weekly: 10, total: 100, daysAway: 3),
    ];

    /// <summary>
    /// Between equal points the higher grade comes first in both directions: Bo, Staff, precedes
    /// Ann at 30 whether the list rises or falls. Guild_Grade_Low, in contrast, is the full reverse
    /// of Guild_Grade_High, where the points decide within a grade.
    /// </summary>
    [Theory]
    [InlineData(eSortOption.Guild_Grade_High, "Cy Di Bo Ann Ed")]
    [InlineData(eSortOption.Guild_Grade_Low, "Ed Ann Bo Di Cy")]
    [InlineData(eSortOption.Guild_WeeklyPoint_High, "Di Bo Ann Cy Ed")]
    [InlineData(eSortOption.Guild_WeeklyPoint_Low, "Cy Ed Bo Ann Di")]
    [InlineData(eSortOption.Guild_TotalPoint_High, "Ann Cy Di Bo Ed")]
    [InlineData(eSortOption.Guild_TotalPoint_Low, "Bo Ed Cy Di Ann")]
    [InlineData(eSortOption.LoginTime_Latly, "Bo Di Ann Ed Cy")]
    [InlineData(eSortOption.LoginTime_Old, "Cy Ed Ann Di Bo")]
    public void Points_and_visits_order_the_members_and_grades_decide_between_equals(eSortOption option, string names) =>
        Assert.Equal(
            names,
            string.Join(' ', GuildMemberOrder.Sort(members, option).Select(static member => member.commonProfile.nickname))
        );

    static ZVMGuildMemberData Someone(string name, GuildMemberGrade grade, long weekly, long total, int daysAway) =>
        new()
        {
            commonProfile = new() { nickname = name },
            grade = grade,
            weeklyContributionPoint = weekly,
            totalContributionPoint = total,
            lastOnlineTime = today.AddDays(-daysAway),
        };
}
