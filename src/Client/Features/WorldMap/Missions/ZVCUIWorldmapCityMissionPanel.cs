namespace Veltrane.Client;

/// <summary>The missions that a city is offered, or the one that is under way.</summary>
// TODO(ZVCUIWorldmapCityMissionPanel): all of it
public sealed class ZVCUIWorldmapCityMissionPanel : Component
{
    public void Init() { }

    public void SetData(ZVMWorldMapCityData cityData) { }

    public void CleanUp() { }

    public void OnInventoryChange(ZVMItemMiscData itemData) { }

    /// <summary>A finish was answered, or refused: it may be asked for again.</summary>
    public void ForgetCompletion() { }
}
