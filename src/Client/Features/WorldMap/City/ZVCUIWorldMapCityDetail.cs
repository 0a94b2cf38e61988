namespace Veltrane.Client;

/// <summary>The open city and its leader, who goes about there. A swipe leads to the next city, a touch back to the map.</summary>
public sealed class ZVCUIWorldMapCityDetail : Component
{
    /// <summary>Pixels from where the drag began.</summary>
    const float LeastSwipe = 50;

    int m_CityID;

    /// <summary>One drag changes the city once.</summary>
    bool bSwipePossible = true;
    OnSelectNextCity? dOnSelectNextCity;
    OnExit? dOnExit;

    public Label m_lbCityLevel = null!;
    public Image m_imgCityExp = null!;
    public Label m_lbCityName = null!;
    public Label m_lbCityTitle = null!;
    public CityLeaderWalk m_LeaderWalk = null!;
    public SceneObject m_objLeader = null!;
    public Image m_imgLeaderFace = null!;
    public ZVCUIComTextUnitLevel m_lbLeaderLevel = null!;
    public Label m_lbLeaderName = null!;
    public Image m_imgOffice = null!;
    public SceneObject m_objLeaderSeized = null!;
    public ZVCUIComStateButton m_csbtnSetLeader = null!;
    public Label m_lbSetLeader = null!;
    public Image m_imgSetLeader = null!;
    public Sprite m_spAddLeader = null!;
    public Sprite m_spChangeLeader = null!;
    public PointerTriggers m_evtSwipe = null!;
    public ZVCUIComStateButton m_csbtnNext = null!;
    public ZVCUIComStateButton m_csbtnPrev = null!;

    public delegate void OnSelectNextCity(int currentCityID, bool bForward);

    public delegate void OnExit();

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init(OnSelectNextCity onSelectNextCity, OnExit onExit)
    {
        (dOnSelectNextCity, dOnExit) = (onSelectNextCity, onExit);
        m_evtSwipe.Clear();
        m_evtSwipe.Add(PointerEventKind.Drag, CitySwipe);
        m_evtSwipe.Add(PointerEventKind.BeginDrag, _ => bSwipePossible = true);
        m_evtSwipe.Add(PointerEventKind.PointerClick, _ => dOnExit?.Invoke());
        ZVCUtil.SetBindFunction(m_csbtnSetLeader, OnBtnLeaderSelect);
        ZVCUtil.SetBindFunction(m_csbtnNext, () => Turn(bForward: true));
        ZVCUtil.SetBindFunction(m_csbtnPrev, () => Turn(bForward: false));
    }

    public void SetData(ZVMWorldMapCityData cityData)
    {
        if (ZVMWorldMapManager.GetCityTemplet(cityData.cityID) is not { } city)
        {
            Log.Error($"Fatal : CityTemplet not exist(id : {cityData.cityID}). server/client off sync");
            return;
        }

        m_CityID = city.m_ID;
        (m_lbCityName.Text, m_lbCityTitle.Text, m_lbCityLevel.Text) = (city.GetName(), city.GetTitle(), $"{cityData.level}");
        m_imgCityExp.FillAmount = ZVMWorldMapManager.GetCityExpPercent(cityData);
        var hasOthers = User?.m_WorldmapData.GetUnlockedCityCount() > 1;
        m_csbtnNext.Object.SetActive(hasOthers);
        m_csbtnPrev.Object.SetActive(hasOthers);
        m_imgOffice.Sprite = city.GetPicture();
        SetOffice(cityData);
        SetLeader(cityData);
    }

    public void CleanUp()
    {
        m_LeaderWalk.Leave();
        m_CityID = 0;
    }

    /// <summary>The town itself, unless one of its buildings has a picture of its office.</summary>
    void SetOffice(ZVMWorldMapCityData cityData)
    {
        var rooms = cityData.worldMapCityBuildingDataMap.Values.Select(static building =>
            ZVMWorldMapManager.GetCityBuildingTemplet(building.id, building.level)?.ManagerRoomPath
        );
        if (
            rooms.FirstOrDefault(static room => !string.IsNullOrEmpty(room)) is { } name
            && ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_WORLD_MAP_RENEWAL_OFFICE", name) is { } picture
        )
        {
            m_imgOffice.Sprite = picture;
        }
    }

    void SetLeader(ZVMWorldMapCityData cityData)
    {
        var hasLeader = cityData.leaderUnitUID != 0;
        var leader = User?.m_ArmyData.GetUnitFromUID(cityData.leaderUnitUID);
        if (hasLeader && leader is null)
        {
            Log.Error($"leader unit not exist! uid : {cityData.leaderUnitUID}");
        }

        m_objLeader.SetActive(leader is not null);
        m_objLeaderSeized.SetActive(leader?.isSeized == true);
        if (leader is not null)
        {
            m_lbLeaderLevel.SetLevel(leader, 0, ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM"));
            m_lbLeaderName.Text = ZVMUnitManager.GetUnitTempletBase(leader)?.GetUnitName() ?? "";
            m_imgLeaderFace.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, leader);
        }

        m_lbSetLeader.Text = hasLeader
            ? ZVCUtilString.GET_STRING_WORLDMAP_CITY_CHANGE_LEADER
            : ZVCUtilString.GET_STRING_WORLDMAP_CITY_SET_LEADER;
        m_imgSetLeader.Sprite = hasLeader ? m_spChangeLeader : m_spAddLeader;
        m_csbtnSetLeader.Object.SetActive(!cityData.HasMission());
        m_LeaderWalk.Show(leader, isWorking: cityData.HasMission());
    }

    void OnBtnLeaderSelect()
    {
        if (User?.m_WorldmapData.GetCityData(m_CityID) is not { } city || city.HasMission())
        {
            return;
        }

        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(ZVM_UNIT_TYPE.NUT_NORMAL, false, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            bShowRemoveSlot = city.leaderUnitUID != 0,
            bShowHideDeckedUnitMenu = false,
            m_bUseFavorite = true,
            strUpsideMenuName = ZVCUtilString.GET_STRING_WORLDMAP_CITY_SELECT_LEADER,
            strEmptyMessage = ZVCUtilString.GET_STRING_WORLDMAP_CITY_NO_EXIST_LEADER,
        };
        options.bIncludeUndeckableUnit = false;
        options.setExcludeUnitUID = [city.leaderUnitUID];
        ZVCUIUnitSelectList.Instance?.Open(options, OnLeaderUnitSelected);
    }

    /// <param name="lstUnitUID">One, or 0 for nobody.</param>
    void OnLeaderUnitSelected(List<long> lstUnitUID)
    {
        if (lstUnitUID is not [var uid])
        {
            Log.Error("Fatal Error : UnitSelectList returned wrong list");
            return;
        }

        ZVCUIUnitSelectList.CheckInstanceAndClose();
        ZVC_SCEN_WORLDMAP.Send_ZVMPacket_WORLDMAP_SET_LEADER_REQ(m_CityID, uid);
    }

    void CitySwipe(PointerEventData drag)
    {
        var way = drag.Position.X - drag.PressPosition.X;
        if (bSwipePossible && MathF.Abs(way) > LeastSwipe)
        {
            bSwipePossible = false;
            Turn(bForward: way < 0);
        }
    }

    void Turn(bool bForward) => dOnSelectNextCity?.Invoke(m_CityID, bForward);
}
