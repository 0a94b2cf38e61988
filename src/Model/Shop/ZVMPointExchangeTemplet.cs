/*
 * Ties a timed event to its mission tab, its point items and its shop tab, and finds the event
 * that runs at a given time. Values calls LoadOnce, which reads and joins the rows on first use.
 * Join resolves the interval and the missions that the row names by id, and PostJoin repeats this.
 * GetByTime then walks the rows by start date and takes the first one that IsActive accepts.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>An event in which the missions of one tab earn points, which one tab of the shop takes.</summary>
public sealed class ZVMPointExchangeTemplet : IZVMTempletEx
{
    readonly List<int> usePointId = [];
    string? openTag;
    /// <summary>
    /// Null until Join has run, and IsActive answers false as long as it is.
    /// </summary>
    ZVMMissionTabTemplet? missionTabTemplet;
    /// <summary>
    /// Set by Join when the tag of the mission tab is open; GetMissionTemplet searches this list
    /// and nothing else.
    /// </summary>
    List<ZVMMissionTemplet> missionLists = [];

    /// <summary>The earliest first. The table is read on first use, which must be after sign-in: it needs the intervals.</summary>
    public static IEnumerable<ZVMPointExchangeTemplet> Values
    {
        get
        {
            LoadOnce();
            return ZVMTempletContainer<ZVMPointExchangeTemplet>.Values.OrderBy(static row => row.StartDate);
        }
    }

    public int Key { get; private init; }

    public string? IntervalTag { get; private init; }

    public int MissionTabId { get; private init; }

    public string ShopTabStrId { get; private init; } = "";

    public int ShopTabSubIndex { get; private init; }

    public string BannerId { get; private init; } = "";

    public string BannerTitleId { get; private init; } = "";

    /// <summary>The layout of its popup.</summary>
    public string PrefabId { get; private init; } = "";

    /// <summary>The items that are its points.</summary>
    public IReadOnlyList<int> UsePointId => usePointId;

    /// <summary>
    /// The first id listed, or 0 for an empty list, which Validate reports.
    /// </summary>
    public int PointItemId => usePointId.FirstOrDefault();

    /// <summary>
    /// Starts as Unuseable so that Join can tell a failed lookup from a found interval.
    /// </summary>
    public ZVMIntervalTemplet IntervalTemplet { get; private set; } = ZVMIntervalTemplet.Unuseable;

    public DateTime StartDate => IntervalTemplet.StartDate;

    /// <summary>An event that names no interval never ends.</summary>
    public DateTime EndDate => IntervalTemplet.IsValid ? IntervalTemplet.EndDate : ServiceTime.Forever;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(openTag);

    /// <summary>
    /// Where events overlap, the one that starts first wins, because Values is sorted by start
    /// date. Null when none is active.
    /// </summary>
    public static ZVMPointExchangeTemplet? GetByTime(DateTime serviceTime) => Values.FirstOrDefault(row => row.IsActive(serviceTime));

    public static void LoadOnce()
    {
        // Keeps the table from being read again on each use of Values. The rows must be in the
        // container before the join, which works on them.
        if (!ZVMTempletContainer<ZVMPointExchangeTemplet>.HasValue)
        {
            TableFiles.Rows(LoadFromLua, "LUA_POINTEXCHANGE_TEMPLET", "POINTEXCHANGE_TEMPLET");
            ZVMTempletContainer<ZVMPointExchangeTemplet>.Join();
        }
    }

    public static ZVMPointExchangeTemplet? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMPointExchangeTemplet
        {
            Key = lua.GetInt32("PointExchangeID"),
            openTag = lua.GetString("OpenTag"),
            IntervalTag = lua.GetString("IntervalTag"),
            MissionTabId = lua.GetInt32("MissionTabID"),
            ShopTabStrId = lua.GetString("ShopTabStrID") ?? "",
            ShopTabSubIndex = lua.GetInt32("ShopTabID"),
            BannerId = lua.GetString("PointExchangeBannerID") ?? "",
            BannerTitleId = lua.GetString("PointExchangeBannerTitleID") ?? "",
            PrefabId = lua.GetString("PointExchangePrefabID") ?? "",
        };
        // Fills the list that the row already owns, which is why this stands outside the
        // initializer.
        lua.GetData("UsePointID", row.usePointId);
        return row;
    }

    /// <summary>Both ends are inside.</summary>
    public bool IsActive(DateTime serviceTime) =>
        EnableByTag && missionTabTemplet is { EnableByTag: true } && StartDate <= serviceTime && serviceTime <= EndDate;

    public ZVMMissionTemplet? GetMissionTemplet(int missionId) => missionLists.Find(mission => mission.m_MissionID == missionId);

    public void Join()
    {
        var name = $"[ZVMPointExchangeTemplet:{Key}]";
        IntervalTemplet = ZVMIntervalTemplet.Named(IntervalTag);
        // Compares with Unuseable instead of asking IsValid, because an event without an interval
        // is allowed and EndDate then gives it no end.
        Require(IntervalTemplet != ZVMIntervalTemplet.Unuseable, $"{name} 잘못된 interval id:{IntervalTag}");
        // IsActive compares with a single start and a single end, which cannot express a span that
        // repeats.
        Require(!IntervalTemplet.IsRepeatDate, $"{name} 반복 기간설정 사용 불가. id:{IntervalTag}");
        missionTabTemplet = ZVMMissionManager.GetMissionTabTemplet(MissionTabId);
        Require(missionTabTemplet is not null, $"{name} missionTabTemplet이 존재하지 않음. missionTabId:{MissionTabId}");
        // For a closed tab the missions are not fetched, so their absence is not reported.
        // IsActive refuses such an event anyway.
        if (missionTabTemplet is { EnableByTag: true })
        {
            missionLists = ZVMMissionManager.GetMissionTempletListByType(MissionTabId);
            Require(missionLists.Count > 0, $"{name} 실제 미션이 없음. missionTabId:{MissionTabId}");
        }
    }

    /// <summary>A later sign-in may bring other dates.</summary>
    public void PostJoin() => Join();

    public void Validate()
    {
        // Needs its own check, because TrueForAll below is true for an empty list.
        Require(usePointId.Count > 0, $"[ZVMPointExchangeTemplet:{Key}] 이벤트에 사용되는 uesPointId 정보가 없음.");
        Require(
            usePointId.TrueForAll(static id => ZVMItemManager.GetItemMiscTempletByID(id) is { EnableByTag: true }),
            $"[ZVMPointExchangeTemplet:{Key}] 이벤트에 사용되는 재화가 존재하지 않거나 활성화되지 않음. usePointId:{string.Join(',', usePointId)}"
        );
    }
}
