/*
 * Holds the display row of an episode: its texts, images and tab settings, with the open tags and
 * the interval that decide when it is offered. LoadFromLUA fills the row, JoinIntervalTemplet then
 * swaps the interval's name for its templet, and Validate checks the id. Before the join
 * IntervalTemplet is the Invalid one, so a limited episode looks unlimited; IsOpen and the two
 * dates are to be read only after it.
 */
namespace Veltrane.Model;

/// <summary>When an episode is offered, and how its screen looks.</summary>
public sealed class ZVMEpisodeSubTemplet : IZVMTempletEx
{
    string m_OpenTag = "";
    string m_DifficultyOpenTag = "";
    string m_CollectionOpenTag = "";
    /// <summary>
    /// From the m_DateStrID column. Empty means that the row names no interval, and the join then
    /// leaves IntervalTemplet as it is.
    /// </summary>
    string intervalId = "";

    public int m_EpisodeID;
    public string m_EpisodeStrID = "";
    public string m_Stage_Viewer_Prefab = "";
    public string m_EpisodeDesc = "";
    public string m_EpisodeDescSub = "";
    public int m_SortIndex;
    public bool m_bHideActTab;

    public int Key => m_EpisodeID;

    /// <summary>The tab that its shop button opens.</summary>
    public string ShopShortcut { get; private init; } = "";

    public string ButtonShortCutImage { get; private init; } = "";

    public ZVM_SHORTCUT_TYPE ButtonShortCutType { get; private init; }

    public string ButtonShortCutDesc { get; private init; } = "";

    public string ButtonShortCutParam { get; private init; } = "";

    public string BGImageTitle { get; private init; } = "";

    public string BGImageBG { get; private init; } = "";

    /// <summary>The illustration of whoever stands on its poster; empty for nobody.</summary>
    public string CoverIllust { get; private init; } = "";

    public string DefaultSubTabIcon { get; private init; } = "";

    public string SelectSubTabIcon { get; private init; } = "";

    public EPISODE_SCROLL_TYPE ScrollType { get; private init; }

    /// <summary>The items that the top bar shows.</summary>
    public List<int> ResourceIdList { get; } = [];

    /// <summary>
    /// Starts as the Invalid templet instead of null, so HasEventTimeLimit and the date properties
    /// need no null check.
    /// </summary>
    public ZVMIntervalTemplet IntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool DifficultyEnableByTag => ZVMOpenTagManager.IsOpened(m_DifficultyOpenTag);

    public bool CollectionEnableByTag => ZVMOpenTagManager.IsOpened(m_CollectionOpenTag);

    public bool HasEventTimeLimit => IntervalTemplet.IsValid;

    /// <summary>
    /// Converted from the interval's own date, because IsOpen compares it with ServerClock.UtcNow.
    /// It says something only while HasEventTimeLimit is true.
    /// </summary>
    public DateTime EpisodeDateStartUtc => ServiceTime.ToUtcTime(IntervalTemplet.StartDate);

    public DateTime EpisodeDateEndUtc => ServiceTime.ToUtcTime(IntervalTemplet.EndDate);

    /// <summary>
    /// The start counts as open and the end does not: an interval from 10:00 to 12:00 UTC is open
    /// at 10:00:00 and closed at 12:00:00. Without an interval the tag alone decides.
    /// </summary>
    public bool IsOpen =>
        EnableByTag && (!HasEventTimeLimit || (EpisodeDateStartUtc <= ServerClock.UtcNow && ServerClock.UtcNow < EpisodeDateEndUtc));

    public static ZVMEpisodeSubTemplet? Find(int episodeId) => ZVMTempletContainer<ZVMEpisodeSubTemplet>.Find(episodeId);

    public static ZVMEpisodeSubTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row that fails the version check gives null before its other columns are read here.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // The difficulty tag is read only if the data format has this change; otherwise it stays
        // empty.
        var hasDifficultyTag = ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_DIFFICULTY);
        var row = new ZVMEpisodeSubTemplet
        {
            m_OpenTag = lua.GetText("m_OpenTag"),
            m_DifficultyOpenTag = hasDifficultyTag ? lua.GetText("m_DifficultyOpenTag") : "",
            m_CollectionOpenTag = lua.GetText("m_CollectionOpenTag"),
            ShopShortcut = lua.GetString("m_ShopShortcut", "TAB_NONE")!,
            ButtonShortCutImage = lua.GetText("m_Button_Image"),
            ButtonShortCutType = lua.GetEnum("m_ButtonShortCutType", ZVM_SHORTCUT_TYPE.SHORTCUT_NONE),
            ButtonShortCutDesc = lua.GetText("m_ButtonShortCutDesc"),
            ButtonShortCutParam = lua.GetText("m_ButtonShortCut"),
            BGImageTitle = lua.GetText("m_BG_Image_Title"),
            BGImageBG = lua.GetText("m_BG_Image_BG"),
            CoverIllust = lua.GetText("m_CoverIllust"),
            m_Stage_Viewer_Prefab = lua.GetText("m_Stage_Viewer_Prefab"),
            m_EpisodeDesc = lua.GetText("m_EpisodeDesc_1"),
            m_EpisodeDescSub = lua.GetText("m_EpisodeDesc_2"),
            DefaultSubTabIcon = lua.GetText("m_DefaultSubTabIcon"),
            SelectSubTabIcon = lua.GetText("m_SelectSubTabIcon"),
            intervalId = lua.GetText("m_DateStrID"),
            ScrollType = lua.GetEnum("m_Scroll_Type", EPISODE_SCROLL_TYPE.HORIZONTAL),
            m_SortIndex = lua.GetInt32("m_SortIndex", 0),
            m_bHideActTab = lua.GetBoolean("m_bHideActTab", false),
        };
        // The list is get-only and filled in place, so the row has to exist before this call.
        lua.GetData("m_ResourceTypeID", row.ResourceIdList);
        // The single & runs both reads even if the first fails. The row is kept only when both
        // return true; one id without the other gives null.
        return lua.GetData("m_EpisodeID", ref row.m_EpisodeID) & lua.GetData("m_EpisodeStrID", ref row.m_EpisodeStrID) ? row : null;
    }

    public void PostJoin() => JoinIntervalTemplet();

    public void JoinIntervalTemplet()
    {
        if (intervalId.Length == 0)
        {
            return;
        }

        // An unknown name falls back to Invalid, which makes HasEventTimeLimit false, and the
        // first check below reports it. A repeating interval is refused as well, since the date
        // properties read a single start and end.
        IntervalTemplet = ZVMIntervalTemplet.Find(intervalId) ?? ZVMIntervalTemplet.Invalid;
        ZVMTempletError.Require(HasEventTimeLimit, $"[ZVMEpisodeSubTemplet:{m_EpisodeStrID}] 잘못된 interval id:{intervalId}");
        ZVMTempletError.Require(
            !IntervalTemplet.IsRepeatDate,
            $"[ZVMEpisodeSubTemplet:{m_EpisodeStrID}] 반복 기간설정 사용 불가. id:{intervalId}"
        );
    }

    public void Validate()
    {
        // LoadFromLUA has already dropped rows whose id could not be read, so this stops on an id
        // that the table gives as zero or negative.
        if (m_EpisodeID <= 0)
        {
            Log.ErrorAndExit(
                $"[ZVMEpisodeSubTemplet] 이벤트 던전 아이디 정보가 존재하지 않음 m_EpisodeID : {m_EpisodeID}, m_EpisodeStrID : {m_EpisodeStrID}"
            );
        }
    }
}
