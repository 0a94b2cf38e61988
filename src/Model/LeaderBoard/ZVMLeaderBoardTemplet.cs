/*
 * Holds one leaderboard row read from a Lua table and finds rows among the loaded ones.
 * LoadFromLUA checks the contents version, fills the optional columns with fallbacks and the four
 * others by reference, then passes the combined outcome to the reader's Whole. Find searches the
 * shared container by tab and criteria, while Key exposes the board id.
 */
namespace Veltrane.Model;

/// <summary>One ranking, and its place among the tabs of the leaderboard screen.</summary>
public sealed class ZVMLeaderBoardTemplet : IZVMTemplet
{
    /// <summary>
    /// These four are fields because LoadFromLUA passes them by ref or out, which a property does
    /// not allow.
    /// </summary>
    public int m_BoardID;
    public LeaderBoardType m_BoardTab = LeaderBoardType.BT_NONE;
    public int m_BoardTabSubIndex;
    public string m_BoardTabName = "";

    public int Key => m_BoardID;

    public int m_OrderList { get; private init; }

    public LayoutType m_LayoutType { get; private init; }

    /// <summary>Which ranking of its kind: a palace, a guild season or a stage.</summary>
    public int m_BoardCriteria { get; private init; }

    public string? m_BoardTitle { get; private init; }

    public string? m_BoardDesc { get; private init; }

    public string? m_BoardTabIcon { get; private init; }

    public string? m_BoardBackgroundImg { get; private init; }

    public string? m_BoardPopupTitle { get; private init; }

    public string? m_BoardPopupName { get; private init; }

    public string? m_BoardPopupDesc { get; private init; }

    public string? m_BoardPopupImg { get; private init; }

    /// <summary>
    /// Matches by tab and criteria, not by key. A criteria of 0 also matches rows that leave that
    /// column out, since 0 is its fallback.
    /// </summary>
    public static ZVMLeaderBoardTemplet? Find(LeaderBoardType type, int criteria) =>
        ZVMTempletContainer<ZVMLeaderBoardTemplet>.Find(board => board.m_BoardTab == type && board.m_BoardCriteria == criteria);

    public static ZVMLeaderBoardTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row that fails the version check gives null before its columns are read.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMLeaderBoardTemplet
        {
            m_OrderList = lua.GetInt32("m_OrderList", 0),
            m_LayoutType = lua.GetEnum("m_LayoutType", LayoutType.NONE),
            m_BoardCriteria = lua.GetInt32("m_BoardCriteria", 0),
            m_BoardTitle = lua.GetString("m_BoardTitle", null),
            m_BoardDesc = lua.GetString("m_BoardDesc", null),
            m_BoardTabIcon = lua.GetString("m_BoardTabIcon", null),
            m_BoardBackgroundImg = lua.GetString("m_BoardBackgroundImg", null),
            m_BoardPopupTitle = lua.GetString("m_BoardPopupTitle", null),
            m_BoardPopupName = lua.GetString("m_BoardPopupName", null),
            m_BoardPopupDesc = lua.GetString("m_BoardPopupDesc", null),
            m_BoardPopupImg = lua.GetString("m_BoardPopupImg", null),
        };
        // The single & evaluates all four operands, so a row lacking m_BoardID still has its other
        // columns read. With && the first failure would leave the later ones unread.
        var isWhole =
            lua.GetData("m_BoardID", ref row.m_BoardID)
            & lua.GetDataEnum("m_BoardTab", out row.m_BoardTab)
            & lua.GetData("m_BoardTabSubIndex", ref row.m_BoardTabSubIndex)
            & lua.GetData("m_BoardTabName", ref row.m_BoardTabName);
        return lua.Whole(isWhole, row);
    }
}
