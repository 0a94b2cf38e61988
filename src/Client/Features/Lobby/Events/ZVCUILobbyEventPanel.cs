/*
 * Sets up and shows the lobby's event area. Init prepares the buttons with their actions and
 * content types, registers them with the lobby, and then sets up the shortcut icons and banners.
 * SetData shows or hides the holder objects by which contents are unlocked and ends by refreshing
 * the banners. A holder thus decides whether a button is there at all, while the button itself
 * handles its dot and its lock. UpdateOfferwallBtn works apart from both and has to be called for
 * that button to change.
 */
namespace Veltrane.Client;

/// <summary>What goes on now: missions, the shop, recruitment, the news.</summary>
public sealed partial class ZVCUILobbyEventPanel : Component
{
    public ZVCUILobbyMenuShop? m_UIShop;
    public ZVCUILobbySimpleMenu? m_UIMission;
    public ZVCUILobbySimpleMenu? m_UIAttendance;
    public ZVCUILobbySimpleMenu? m_UINotice;
    public ZVCUILobbyMenuContract? m_menuContract;
    public ZVCUILobbySimpleMenu? m_UIMissionGuide;

    public SceneObject? m_objNotice;
    public SceneObject? m_objAttendance;
    public SceneObject? m_objMission;
    public SceneObject? m_objShop;
    public SceneObject? m_objContract;
    public SceneObject? m_objMissionGuide;
    public SceneObject? m_objMissionGuideAllComplete;
    public Label? m_lbMissionGuideCompleteCnt;

    /// <summary>Some regions want the company's particulars within reach.</summary>
    public ZVCUIComStateButton? m_csbtnInfo;

    public ZVCUIComStateButton? m_csbtnOfferwall;

    public void Init(ZVCUILobby lobby)
    {
        m_UIShop?.Init(ZVCUIShop.OpenFrontPage, ContentsType.CASH_SHOP);
        // The press actions given to the simple buttons check no lock themselves;
        // ZVCUILobbySimpleMenu calls them only after its own check.
        m_UIMission?.Init(ZVCAlarmManager.CheckMissionNotify, OnBtnMission, ContentsType.MISSION);
        m_UIMissionGuide?.Init(HasClearableMissionGuide, OnBtnMissionGuide, ContentsType.MISSION);
        m_UIAttendance?.Init(ChechAttendanceEnable, OnBtnAttendance, ContentsType.ATTENDANCE);
        m_menuContract?.Init(ContentsType.CONTRACT);
        // The null condition leaves this button without a dot.
        m_UINotice?.Init(null, OnBtnNotice, ContentsType.ATTENDANCE);
        lobby.RegisterButton(ZVCUILobby.eUIMenu.Shop, m_UIShop);
        lobby.RegisterButton(ZVCUILobby.eUIMenu.Contract, m_menuContract);
        lobby.RegisterButton(ZVCUILobby.eUIMenu.Mission, m_UIMission);
        lobby.RegisterButton(ZVCUILobby.eUIMenu.GuideMission, m_UIMissionGuide);
        lobby.RegisterButton(ZVCUILobby.eUIMenu.Attendance, m_UIAttendance);
        lobby.RegisterButton(ZVCUILobby.eUIMenu.Event, m_UINotice);
        ZVCUtil.SetGameobjectActive(m_csbtnInfo, HasInfoWindow());
        ZVCUtil.SetBindFunction(m_csbtnInfo, static () => ZVCPublisherModule.Notice.OpenInfoWindow(null));
        // The icons are chosen here and not in SetData, so one whose time starts or ends later
        // changes only with the next Init.
        InitShortCuts(lobby);
        InitBanners();
    }

    public void SetData(ZVMUserData userData)
    {
        Show(m_objAttendance, ContentsType.ATTENDANCE);
        Show(m_objNotice, ContentsType.ATTENDANCE);
        Show(m_objMission, ContentsType.MISSION);
        // The guide needs its own open state besides the unlocked content, so Show is not enough
        // here.
        ZVCUtil.SetGameobjectActive(
            m_objMissionGuide,
            ZVCContentManager.IsContentsUnlocked(ContentsType.MISSION) && ZVMMissionManager.IsGuideMissionOpen()
        );
        // A count of 3 reads 3, while 0 leaves the label empty.
        m_lbMissionGuideCompleteCnt?.Text = ZVMMissionManager.GetGuideMissionClearCount() is > 0 and var cleared ? $"{cleared}" : "";
        m_objMissionGuideAllComplete?.SetActive(ZVMMissionManager.IsGuideMissionAllClear());
        Show(m_objShop, ContentsType.CASH_SHOP);
        Show(m_objContract, ContentsType.CONTRACT);
        ShowBanners();
    }

    public void UpdateOfferwallBtn()
    {
        var isAvailable = ZVCPublisherModule.Marketing.IsOfferwallAvailable();
        ZVCUtil.SetGameobjectActive(m_csbtnOfferwall, isAvailable);
        // The press is bound only when the offerwall is available; otherwise the button is hidden.
        if (isAvailable)
        {
            ZVCUtil.SetBindFunction(m_csbtnOfferwall, ZVCPublisherModule.Marketing.ShowOfferWall);
        }
    }

    static bool HasClearableMissionGuide(ZVMUserData? _) => ZVMMissionManager.GetHaveClearedMissionGuide();

    /// <summary>
    /// A missing scene manager or home scene counts as no attendance due.
    /// </summary>
    static bool ChechAttendanceEnable(ZVMUserData? _) => ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.m_bAttendanceRequired == true;

    static void OnBtnMission() => ZVCUIMissionAchievement.Instance?.Open();

    static void OnBtnMissionGuide() => ZVCUIMissionGuide.Instance?.Open();

    static void OnBtnAttendance() => ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.OpenAttendanceUI();

    /// <summary>
    /// The publisher check must hold together with a country tag, but either of the two tags will
    /// do.
    /// </summary>
    static bool HasInfoWindow() =>
        ZVCPublisherModule.IsPirrekPublished()
        && (ZVMContentsVersionManager.HasCountryTag(CountryTagType.TWN) || ZVMContentsVersionManager.HasCountryTag(CountryTagType.CHN));

    static void Show(SceneObject? holder, ContentsType contentsType) =>
        ZVCUtil.SetGameobjectActive(holder, ZVCContentManager.IsContentsUnlocked(contentsType));

    /// <summary>Without a publisher these are the game's own news, also when they have been closed for today.</summary>
    static void OnBtnNotice()
    {
        if (ZVCPublisherModule.IsPublisherNoneType())
        {
            ZVCUINews.Instance?.SetDataAndOpen();
        }
        else
        {
            ZVCPublisherModule.Notice.OpenNotice(null);
        }
    }
}
