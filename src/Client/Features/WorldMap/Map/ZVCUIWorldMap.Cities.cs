/*
 * Decides what a chosen city leads to and keeps its pin and the management screen in step.
 * SelectCity is the common entry: it closes the management, offers to unlock the city, collects a
 * finished mission or opens the management. While the management is open the map is hidden, and
 * ShowCities, handed over as a callback, brings it back with fresh data. Updates from outside
 * reach the pin first and the management only if it shows that city.
 */
namespace Veltrane.Client;

// Which city is open, and what becomes of it.
public sealed partial class ZVCUIWorldMap
{
    const float CityOpenedSeconds = 4;

    /// <param name="cityID">0 for none.</param>
    public void SelectCity(int cityID)
    {
        if (cityID == 0)
        {
            CloseCityManagementUI();
        }
        else if (Cities?.GetCityData(cityID) is not { } city)
        {
            // No data for the id means that the player doesn't have the city yet.
            ZVCPopupWorldMapCityUnlock.Instance?.Open(cityID);
        }
        else if (city.worldMapMission is { completeTime: not 0 } mission && ZVCSynchronizedTime.IsFinished(mission.completeTime))
        {
            Manager.Get_ZVC_SCEN_WORLDMAP()?.Send_ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ(cityID);
        }
        else
        {
            m_UICityManagement.Open(city, HideMap, ShowCities);
        }
    }

    public void CloseCityManagementUI() => m_UICityManagement.Close();

    public void OnWorldManCitySet(int cityID, ZVMWorldMapCityData cityData)
    {
        ZVCPopupWorldMapCityUnlock.CheckInstanceAndClose();
        m_UIWorldmapBack.UpdateCity(cityID, cityData);
        // This looks the city up in the player's own data, not in cityData, so the data must hold
        // it by now; otherwise the unlock popup just closed would open again.
        SelectCity(cityID);
        ZVCUICompleteEffect.Instance?.OpenCityOpened(CityOpenedSeconds);
    }

    public void CityLeaderChanged(ZVMWorldMapCityData cityData) => CityDataUpdated(cityData);

    public void CityDataUpdated(ZVMWorldMapCityData cityData)
    {
        m_UIWorldmapBack.UpdateCity(cityData.cityID, cityData);
        if (m_UICityManagement.IsShowing(cityData.cityID))
        {
            m_UICityManagement.CityDataUpdated(cityData);
        }
    }

    /// <summary>The building shines when the list of buildings is next drawn.</summary>
    public void SetFXBuildingID(int buildingID)
    {
        if (m_UICityManagement.IsOpen)
        {
            m_UICityManagement.SetFXBuildingID(buildingID);
        }
    }

    public SceneObject? GetPinRect(int cityID) => m_UIWorldmapBack.GetPinRect(cityID);

    /// <summary>Goes round the open cities, in the order of their ids.</summary>
    void SelectNextCity(int currentCityID, bool bForward)
    {
        var cities = (Cities?.worldMapCityDataMap.Keys ?? Enumerable.Empty<int>()).Order().ToList();
        var current = cities.IndexOf(currentCityID);
        if (current < 0)
        {
            Log.Error("Selected city not found");
        }
        else if (cities.Count > 1)
        {
            // Going back adds Count - 1 instead of subtracting 1, which keeps the remainder from
            // turning negative: with 3 cities, back from index 0 gives (0 + 2) % 3 = 2, the last
            // one.
            SelectCity(cities[(current + (bForward ? 1 : cities.Count - 1)) % cities.Count]);
        }
    }

    void HideMap()
    {
        m_UIWorldmapBack.Object.Hide();
        m_objMapFront.Hide();
    }

    void ShowCities()
    {
        m_objMapFront.Show();
        if (Cities is { } cities)
        {
            m_UIWorldmapBack.SetData(cities);
        }

        // The map returns under a warning, too, and what that tells of arrives only after it.
        if (ZVCPopupWarning.IsInstanceOpen)
        {
            // SetData above may have drawn the figure of the new event again, so it is taken away
            // until the warning closes and plays its entrance.
            CleanUpEventPinSpineSD(m_ReservedPinIntroCityID);
        }
    }
}
