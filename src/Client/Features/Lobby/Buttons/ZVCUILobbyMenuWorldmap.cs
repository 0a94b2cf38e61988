namespace Veltrane.Client;

/// <summary>The way to the cities: how many missions run there, and how many are done. They finish while the player watches.</summary>
public sealed class ZVCUILobbyMenuWorldmap : ZVCUILobbyMenuButtonBase
{
    const float SecondsBetweenLooks = 1;

    /// <summary>UTC ticks of missions that run, the earliest first.</summary>
    readonly List<long> m_lstCompleteTime = [];
    int m_iCompleteMissionCount;
    float m_fUpdateTimer = SecondsBetweenLooks;

    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNoOngoingMission;
    public SceneObject? m_objIsOngoingMission;
    public Label? m_txtNumOnGoingMission;
    public SceneObject? m_objCompleteMission;
    public Label? m_txtNumCompleteMission;
    public SceneObject? m_objShadowProgress;
    public Label? m_txtShadowLife;
    public SceneObject? m_objRedDot;

    public void Init(ContentsType contentsType)
    {
        if (m_csbtnMenu is null)
        {
            return;
        }

        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
        ZVCUtil.SetGameobjectActive(m_objRedDot, false);
        ShowMissions();
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        ReadCities(userData);
        SetNotify(m_iCompleteMissionCount > 0);
        var isInPalace = userData?.m_ShadowPalace is { currentPalaceId: not 0 };
        ZVCUtil.SetGameobjectActive(m_objShadowProgress, isInPalace);
        ZVCUtil.SetLabelText(m_txtShadowLife, isInPalace ? $"{userData!.m_ShadowPalace.life}" : "");
        ZVCUtil.SetGameobjectActive(m_objRedDot, m_iCompleteMissionCount > 0 || isInPalace || userData?.m_DiveGameData is not null);
        ShowMissions();
    }

    protected override void OnFrame()
    {
        m_fUpdateTimer -= Time.Delta;
        if (m_bLocked || m_fUpdateTimer > 0)
        {
            return;
        }

        m_fUpdateTimer = SecondsBetweenLooks;
        var finished = m_lstCompleteTime.Count(ZVCSynchronizedTime.IsFinished);
        if (finished > 0)
        {
            m_lstCompleteTime.RemoveRange(0, finished);
            m_iCompleteMissionCount += finished;
            SetNotify(true);
            ZVCUtil.SetGameobjectActive(m_objRedDot, true);
            ShowMissions();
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

        m_lstCompleteTime.Sort();
    }

    void ShowMissions()
    {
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
            LobbyDoor.GoTo(ZVM_SCEN_ID.NSI_WORLDMAP);
        }
    }
}
