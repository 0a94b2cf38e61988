/*
 * Carries one row of the news table, with its dates as written and, worked out on each access, in
 * UTC. LoadFromLUA turns away rows that fail the contents version check, lets title, contents,
 * banner, dates and shortcut be absent, and demands the rest.
 */
namespace Veltrane.Client;

/// <summary>An entry of the news board.</summary>
public sealed class ZVCNewsTemplet : IZVMTemplet
{
    public int Idx;
    public int m_Order;

    /// <summary>In service time, like the end; both unset for an entry that always runs.</summary>
    public DateTime m_DateStart;

    public DateTime m_DateEnd;
    public bool m_bDateAlert;
    public eNewsFilterType m_FilterType;
    public string m_TabImage = "";
    public string m_Title = "";
    public string m_Contents = "";
    public string m_BannerImage = "";
    public ZVM_SHORTCUT_TYPE m_ShortCutType;
    public string m_ShortCut = "";

    public int Key => Idx;

    public DateTime m_DateStartUtc => ToUtc(m_DateStart);

    public DateTime m_DateEndUtc => ToUtc(m_DateEnd);

    public static ZVCNewsTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var news = new ZVCNewsTemplet
        {
            m_DateStart = lua.GetDateTime("m_DateStart", DateTime.MinValue),
            m_DateEnd = lua.GetDateTime("m_DateEnd", DateTime.MinValue),
            m_Title = lua.GetText("m_Title"),
            m_Contents = lua.GetText("m_Contents"),
            m_BannerImage = lua.GetText("m_BannerImage"),
            m_ShortCutType = lua.GetEnum("m_ShortCutType", ZVM_SHORTCUT_TYPE.SHORTCUT_NONE),
            m_ShortCut = lua.GetText("m_ShortCut"),
        };
        // These five columns are required, and the first one missing makes the row null. The
        // filter column is read as m_FliterType, spelled unlike the field, so the table has to
        // match that spelling.
        return
            lua.GetData("Idx", ref news.Idx)
            && lua.GetData("m_Order", ref news.m_Order)
            && lua.GetData("m_bDateAlert", ref news.m_bDateAlert)
            && lua.GetData("m_FliterType", out news.m_FilterType)
            && lua.GetData("m_TabImage", ref news.m_TabImage)
            ? news
            : null;
    }

    /// <summary>
    /// MinValue is what a missing date loads as. Both extremes pass unchanged, since a time zone
    /// shift could carry them outside what DateTime can hold.
    /// </summary>
    static DateTime ToUtc(DateTime date) => date == DateTime.MinValue || date == DateTime.MaxValue ? date : ServiceTime.ToUtcTime(date);
}
