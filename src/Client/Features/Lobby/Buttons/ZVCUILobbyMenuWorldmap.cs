/*
 * Keeps the lobby's world map button up to date, with its mission counts and its palace, dive,
 * fierce battle and trim marks. ContentsUpdate rebuilds the state from user data: ReadCities
 * refills the list of end times and the finished count, and the display methods draw from these.
 * Between updates OnFrame moves missions whose time is over from the list to the count. The list
 * has to stay sorted, and it and the count have to change together. Init comes first, to bind the
 * button and hide the marks.
 */
namespace Veltrane.Client;

/// <summary>The way to the cities: how many missions run there, and how many are done. They finish while the player watches.</summary>
public sealed partial class ZVCUILobbyMenuWorldmap : ZVCUILobbyMenuButtonBase
{
    /// <summary>UTC ticks of missions that run, the earliest first.</summary>
    readonly List<long> m_lstCompleteTime = [];
    int m_iCompleteMissionCount;
    readonly FrameTimer everySecond = new();
    /// <summary>
    /// Set once and never reset, so one instance sends the fierce data request at most once.
    /// </summary>
    bool hasAskedForFierceData;

    public ZVCUIComStateButton? m_csbtnMenu;
    public ZVCUIComVideoTexture? m_VideoTexture;
    public SceneObject? m_objEvent;
    public SceneObject? m_objDiveAlert;
    public SceneObject? m_objShadowAlert;
    public SceneObject? m_objNoOngoingMission;
    public SceneObject? m_objIsOngoingMission;
    public Label? m_txtNumOnGoingMission;
    public SceneObject? m_objCompleteMission;
    public Label? m_txtNumCompleteMission;
    public SceneObject? m_objShadowProgress;
    public Label? m_txtShadowLife;
    public SceneObject? m_objFierceBattleAlert;
    public Label? m_txtFierceBattleTimeLeft;
    public SceneObject? m_objTrimEnterCount;
    public Label? m_txtTrimEnterCount;
    public SceneObject? m_objRedDot;

    public void Init(ContentsType contentsType)
    {
        // Without a menu button nothing is set up, neither the content type nor the marks.
        if (m_csbtnMenu is null)
        {
            return;
        }

        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
        SceneObject?[] marks = [m_objEvent, m_objHasMissionComplete, m_objRedDot, m_objDiveAlert, m_objShadowAlert];
        foreach (var mark in marks.Concat([m_objFierceBattleAlert, m_objTrimEnterCount]))
        {
            mark?.Hide();
        }

        m_lstWorldMapMissionMoniter.ForEach(static row => row.SetActive(false));
        UpdateCompleteMissionUI();
    }

    public override void CleanUp() => m_VideoTexture?.CleanUp();

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        // Starts the film only when it is not playing, so repeated updates leave a running one
        // alone.
        if (m_VideoTexture is { } film && !film.IsPlaying())
        {
            film.Play(bLoop: true, bPlaySound: false);
        }

