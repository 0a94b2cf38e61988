using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>The sea with the cities. It lies still; the camera is dragged over it.</summary>
public sealed class ZVCUIWorldMapBack : Component
{
    /// <summary>The camera follows the hand by this much, and comes to rest a second later.</summary>
    const float DragFactor = -10;

    readonly Dictionary<int, ZVCUIWorldMapCity> m_dicCity = [];
    bool m_bEnableDrag = true;

    /// <summary>On an ancestor of the cities: a drag may begin on one.</summary>
    public PointerTriggers m_Ground = null!;
    public List<ZVCUIWorldMapCity> m_lstCity = [];

    /// <summary>How far the camera travels from the middle, to each side.</summary>
    public Vector2 m_vCameraMoveRange;
    public float m_fCameraZPos = -676;
    public Animator m_amtorWorldmapBack = null!;

    public void Init(ZVCUIWorldMapCity.OnClickCity onSelectCity, ZVCUIWorldMapCityEventPin.OnClickEvent onSelectEvent)
    {
        Object.AnchoredPosition = Vector2.Zero;
        foreach (var pin in m_lstCity)
        {
            var exists = ZVMWorldMapManager.GetCityTemplet(pin.m_CityID) is not null;
            pin.Object.SetActive(exists);
            if (exists)
            {
                pin.Init(onSelectCity, onSelectEvent);
                m_dicCity.Add(pin.m_CityID, pin);
            }
            else
            {
                Log.Error($"CityID {pin.m_CityID} does not exist!");
            }
        }

        m_Ground.Add(PointerEventKind.Drag, OnDrag);
        Object.Hide();
    }

    public void SetData(ZVMWorldMapData worldMapData)
    {
        Object.Show();
        foreach (var (cityID, pin) in m_dicCity)
        {
            pin.SetData(worldMapData.GetCityData(cityID));
        }

        ZVCCamera.SetPos(0, 0, m_fCameraZPos, bTrackingStop: true, bForce: true);
    }

    public void UpdateCity(int cityID, ZVMWorldMapCityData? cityData) => PinOf(cityID)?.SetData(cityData);

    /// <summary>Only reports a missing pin: all others take the event from the city's record.</summary>
    public void CityEventSpawned(int cityID) => PinOf(cityID);

    public void UpdateCityRaidData(ZVMRaidDetailData raidDetailData) =>
        m_dicCity.GetValueOrDefault(raidDetailData.cityID)?.UpdateCityRaidData();

    public void CleanUpEventPinSpineSD(int cityID) => m_dicCity.GetValueOrDefault(cityID)?.CleanUpEventPinSpineSD();

    public void PlayPinSDAniByCityID(int cityID, eAnimation eAnim, bool bLoop) =>
        m_dicCity.GetValueOrDefault(cityID)?.m_UIEventPin.PlaySDAnim(eAnim, bLoop);

    public SceneObject? GetPinRect(int cityID) => m_dicCity.GetValueOrDefault(cityID)?.m_csbtnButton.Object;

    /// <summary>Where the camera has to be to look at what has turned up.</summary>
    public Vector3 GetPinSDPos(int cityID) => m_dicCity.GetValueOrDefault(cityID)?.m_UIEventPin.GetPinSDPos() ?? Vector3.Zero;

    /// <summary>Switches the dragging of the map, which is off while the camera flies.</summary>
    public void SetEnableDrag(bool bSet) => m_bEnableDrag = bSet;

    public void OnDrag(PointerEventData drag)
    {
        if (m_bEnableDrag)
        {
            var wanted = new Vector2(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY()) + (drag.Delta * DragFactor);
            var target = Vector2.Clamp(wanted, -m_vCameraMoveRange, m_vCameraMoveRange);
            ZVCCamera.TrackingPos(1, target.X, target.Y, ZVCCamera.GetPosNowZ());
        }
    }

    ZVCUIWorldMapCity? PinOf(int cityID)
    {
        var pin = m_dicCity.GetValueOrDefault(cityID);
        if (pin is null)
        {
            Log.Error($"CityUI for city {cityID} Not Found, maybe city does not exist in CityTemplet!");
        }

        return pin;
    }
}
