namespace Veltrane.Client;

/// <summary>An open branch: the city at the left, and its missions or its buildings.</summary>
public sealed class ZVCUIWorldMapCityManagement : Component
{
    State m_eState;
    ZVMWorldMapCityData? m_CityData;
    Action? m_openCallback;
    Action? m_closeCallback;

    public ZVCUIWorldMapCityDetail m_UICityDetail = null!;
    public ZVCUIComToggle m_tglMission = null!;
    public ZVCUIComToggle m_tglBuilding = null!;
    public SceneObject m_objBuildingReddot = null!;
    public ZVCUIWorldmapCityMissionPanel m_UICityMission = null!;
    public ZVCUIWorldmapCityBuildPanel m_UICityBuilding = null!;

    public enum State
    {
        CityMission,
        Building,
    }

    public bool IsOpen => Object.ActiveSelf;

    public void Init(ZVCUIWorldMapCityDetail.OnSelectNextCity onSelectNextCity, ZVCUIWorldMapCityDetail.OnExit onExit)
    {
        m_UICityDetail.Init(onSelectNextCity, onExit);
        m_UICityMission.Init();
        m_UICityBuilding.Init();
        ZVCUtil.SetToggleValueChangedDelegate(m_tglMission, value => OnToggle(value, State.CityMission));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglBuilding, value => OnToggle(value, State.Building));
        Object.Hide();
    }

    /// <summary>Another city can take the place of the one that is open; its panel stays.</summary>
    public void Open(ZVMWorldMapCityData cityData, Action openCallback, Action closeCallback)
    {
        Object.Show();
        (m_openCallback, m_closeCallback) = (openCallback, closeCallback);
        openCallback();
        SetState(m_eState, cityData);
    }

    public void Close()
    {
        if (!IsOpen)
        {
            return;
        }

        CleanUp();
        Object.Hide();
        m_closeCallback?.Invoke();
    }

    public bool IsShowing(int cityID) => IsOpen && m_CityData?.cityID == cityID;

    public void Unhide() => m_openCallback?.Invoke();

    public void CityDataUpdated(ZVMWorldMapCityData cityData) => SetData(cityData);

    public void OnInventoryChange(ZVMItemMiscData itemData)
    {
        if (m_eState == State.CityMission)
        {
            m_UICityMission.OnInventoryChange(itemData);
        }
    }

    public void SetFXBuildingID(int buildingID)
    {
        if (m_eState == State.Building)
        {
            m_UICityBuilding.m_fxBuildingID = buildingID;
        }
    }

    void OnToggle(bool value, State state)
    {
        if (value && m_CityData is { } city)
        {
            SetState(state, city);
        }
    }

    void SetState(State state, ZVMWorldMapCityData cityData)
    {
        m_eState = state;
        m_UICityMission.Object.SetActive(state == State.CityMission);
        m_UICityBuilding.Object.SetActive(state == State.Building);
        (state == State.CityMission ? m_tglMission : m_tglBuilding).Select(true, true);
        SetData(cityData);
    }

    void SetData(ZVMWorldMapCityData cityData)
    {
        m_CityData = cityData;
        m_UICityDetail.SetData(cityData);
        if (m_eState == State.CityMission)
        {
            m_UICityMission.SetData(cityData);
        }
        else
        {
            m_UICityBuilding.SetData(cityData);
        }

        m_objBuildingReddot.SetActive(ZVMWorldMapManager.GetUsableBuildPoint(cityData) > 0);
    }

    void CleanUp()
    {
        (m_CityData, m_eState) = (null, State.CityMission);
        m_UICityDetail.CleanUp();
        m_UICityMission.CleanUp();
        m_UICityBuilding.CleanUp();
    }
}
