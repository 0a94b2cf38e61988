/*
 * Keeps the guild levels in a static array sorted by level and turns total experience into a
 * level. Join must run once the GuildExpTemplet rows are in their container and before any
 * calculation; Validate then checks the steps between neighbours, and Drop empties the array.
 * While it is empty, the highest level is 1 and its total is 0.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>From a guild's total experience to its level.</summary>
public static class GuildLevelTemplet
{
    static GuildExpTemplet[] ExpTemplets = [];

    public static int MaxLevel => ExpTemplets.LastOrDefault()?.GuildLevel ?? 1;

    public static long MaxExpCumulated => ExpTemplets.LastOrDefault()?.GuildExpCumulated ?? 0;

    public static void Join()
    {
        var rows = ZVMTempletContainer<GuildExpTemplet>.Values;
        // Levels must lie between 1 and the number of rows, so with distinct levels a gap shows as
        // a number too high: of 1, 2 and 4, the 4 exceeds 3 and is reported and left out.
        var byFit = rows.ToLookup(row => row.GuildLevel >= 1 && row.GuildLevel <= rows.Count);
        foreach (var row in byFit[false])
        {
            Add($"[GuildLevel] exp templet has invalid level data:{row.GuildLevel}");
        }

        ExpTemplets = [.. byFit[true].OrderBy(static row => row.GuildLevel)];
    }

    /// <summary>With the experience gathered within that level, which is 0 once the last is completed.</summary>
    public static (int Level, long Exp) CalculateCurrentLevel(long totalExp)
    {
        var completed = 0L;
        foreach (var row in ExpTemplets)
        {
            // Totals are exclusive upper bounds. With totals 100 and 250, 120 gives level 2 with
            // 20, exactly 100 gives level 2 with 0, and 250 leaves the loop for the last level
            // with 0.
            if (totalExp < row.GuildExpCumulated)
            {
                return (row.GuildLevel, totalExp - completed);
            }

            completed = row.GuildExpCumulated;
        }

        return (MaxLevel, 0);
    }

    public static void Validate()
    {
        foreach (var (last, next) in ExpTemplets.Zip(ExpTemplets.Skip(1)))
        {
            var name = $"[GuildLevel:{next.GuildLevel}]";
            Rises(nameof(next.GuildExpRequired), last.GuildExpRequired, next.GuildExpRequired, atLeast: 1);
            Rises(nameof(next.GuildExpCumulated), last.GuildExpCumulated, next.GuildExpCumulated, atLeast: 1);
            Rises(nameof(next.MaxMemberCount), last.MaxMemberCount, next.MaxMemberCount, atLeast: 0);
            Rises(nameof(next.WelfarePoint), last.WelfarePoint, next.WelfarePoint, atLeast: 0);
            // Totals must add up exactly: 100 before and 150 required call for 250.
            var sum = last.GuildExpCumulated + next.GuildExpRequired;
            Require(sum == next.GuildExpCumulated, $"{name} calculated({sum}) != currentLevel.GuildExpCumulated:{next.GuildExpCumulated}");

            // An atLeast of 1 demands a strict rise, while 0 also lets equal values pass.
            void Rises(string column, long from, long to, int atLeast) =>
                Require(to - from >= atLeast, $"{name} prevLevel.{column}({from}) >= currentLevel.{column}:{to}");
        }
    }

    [DropsTables]
    public static void Drop() => ExpTemplets = [];
}
