using System.Numerics;

namespace Veltrane.Client;

/// <summary>A raid or a dive beside its city.</summary>
// TODO(ZVCUIWorldMapCityEventPin): all of it
public sealed class ZVCUIWorldMapCityEventPin : Component
{
    public delegate void OnClickEvent(int cityID, int eventID, long eventUID);

    public void Init(OnClickEvent onClickEvent) { }

    public void SetData(int cityID, ZVMWorldMapEventGroup eventGroupData) { }

    /// <summary>The raid's record has changed.</summary>
    public void SetMarkAndStateUI() { }

    public void PlaySDAnim(ZVCASUIUnitIllust.eAnimation eAnim, bool bLoop) { }

    /// <summary>Where its figure stands in the world.</summary>
    public Vector3 GetPinSDPos() => Object.Position;

    public void CleanUpSpineSD() { }
}
