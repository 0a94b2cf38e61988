/*
 * Shows either the missions offered to a city or the one under way, and sends the requests to
 * start, cancel, refresh and complete them. SetData stores the city and picks the view by whether
 * a mission runs; from then on OnFrame keeps the remaining time current and asks for completion. A
 * start runs from OnSelectMission through AskLeader or ChooseSquad to OnMissionDeckSelected, with
 * m_SelectedMissionID carrying the mission across. CleanUp drops the city, which stops OnFrame and
 * any start still waiting for an answer.
 */
using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>The missions that a city is offered, or the one that is under way. When its time is up, the panel asks for the result.</summary>
public sealed class ZVCUIWorldmapCityMissionPanel : Component
{
    readonly FrameTimer everySecond = new();
    ZVMWorldMapCityData? m_CityData;

    /// <summary>Once for each time that the mission is shown: asking again in the next frame would only be refused again.</summary>
    bool m_bCompleteRequestSent;
    /// <summary>
    /// Kept between the click and the confirmation, because OnMissionDeckSelected is given only a
    /// deck.
    /// </summary>
    int m_SelectedMissionID;

    public SceneObject m_objMissionListRoot = null!;
    public ZVCUIWorldMapMissionSlot[] m_lstSlot = [];
    public SceneObject m_objMissionProgressRoot = null!;
    public ZVCUIWorldMapMissionSlot m_SlotProgress = null!;
    public Label m_lbMisionDeckIndex = null!;
    public Label m_lbMissionTimeLeft = null!;
    public ZVCUIComStateButton m_csbtnCancelMission = null!;
    public StandingFigure m_spineSDAlly = null!;
    public SceneObject m_objManagerRequired = null!;
    public ZVCUIComStateButton m_csbtnMissionRefresh = null!;
    public ZVCUIPriceTag m_tagRefreshPrice = null!;
    public SceneObject m_INFO_TWN = null!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static ZVC_SCEN_WORLDMAP? Scene => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WORLDMAP();

    bool IsMissionRunning => ZVMWorldMapManager.IsMissionRunning(m_CityData);

    /// <summary>
    /// A missing city is looked up with UID 0, the same value that a city without a leader holds.
    /// </summary>
    ZVMUnitData? Leader => User?.m_ArmyData.GetUnitFromUID(m_CityData?.leaderUnitUID ?? 0);

    public void Init()
    {
        Array.ForEach(m_lstSlot, slot => slot.Init(OnSelectMission, OnPoint));
        // No click handler: the row under way is only for reading, and cancelling has its own
        // button.
        m_SlotProgress.Init(null);
        ZVCUtil.SetBindFunction(m_csbtnMissionRefresh, OnMissionRefresh);
        ZVCUtil.SetBindFunction(m_csbtnCancelMission, OnMissionCancel);
        m_INFO_TWN.SetActive(ZVMContentsVersionManager.HasCountryTag(CountryTagType.TWN));
    }

    public void SetData(ZVMWorldMapCityData? cityData)
    {
        if (cityData is null)
        {
            Prompts.Fail("SI_DP_WORLDMAP_CITY_DATA_IS_NULL");
            m_objMissionListRoot.Hide();
            m_objMissionProgressRoot.Hide();
            return;
        }

        (m_bCompleteRequestSent, m_CityData) = (false, cityData);
        // The city has to be stored before this point, since IsMissionRunning and Leader read it
        // from the field and not from the parameter.
        m_objMissionListRoot.SetActive(!IsMissionRunning);
        m_objMissionProgressRoot.SetActive(IsMissionRunning);
        m_objManagerRequired.SetActive(cityData.leaderUnitUID == 0);
        // OnMissionRefresh tests the user again, so hiding the button is not the only condition
        // for a refresh.
        m_csbtnMissionRefresh.Object.SetActive(!IsMissionRunning && User?.IsSuperUser() == true);
        if (IsMissionRunning)
        {
            ShowProgress(cityData);
        }
        else
        {
            ShowOffers(cityData);
        }
    }

    public void CleanUp()
    {
        m_CityData = null;
        m_spineSDAlly.Leave();
    }

    public void OnInventoryChange(ZVMItemMiscData itemData)
    {
        // A refresh is paid with information, so its price tag is redrawn when that amount
        // changes. While a mission runs, the refresh button is hidden and the tag can wait.
        if (itemData.ItemID == ZVMMain.IMI_INFORMATION && !IsMissionRunning)
        {
            UpdateRefreshButton();
        }
    }

