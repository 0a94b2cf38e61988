using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

/// <summary>Which rankings there are to see, and how their rows share the cells of a list.</summary>
public static class BoardLists
{
    const int Podium = 3;

    public static IEnumerable<LeaderBoardType> Types =>
        ZVMTempletContainer<ZVMLeaderBoardTemplet>
            .Values.Where(static board => board.m_BoardTabSubIndex == 0)
            .Select(static board => board.m_BoardTab)
            .Distinct()
            .Where(IsOffered);

    /// <summary>The first of several is their heading, and has no ranking of its own.</summary>
    public static List<ZVMLeaderBoardTemplet> Of(LeaderBoardType type) =>
        !IsOffered(type)
            ? []
            :
            [
                .. ZVMTempletContainer<ZVMLeaderBoardTemplet>
                    .Values.Where(board => board.m_BoardTab == type)
                    .OrderByDescending(IsOfThisSeason())
                    .DistinctBy(static board => board.m_BoardTabSubIndex)
                    .OrderByDescending(static board => board.m_OrderList)
                    .ThenBy(static board => board.m_BoardTabSubIndex)
                    .ThenBy(static board => board.m_BoardID),
            ];

    /// <summary>The best three share a cell.</summary>
    public static int CountCells(LayoutType layout, int rows) =>
        layout switch
        {
            LayoutType.TOP_3_AND_RANKING => rows == 0 ? 0 : Math.Max(rows - Podium + 1, 1),
            LayoutType.TOP_3_ONLY => (rows + Podium - 1) / Podium,
            LayoutType.NORMAL => rows,
            _ => 0,
        };

    public static (int FirstRow, bool IsPodium) RowsOf(LayoutType layout, int cell) =>
        layout switch
        {
            LayoutType.TOP_3_ONLY => (cell * Podium, true),
            LayoutType.TOP_3_AND_RANKING when cell > 0 => (cell + Podium - 1, false),
            LayoutType.TOP_3_AND_RANKING => (0, true),
            _ => (cell, false),
        };

    /// <summary>The guilds' seasons share a place, in which the running one stands for all.</summary>
    static Func<ZVMLeaderBoardTemplet, bool> IsOfThisSeason()
    {
        var season = GuildDungeonTempletManager.GetCurrentSeasonTemplet(ServiceTime.Recent)?.SeasonId;
        return board => board.m_BoardTab == BT_GUILD && board.m_BoardCriteria == season;
    }

    static bool IsOffered(LeaderBoardType type) => type != BT_GUILD || ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_RANKING);
}
