using static Veltrane.Client.ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE;

namespace Veltrane.Client;

/// <summary>The hall of the player's guild: a banner that tells of it, and the page that is open below.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_LOBBY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIGuildLobby : SingleScreen<ZVCUIGuildLobby>
{
    static readonly int[] resources = [ZVMMain.IMI_GUILD_POINT, ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_QUARTZ];

    /// <summary>The pages that the keys step through. The management has its own button.</summary>
    static readonly GUILD_LOBBY_UI_TYPE[] cycle = [Info, Member, Mission, Point, Ranking];

    public List<ZVCUIGuildLobbyTab> m_lstTab = null!;
    public ZVCUIGuildLobbyInfo m_GuildLobbyInfo = null!;
    public ZVCUIGuildLobbyMember m_GuildLobbyMember = null!;
    public ZVCUIGuildLobbyMission m_GuildLobbyMission = null!;
    public ZVCUIGuildLobbyWelfare m_GuildLobbyWelfare = null!;
    public ZVCUIGuildLobbyRank m_GuildLobbyRank = null!;
    public ZVCUIGuildLobbyManage m_GuildLobbyManage = null!;

    /// <summary>In place of a page that is not open to the player yet.</summary>
    public SceneObject m_objNone = null!;

    GUILD_LOBBY_UI_TYPE m_CurrentUIType;

    public enum GUILD_LOBBY_UI_TYPE
    {
        None,
        Info,
        Member,
        Mission,
        Point,
        Ranking,
        Manage,

        /// <summary>No page: how people are listed who can be invited.</summary>
        Invite,
    }

    public override string MenuName => ZVCUtilString.GET_STRING_CONSORTIUM_INTRO;

    public override string GuideTempletID => "ARTICLE_GUILD_INFORMATION";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => resources;

    static GuildMemberGrade? MyGrade => ZVCGuildManager.Me?.grade;

    (GUILD_LOBBY_UI_TYPE Type, Component Page)[] Pages =>
        [
            (Info, m_GuildLobbyInfo),
            (Member, m_GuildLobbyMember),
            (Mission, m_GuildLobbyMission),
            (Point, m_GuildLobbyWelfare),
            (Ranking, m_GuildLobbyRank),
            (Manage, m_GuildLobbyManage),
        ];

    /// <summary>The content that must be open for a page; null for a page that everybody has.</summary>
    public static ContentsType? ContentOf(GUILD_LOBBY_UI_TYPE type) =>
        type switch
        {
            Mission => ContentsType.GUILD_MISSION,
            Point => ContentsType.GUILD_POINT,
            Ranking => ContentsType.GUILD_RANKING,
            _ => null,
        };

    public void Open(GUILD_LOBBY_UI_TYPE reservedTab)
    {
        if (ZVCGuildManager.MyGuildData is not { } guild)
        {
            Log.Error("길드정보 없음");
            Object.Hide();
            GoHome();
            return;
        }

        SetGuildBasicData(guild);
        CountNews();
        m_CurrentUIType = None;
        // The list of members is laid out by its own size, which it has only once it is shown.
        Object.Show();
        OnClickTab(reservedTab, bForce: false);
        UIOpened();
        m_tAttendedAt = default;
        Attend();
    }

    public void OpenShop() => m_GuildLobbyInfo.OpenShop();

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_CurrentUIType = None;
    }

    public override void UnHide()
    {
        base.UnHide();
        m_lstTab.ForEach(static tab => tab.CheckRedDot());
        m_lstTab.ForEach(static tab => tab.UpdateState());
        if (m_CurrentUIType == Mission)
        {
            m_GuildLobbyMission.SetData();
        }
    }

    public override void OnBackButton() => GoHome();

    public override void OnCompanyBuffUpdate(ZVMUserData userData)
    {
        base.OnCompanyBuffUpdate(userData);
        if (m_CurrentUIType == Point)
        {
            OnClickTab(Point, bForce: true);
        }
    }

    public override void OnGuildDataChanged()
    {
        if (ZVCGuildManager.MyGuildData is { } guild && m_CurrentUIType != None)
        {
            SetGuildBasicData(guild);
            // The player may have handed the guild over.
            var isShutOut = m_CurrentUIType == Manage && MyGrade != GuildMemberGrade.Master;
            OnClickTab(isShutOut ? Info : m_CurrentUIType, bForce: true);
        }
    }

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        var place = Array.IndexOf(cycle, m_CurrentUIType);
        switch (hotkey)
        {
            case HotkeyEventType.PrevTab or HotkeyEventType.NextTab when place >= 0:
                var step = hotkey == HotkeyEventType.NextTab ? 1 : cycle.Length - 1;
                OnClickTab(cycle[(place + step) % cycle.Length], bForce: false);
                return true;
            case HotkeyEventType.ShowHotkey when m_lstTab is [var first, ..]:
                ZVCUIComHotkeyDisplay.OpenInstance(first.m_tgl.m_ToggleGroup?.Object ?? first.Object, [HotkeyEventType.NextTab]);
                return false;
            default:
                return false;
        }
    }

    protected override void InitUI()
    {
        m_lstTab.ForEach(tab => tab.InitUI(OnClickTab));
        m_GuildLobbyInfo.InitUI();
        m_GuildLobbyMember.InitUI();
        m_GuildLobbyManage.InitUI();
        m_GuildLobbyWelfare.InitUI();
        m_GuildLobbyMission.InitUI();
        m_GuildLobbyRank.InitUI();
        InitBanner();
    }

    static void GoHome() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true);

    void OnClickTab(GUILD_LOBBY_UI_TYPE type, bool bForce)
    {
        if (type == m_CurrentUIType && !bForce)
        {
            return;
        }

        m_CurrentUIType = type;
        var isOpen = ContentOf(type) is not { } content || ZVCContentManager.IsContentsUnlocked(content);
        foreach (var (own, page) in Pages)
        {
            page.Object.SetActive(own == type && isOpen);
        }

        m_objNone.SetActive(!isOpen);
        // The management page has the same button.
        m_btnBreakup.Object.SetActive(type != Manage);
        m_lstTab.ForEach(tab => tab.m_tgl.Select(tab.m_tabType == type, bForce: true));
        if (isOpen)
        {
            Fill(type);
        }
    }

    void Fill(GUILD_LOBBY_UI_TYPE type)
    {
        switch (type)
        {
            case Info when MyGrade is { } grade:
                m_GuildLobbyInfo.SetData(grade, OnClickTab);
                break;
            case Member when ZVCGuildManager.MyGuildData is { } guild:
                m_GuildLobbyMember.SetData(guild);
                break;
            case Mission:
                m_GuildLobbyMission.SetData();
                break;
            case Point:
                m_GuildLobbyWelfare.SetData();
                break;
            case Ranking:
                m_GuildLobbyRank.SetData();
                break;
            case Manage:
                m_GuildLobbyManage.SetData(OnClickTab);
                break;
        }
    }
}
