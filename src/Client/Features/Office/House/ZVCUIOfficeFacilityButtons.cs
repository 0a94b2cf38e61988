/*
 * Shows the group of buttons that belongs to the facility on screen and marks which of them are
 * locked or need attention. Init comes first and once: it ties each button to its handler and
 * hides those whose content is not in use at all. SetMode then runs for a room, switches the
 * groups, sets the locks and ends with UpdateAlarm, which can also be called alone when only the
 * dots may have changed. A lock is only a look, since the handlers check the contents again when
 * pressed.
 */
using static Veltrane.Model.ZVMOfficeRoomTemplet;

namespace Veltrane.Client;

/// <summary>What one can do in a facility. Its furniture and the shortcuts that lead there do the same.</summary>
public sealed partial class ZVCUIOfficeFacilityButtons : Component
{
    /// <summary>
    /// Read in two places that must agree: Init hides the upgrade button by it, and OnClickUpgrade
    /// refuses by it when reached another way.
    /// </summary>
    const string UpgradeTag = "EQUIP_UPGRADE";

    public SceneObject m_objLabRoot = null!;
    public ZVCUIComStateButton m_csbtnLabUnitList = null!;
    public ZVCUIComStateButton m_csbtnLabUnitRearm = null!;
    public ZVCUIComStateButton m_csbtnLabUnitExtract = null!;

    public SceneObject m_objForgeRoot = null!;
    public ZVCUIComStateButton m_csbtnForgeUpgrade = null!;
    public ZVCUIComStateButton m_csbtnForgeEnhance = null!;
    public ZVCUIComStateButton m_csbtnForgeEquipList = null!;
    public ZVCUIComStateButton m_csbtnForgeBuild = null!;
    public ZVCUIComStateButton m_csbtnForgeFinishAll = null!;

    public SceneObject m_objHangarRoot = null!;
    public ZVCUIComStateButton m_csbtnHangarBuild = null!;
    public SceneObject m_objHangarBuildReddot = null!;
    public ZVCUIComStateButton m_csbtnHangerShipList = null!;

    public SceneObject m_objCEORoot = null!;
    public ZVCUIComStateButton m_csbtnCEOLifetime = null!;
    public ZVCUIComStateButton m_csbtnCEOScout = null!;
    public ZVCUIComStateButton m_csbtnJukeBox = null!;
    public SceneObject m_objCEOScoutReddot = null!;

    /// <summary>
    /// May be null; UpdateAlarm passes it on to the alarm checks as it is.
    /// </summary>
    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init()
    {
        Bind(m_csbtnLabUnitList, OnLabUnitList);
        Bind(m_csbtnLabUnitRearm, OnLabUnitRearm);
        Bind(m_csbtnLabUnitExtract, OnLabUnitExtract);
        Bind(m_csbtnForgeUpgrade, OnClickUpgrade);
        Bind(m_csbtnForgeEnhance, OnForgeEnhance);
        Bind(m_csbtnForgeEquipList, OnForgeEquipList);
        Bind(m_csbtnForgeBuild, OnForgeBuild);
        Bind(m_csbtnForgeFinishAll, OnForgeFinishAll);
        Bind(m_csbtnHangarBuild, OnHangarBuild);
        Bind(m_csbtnHangerShipList, OnHangerShipList);
        Bind(m_csbtnCEOLifetime, OnBtnCEOLifetime);
        Bind(m_csbtnCEOScout, OnCEOScout);
        Bind(m_csbtnJukeBox, OnJukeBox);
        // Visibility is settled here and not looked at again in SetMode, so a tag that opens later
        // does not bring the button back by itself.
        m_csbtnForgeUpgrade.Object.SetActive(ZVMOpenTagManager.IsOpened(UpgradeTag));
        m_csbtnLabUnitRearm.Object.SetActive(ZVCRearmamentUtil.IsCanUseContent());
        m_csbtnLabUnitExtract.Object.SetActive(ZVCRearmamentUtil.IsCanUseContent());

        // A locked one says what it waits for.
        static void Bind(ZVCUIComStateButton button, Action press)
        {
            button.m_bGetCallbackWhileLocked = true;
            ZVCUtil.SetButtonClickDelegate(button, press);
        }
    }

    /// <summary>
    /// At most one group is on. A type outside these four, such as Zevozedadi, turns all of them
    /// off.
    /// </summary>
    public void SetMode(RoomType type)
    {
        m_objLabRoot.SetActive(type == RoomType.Lab);
        m_objForgeRoot.SetActive(type == RoomType.Forge);
        m_objHangarRoot.SetActive(type == RoomType.Hangar);
        m_objCEORoot.SetActive(type == RoomType.CEO);
        // The locks are set for all groups, whichever is visible, so they are right for the moment
        // at which SetMode was called. Content unlocked later shows only after another call. The
        // juke box gets no lock look here, though its handler still checks.
        Lock(m_csbtnCEOLifetime, ContentsType.PERSONNAL_LIFETIME);
        Lock(m_csbtnCEOScout, ContentsType.PERSONNAL_SCOUT);
        Lock(m_csbtnForgeUpgrade, ContentsType.FACTORY_UPGRADE);
        Lock(m_csbtnForgeBuild, ContentsType.FACTORY_CRAFT);
        Lock(m_csbtnHangarBuild, ContentsType.HANGER_SHIPBUILD);
        Lock(m_csbtnLabUnitRearm, ContentsType.REARM);
        Lock(m_csbtnLabUnitExtract, ContentsType.EXTRACT);
        UpdateAlarm();

        static void Lock(ZVCUIComStateButton button, ContentsType content) =>
            button.SetLock(!ZVCContentManager.IsContentsUnlocked(content));
    }

    /// <summary>
    /// Both dots are set whatever facility is shown, so it can be called at any time after the
    /// layout is ready.
    /// </summary>
    public void UpdateAlarm()
    {
        m_objHangarBuildReddot.SetActive(ZVCAlarmManager.CheckHangarNotify(User));
        m_objCEOScoutReddot.SetActive(ZVCAlarmManager.CheckScoutNotify(User));
    }
}
