/*
 * Holds the news table and decides which entries run at a given time. LoadFromLua fills the
 * dictionary that the lookups share until a reload or Drop replaces it. SortByFilterType splits
 * the running entries into the board's two lists, while CheckNeedNewsPopup and KeepClosedUntil
 * read and write one stored time per user, which keeps the board from opening by itself.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>Which news and notices run, and whether the board should open by itself.</summary>
public static class ZVCNewsManager
{
    /// <summary>Under this name the board stores, in UTC ticks, until when the player wants to be left alone.</summary>
    public const string ZVM_LOCAL_SAVE_NEXT_NEWS_POPUP_SHOW_TIME = "ZVM_LOCAL_SAVE_NEXT_NEWS_POPUP_SHOW_TIME";

    static Dictionary<int, ZVCNewsTemplet> m_dicNewsTemplet = [];

    public static IReadOnlyDictionary<int, ZVCNewsTemplet> DicNewsTemplet => m_dicNewsTemplet;

    public static bool LoadFromLua()
    {
        m_dicNewsTemplet =
            ZVMTempletLoader.LoadDictionary(TableFiles.Scripts, "LUA_NEWS_TEMPLET", "NEWS_TEMPLET", ZVCNewsTemplet.LoadFromLUA) ?? [];
        var reversed = m_dicNewsTemplet.Values.Where(static news => news.m_DateStart > news.m_DateEnd).ToList();
        foreach (var news in reversed)
        {
            Log.Error(
                $"IDX {news.Idx} 의 StartDate가 EndDate보다 늦음 - {news.m_DateStart:d} ~ {news.m_DateEnd:d} filename:LUA_NEWS_TEMPLET key:{news.Idx}"
            );
        }

        // Reversed entries are logged but stay in the table; they only make the load report
        // failure, as an empty table does.
        return m_dicNewsTemplet.Count > 0 && reversed.Count == 0;
    }

    public static ZVCNewsTemplet? GetNewsTemplet(int idx) => m_dicNewsTemplet.GetValueOrDefault(idx);

    public static List<ZVCNewsTemplet> GetActivatedNewsTempletList() =>
        [.. m_dicNewsTemplet.Values.Where(static news => ServerClock.IsRunning(news.m_DateStartUtc, news.m_DateEndUtc))];

    /// <summary>Those that run at that UTC time, by order, then start, then index.</summary>
    public static void SortByFilterType(DateTime now, out List<ZVCNewsTemplet> lstNews, out List<ZVCNewsTemplet> lstNotice)
    {
        // The start is included and the end is not. With both dates unset the end is
        // DateTime.MinValue, which no time lies before, so the default pair is let through by a
        // test of its own. Entries of type NONE land in neither list.
        var running = m_dicNewsTemplet
            .Values.Where(news => news.m_DateStartUtc <= now && (now < news.m_DateEndUtc || (news.m_DateStart, news.m_DateEnd) == default))
            .OrderBy(static news => (news.m_Order, news.m_DateStart, news.Idx))
            .ToLookup(static news => news.m_FilterType);
        (lstNews, lstNotice) = ([.. running[eNewsFilterType.NEWS]], [.. running[eNewsFilterType.NOTICE]]);
    }

    /// <summary>A stored time that cannot be read counts as none.</summary>
    public static bool CheckNeedNewsPopup(DateTime now)
    {
        var stored = StoredSettings.Store.GetString(GetPreferenceString(ZVM_LOCAL_SAVE_NEXT_NEWS_POPUP_SHOW_TIME));
        // A stored time equal to now still keeps the board closed; it is due one tick later.
        return GetActivatedNewsTempletList().Count > 0
            && !(long.TryParse(stored, CultureInfo.InvariantCulture, out var ticks) && ticks >= now.Ticks);
    }

    public static void KeepClosedUntil(DateTime utc) =>
        StoredSettings.Store.SetString(
            GetPreferenceString(ZVM_LOCAL_SAVE_NEXT_NEWS_POPUP_SHOW_TIME),
            utc.Ticks.ToString(CultureInfo.InvariantCulture)
        );

    /// <summary>
    /// For user 42 the key is 42_ followed by the name; with no user it starts with the underscore.
    /// </summary>
    public static string GetPreferenceString(string baseName) =>
        FormattableString.Invariant($"{ZVCScenManager.CurrentUserData()?.m_UserUID}_{baseName}");

    [DropsTables]
    static void Drop() => m_dicNewsTemplet = [];
}