    /// <summary>A finish was answered, or refused: it may be asked for again.</summary>
    public void ForgetCompletion() => m_bCompleteRequestSent = false;

    protected override void OnFrame()
    {
        // Nothing to do after CleanUp or while no mission runs, which is what a mission ID of 0
        // means.
        if (m_CityData is not { worldMapMission: { currentMissionID: not 0 } mission } city)
        {
            return;
        }

        // Only the text waits for the timer; the end of the mission is tested in every frame.
        if (everySecond.IsDue())
        {
            UpdateTimeLeft(mission);
        }

        if (!m_bCompleteRequestSent && ZVCSynchronizedTime.IsFinished(mission.completeTime))
        {
            // Without this flag the request would go out again in each frame until the answer
            // arrives. SetData and ForgetCompletion clear it.
            m_bCompleteRequestSent = true;
            Scene?.Send_ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ(city.cityID);
        }
    }

    void ShowOffers(ZVMWorldMapCityData city)
    {
        var offers = city.worldMapMission.stMissionIDList;
        // Without a leader the level counts as 0, so every mission that requires level 1 or more
        // is dimmed.
        var leaderLevel = Leader?.m_UnitLevel ?? 0;
        foreach (var (i, slot) in m_lstSlot.Index())
        {
            // There can be fewer offers than rows. With three offers and four rows, the last row
            // gets null and is hidden without an error; the log is only for an offered ID that has
            // no templet.
            var mission = i < offers.Count ? ZVMWorldMapManager.GetMissionTemplet(offers[i]) : null;
            if (i < offers.Count && mission is null)
            {
                Log.Error($"Mission Templet Null! ID : {offers[i]}");
            }

            slot.SetData(city, mission, leaderLevel);
            // This must be done for all rows before the choice below, because IsWithinReach counts
            // a hidden row as out of reach.
            slot.Object.SetActive(mission is not null);
        }

        // The last row within reach is marked at first: if the fourth of four is dimmed, it is the
        // third. If none is within reach, null clears the mark from all of them.
        Choose(Array.FindLast(m_lstSlot, static slot => slot.IsWithinReach));
        UpdateRefreshButton();
    }

    void OnPoint(ZVCUIWorldMapMissionSlot pointedAt)
    {
        // Pointing at a dimmed row leaves the mark where it was.
        if (pointedAt.IsWithinReach)
        {
            Choose(pointedAt);
        }
    }

    /// <summary>
    /// Going through all rows takes the mark from the former one in the same pass, so at most one
    /// row has it.
    /// </summary>
    void Choose(ZVCUIWorldMapMissionSlot? chosen) => Array.ForEach(m_lstSlot, slot => slot.SetChosen(slot == chosen));