        // Must come before the notify state, the red dot and the mission texts, which use the
        // count it sets.
        ReadCities(userData);
        // The notify state follows finished missions alone, while the red dot below also lights
        // for the palace, a dive or a fierce battle.
        SetNotify(m_iCompleteMissionCount > 0);
        var isInPalace = userData?.m_ShadowPalace is { currentPalaceId: not 0 };
        ZVCUtil.SetGameobjectActive(m_objShadowProgress, isInPalace);
        ZVCUtil.SetLabelText(m_txtShadowLife, isInPalace ? $"{userData!.m_ShadowPalace.life}" : "");
        // An event dive does not light the dot, and neither does having no dive at all, since the
        // pattern fails on null.
        var isDiving = userData?.m_DiveGameData is { Floor.Templet.IsEventDive: false };
        ZVCUtil.SetGameobjectActive(
            m_objRedDot,
            m_iCompleteMissionCount > 0 || isInPalace || isDiving || ZVCAlarmManager.CheckFierceRedDot()
        );
        UpdateCompleteMissionUI();
        AskForFierceData();
        UpdateFierceTimeUI();
        ShowTrimEntries();
    }

    protected override void OnFrame()
    {
        if (!everySecond.IsDue() || m_bLocked)
        {
            return;
        }

        UpdateFierceTimeUI();
        // The list is sorted, so finished missions are its first entries and their number is
        // enough to remove them. With end times 100, 200 and 300 at time 250, the first two go,
        // 300 stays and the count grows by 2.
        var finished = m_lstCompleteTime.Count(ZVCSynchronizedTime.IsFinished);
        if (finished > 0)
        {
            m_lstCompleteTime.RemoveRange(0, finished);
            m_iCompleteMissionCount += finished;
            SetNotify(true);
            ZVCUtil.SetGameobjectActive(m_objRedDot, true);
            UpdateCompleteMissionUI();
        }
    }

    void UpdateFierceTimeUI()
    {
        var season = ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr();
        // Stays null unless the season is active, and null hides the alert and skips the time
        // text.
        var running = season?.GetStatus() == ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_ACTIVATE ? season.FierceTemplet : null;
        ZVCUtil.SetGameobjectActive(m_objFierceBattleAlert, running is not null);
        if (running is not null && m_txtFierceBattleTimeLeft is not null)
        {
            var left = ZVCUtilString.GetTimeString(ZVMTime.LocalToUTC(running.FierceGameEnd));
            m_txtFierceBattleTimeLeft.Text = left + ZVCStringTable.GetString("SI_LOBBY_FIERCEBATTLE_TIME_REMAIN");
        }
    }

    /// <summary>
    /// Whether anything waits to be collected, and where the player stands in the ranking, is known only after the reply, which updates this
    /// button again.
    /// </summary>
    void AskForFierceData()
    {
        if (
            !hasAskedForFierceData
            && ZVCContentManager.IsContentsUnlocked(ContentsType.FIERCE)
            && ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is { IsHasFierceData: false } season
            && season.GetStatus()
                is ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_ACTIVATE
                    or ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_COMPLETE
        )
        {
            // Set before sending, so the update that follows the reply cannot ask again.
            hasAskedForFierceData = true;
            ZVCPacketSender.Send_ZVMPacket_FIERCE_DATA_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
        }
    }

    void ShowTrimEntries()
    {
        var isOpen = ZVCContentManager.IsContentsUnlocked(ContentsType.DIMENSION_TRIM);
        ZVCUtil.SetGameobjectActive(m_objTrimEnterCount, isOpen);
        if (isOpen && m_txtTrimEnterCount is not null)
        {
            // With 2 entries left of 3 the text is 2/3; without a templet for the current time the
            // limit reads 0.
            var week = ZVMTrimIntervalTemplet.Find(ServiceTime.Recent);
            var left = ZVCUITrimUtility.GetRemainEnterCount(week);
            m_txtTrimEnterCount.Text = $"{left}/{week?.WeeklyEnterLimit ?? 0}";
        }
    }

    void ReadCities(ZVMUserData? userData)
    {
        m_lstCompleteTime.Clear();
        m_iCompleteMissionCount = 0;
        IEnumerable<ZVMWorldMapCityData?> cities =
            userData?.m_WorldmapData.worldMapCityDataMap.Values ?? Enumerable.Empty<ZVMWorldMapCityData?>();
        foreach (var city in cities)
        {
            // A city without a mission, or with mission ID 0, counts as neither running nor
            // finished.
            if (city?.worldMapMission is not { currentMissionID: not 0 } mission)
            {
                continue;
            }

            if (ZVCSynchronizedTime.IsFinished(mission.completeTime))
            {
                m_iCompleteMissionCount++;
            }
            else
            {
                m_lstCompleteTime.Add(mission.completeTime);
            }
        }

        // OnFrame removes from the front and the mission rows follow the list's order, so both
        // need the earliest end first.
        m_lstCompleteTime.Sort();
    }

    void UpdateCompleteMissionUI()
    {
        // One of the three marks shows at a time, and finished wins: 1 finished and 2 running
        // shows the finished mark alone, though both texts are written.
        var isDone = m_iCompleteMissionCount > 0;
        var isRunning = !isDone && m_lstCompleteTime.Count > 0;
        ZVCUtil.SetGameobjectActive(m_objCompleteMission, isDone);
        ZVCUtil.SetGameobjectActive(m_objIsOngoingMission, isRunning);
        ZVCUtil.SetGameobjectActive(m_objNoOngoingMission, !isDone && !isRunning);
        ZVCUtil.SetLabelText(
            m_txtNumCompleteMission,
            ZVCStringTable.GetString("SI_LOBBY_RIGHT_MENU_1_WORLDMAP_PROGRESS_COMPLETE_TEXT", m_iCompleteMissionCount)
        );
        ZVCUtil.SetLabelText(
            m_txtNumOnGoingMission,
            ZVCStringTable.GetString("SI_LOBBY_RIGHT_MENU_1_WORLDMAP_PROGRESS_TEXT", m_lstCompleteTime.Count)
        );
    }

    void OnButton()
    {
        if (!RefuseWhileLocked())
        {
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WORLDMAP()?.SetShowIntro();
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_WORLDMAP);
        }
    }
}
