/*
 * Shows one city's pin and keeps it in step with the city's record. SetData stores the record,
 * derives a LocationStatus from it and hands that to SetState, which sets the animator flags, the
 * clock and the figure. While a mission runs, OnFrame refreshes the clock, and UpdateClock moves
 * the pin on to Complete when the time is up, without word from the server. Init has to come
 * before the first click, since it binds the button and the event pin.
 */
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>A city on the map: whether the company has a branch there, and what its people do.</summary>
public sealed class ZVCUIWorldMapCity : Component
{
    readonly FrameTimer everySecond = new();
    /// <summary>
    /// Written only by SetState. OnFrame and UpdateClock read it to decide whether there is a clock
    /// to run.
    /// </summary>
    LocationStatus m_CurrentStatus;
    ZVMWorldMapCityData? m_CityData;
    OnClickCity? dOnClickCity;

    public int m_CityID;
    public ZVCUIComStateButton m_csbtnButton = null!;

    /// <summary>Turns its flags "Locked", "Mission" and "Complete" into looks.</summary>
    public Animator m_Animator = null!;
    public SceneObject m_BRANCH_OPEN = null!;
    public Label m_lbName = null!;
    public Label m_lbLevel = null!;
    public Image m_imgLevelGuage = null!;
    public SceneObject m_objProgressRoot = null!;
    public Label m_lbProgressTimeLeft = null!;
    public StandingFigure m_rtSDRoot = null!;
    public ZVCUIWorldMapCityEventPin m_UIEventPin = null!;

    public delegate void OnClickCity(int cityID);

    public enum LocationStatus
    {
        /// <summary>No branch yet.</summary>
        Deactive,
        Active,
        Progress,
        Complete,
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    ZVMUnitData? CityLeader => User?.m_ArmyData.GetUnitFromUID(m_CityData?.leaderUnitUID ?? 0);

    public void Init(OnClickCity onClickCity, ZVCUIWorldMapCityEventPin.OnClickEvent onClickEvent)
    {
        dOnClickCity = onClickCity;
        ZVCUtil.SetBindFunction(m_csbtnButton, () => dOnClickCity(m_CityID));
        m_UIEventPin.Init(onClickEvent);
    }

    /// <param name="cityData">Null for a city without a branch.</param>
    public void SetData(ZVMWorldMapCityData? cityData)
    {
        // Stored before SetState is called, because UpdateClock and SetSD read the record from
        // this field.
        m_CityData = cityData;
        // The templet is taken as present: ZVCUIWorldMapBack.Init registers only pins whose city
        // has one, and hides the others.
        m_lbName.Text = ZVMWorldMapManager.GetCityTemplet(m_CityID)!.GetName();
        m_lbLevel.Text = cityData is null ? "-" : $"{cityData.level}";
        m_imgLevelGuage.FillAmount = ZVMWorldMapManager.GetCityExpPercent(cityData);
        // Shown only on a city without a branch, and only while CheckOpenCount agrees for the
        // user's level. With no user the comparison gives false.
        m_BRANCH_OPEN.SetActive(cityData is null && User?.m_WorldmapData.CheckOpenCount(User.m_UserLevel) == true);
        // The order matters: each case relies on the ones before it, so completeTime is read only
        // for a city that exists and has a mission. A mission that ended while the map was closed
        // goes straight to Complete.
        SetState(
            cityData is null ? LocationStatus.Deactive
            : !cityData.HasMission() ? LocationStatus.Active
            : ZVCSynchronizedTime.IsFinished(cityData.worldMapMission.completeTime) ? LocationStatus.Complete
            : LocationStatus.Progress
        );
        SetEventData(cityData?.worldMapEventGroup);
    }

    public void SetState(LocationStatus status)
    {
        // Set first, because UpdateClock, called below, goes by this field and not by the
        // parameter.
        m_CurrentStatus = status;
        m_Animator.SetBool("Locked", status == LocationStatus.Deactive);
        m_Animator.SetBool("Mission", status == LocationStatus.Progress);
        m_Animator.SetBool("Complete", status == LocationStatus.Complete);
        m_objProgressRoot.SetActive(status == LocationStatus.Progress);
        UpdateClock();
        SetSD(status);
    }

    public void UpdateCityRaidData() => m_UIEventPin.SetMarkAndStateUI();

    public void CleanUpEventPinSpineSD() => m_UIEventPin.CleanUpSpineSD();

    protected override void OnFrame()
    {
        // The timer is asked only while a mission runs, so pins in other states do no work here.
        if (m_CurrentStatus == LocationStatus.Progress && everySecond.IsDue())
        {
            UpdateClock();
        }
    }

    void UpdateClock()
    {
        if (m_CurrentStatus != LocationStatus.Progress)
        {
            return;
        }

        // SetData chooses Progress only for a city with a record, which is what the null-forgiving
        // access relies on.
        var completeTime = m_CityData!.worldMapMission.completeTime;
        m_lbProgressTimeLeft.Text = ZVCSynchronizedTime.GetTimeLeftString(completeTime);
        if (ZVCSynchronizedTime.IsFinished(completeTime))
        {
            // SetState calls UpdateClock again, but by then the status is Complete and that call
            // returns at once, so the two do not go round in circles.
            SetState(LocationStatus.Complete);
        }
    }

    void SetEventData(ZVMWorldMapEventGroup? eventGroupData)
    {
        // False both for a missing group and for event ID 0, so a city without a branch hides its
        // event pin too.
        var isThere = eventGroupData is { worldmapEventID: not 0 };
        m_UIEventPin.Object.SetActive(isThere);
        if (isThere)
        {
            m_UIEventPin.SetData(m_CityID, eventGroupData!);
        }
    }

    /// <summary>Whoever is on the mission shows it: the squad's leader, or the city's own who works alone.</summary>
    void SetSD(LocationStatus status)
    {
        var mission = ZVMWorldMapManager.GetMissionTemplet(m_CityData?.worldMapMission.currentMissionID ?? 0);
        // Without a known mission this is false, and the figure falls back to the city's own
        // leader.
        var isSquad = mission is not null && !ZVMWorldMapManager.IsMissionLeaderOnly(mission.m_eMissionType);
        var unit = isSquad ? User?.m_ArmyData.GetDeckLeaderUnitData(m_CityData!.missionDeckIndex) : CityLeader;
        var movement = status switch
        {
            LocationStatus.Progress when mission is null => eAnimation.SD_WALK,
            LocationStatus.Progress => ZVCUIWorldMap.GetMissionProgressAnimationType(mission.m_eMissionType),
            LocationStatus.Complete => eAnimation.SD_WIN,
            _ => eAnimation.SD_IDLE,
        };
        // A locked city passes null, so no unit is handed over for it. The animation starts only
        // if Show reports success.
        if (m_rtSDRoot.Show(status == LocationStatus.Deactive ? null : unit))
        {
            m_rtSDRoot.PlayFromAnywhere(movement);
        }
    }
}