    void ShowProgress(ZVMWorldMapCityData city)
    {
        if (ZVMWorldMapManager.GetMissionTemplet(city.worldMapMission.currentMissionID) is not { } mission)
        {
            Log.Error($"MissionTemplet Not Found! ID : {city.worldMapMission.currentMissionID}");
            return;
        }

        // The leader's level was settled at the start, so the row is not dimmed even if the city's
        // leader is now below it.
        m_SlotProgress.SetData(city, mission, ZVCUIWorldMapMissionSlot.AnyLevel);
        var isAlone = ZVMWorldMapManager.IsMissionLeaderOnly(mission.m_eMissionType);
        m_lbMisionDeckIndex.Text = isAlone
            ? ZVCUtilString.GET_STRING_WORLDMAP_CITY_LEADER
            : ZVCUtilString.GetDeckNumberString(city.missionDeckIndex);
        UpdateTimeLeft(city.worldMapMission);
        ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.WORLD_MAP_MISSION_COMPLETE, bForce: false);
        // Missions for the leader alone show the city's leader, others the leader of the deck that
        // was sent. The animation is started only if a figure could be shown.
        if (m_spineSDAlly.Show(isAlone ? Leader : User?.m_ArmyData.GetDeckLeaderUnitData(city.missionDeckIndex)))
        {
            m_spineSDAlly.Play(ZVCUIWorldMap.GetMissionProgressAnimationType(mission.m_eMissionType));
        }
    }

    void UpdateTimeLeft(ZVMWorldMapMission mission) =>
        m_lbMissionTimeLeft.Text = ZVCSynchronizedTime.GetTimeLeftString(mission.completeTime);

    void UpdateRefreshButton() =>
        m_tagRefreshPrice.SetData(ZVMMain.IMI_INFORMATION, ZVMWorldMapManager.MISSION_REFRESH_REQUIRE_INFORMATION);

    void OnSelectMission(int missionID)
    {
        m_SelectedMissionID = missionID;
        // The city's data may have changed since the rows were drawn, so a running mission is
        // ruled out again before anything is asked.
        if (IsMissionRunning)
        {
            Log.Error("Logic Error : Accssing to Mission ");
        }
        else if (Leader is not { } leader)
        {
            Log.Warn($"A mission without a leader: {missionID}");
        }
        else if (ZVMWorldMapManager.GetMissionTemplet(missionID) is { } mission)
        {
            // Dimmed rows can still be clicked, and this is where the player learns why they do
            // not start.
            if (leader.m_UnitLevel < mission.m_ReqManagerLevel)
            {
                Prompts.Say(NEC_FAIL_WORLDMAP_MISSION_LEADER_LEVEL_LOW);
            }
            else if (ZVMWorldMapManager.IsMissionLeaderOnly(mission.m_eMissionType))
            {
                AskLeader(mission);
            }
            else
            {
                ChooseSquad(mission);
            }
        }
    }

    void AskLeader(ZVMWorldMapMissionTemplet mission)
    {
        // The user is known to exist here, as the leader was found through it.
        var rate = ZVMWorldMapManager.GetMissionSuccessRate(mission, User!.m_ArmyData, m_CityData);
        // The company's buffs change the rate in place, so this has to come before the question
        // that shows it.
        ZVCCompanyBuff.IncreaseMissioRateInWorldMap(User.m_companyBuffDataList, ref rate);
        Prompts.AskText(
            ZVCStringTable.GetString("SI_DP_WORLDMAP_CITY_MISSION_CONFIRM_TWO_PARAM", mission.GetMissionName(), rate),
            () => OnMissionDeckSelected(ZVMDeckIndex.None)
        );
    }

    /// <summary>
    /// The viewer hands back only a deck index. The IDs given to it are for its own use; the
    /// request takes the mission from m_SelectedMissionID.
    /// </summary>
    void ChooseSquad(ZVMWorldMapMissionTemplet mission) =>
        ZVCUIDeckViewer.Instance?.Open(
            new()
            {
                MenuName = ZVCUtilString.GET_STRING_WORLDMAP_CITY_MISSION_SELECT_SQUAD,
                eDeckviewerMode = DeckViewerMode.WorldMapMissionDeckSelect,
                dOnSideMenuButtonConfirm = OnMissionDeckSelected,
                DeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0),
                SelectLeaderUnitOnOpen = true,
                bEnableDefaultBackground = true,
                WorldMapMissionID = mission.m_ID,
                WorldMapMissionCityID = m_CityData!.cityID,
                StageBattleStrID = "",
            }
        );

    void OnMissionDeckSelected(ZVMDeckIndex deckIndex)
    {
        // Both ways of starting end here, including the one for the leader alone, which never
        // opened the viewer.
        ZVCUIDeckViewer.CheckInstanceAndClose();
        // The city may have been left meanwhile.
        if (m_CityData is { } city)
        {
            ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_CITY_MISSION_REQ(city.cityID, m_SelectedMissionID, deckIndex);
        }
    }

    void OnMissionCancel() =>
        Prompts.AskForGood(
            "SI_DP_WORLDMAP_CITY_MISSION_CANCEL",
            () =>
            {
                // Read when the player confirms and not when asked: if the mission ended or the
                // city was left in between, nothing is sent.
                if (m_CityData is { worldMapMission.currentMissionID: var mission and not 0 } city)
                {
                    ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ(city.cityID, mission);
                }
            }
        );

    void OnMissionRefresh()
    {
        // The city's ID is taken now, so the confirmation refreshes the city for which the box was
        // opened.
        if (User?.IsSuperUser() == true && m_CityData is { cityID: var cityID })
        {
            ZVCPopupResourceConfirmBox.Instance?.Open(
                ZVCUtilString.GET_STRING_NOTICE,
                ZVCUtilString.GET_STRING_WORLDMAP_CITY_MISSION_REFRESH,
                ZVMMain.IMI_INFORMATION,
                ZVMWorldMapManager.MISSION_REFRESH_REQUIRE_INFORMATION,
                () => ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_MISSION_REFRESH_REQ(cityID),
                showResource: true
            );
        }
    }
}
