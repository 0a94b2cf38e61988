namespace Veltrane.Client;

/// <summary>A city's buildings, and the place for the next.</summary>
// TODO(ZVCUIWorldmapCityBuildPanel): all of it
public sealed class ZVCUIWorldmapCityBuildPanel : Component
{
    /// <summary>The building that shines when the list is next drawn; 0 for none.</summary>
    public int m_fxBuildingID;

    public void Init() { }

    public void SetData(ZVMWorldMapCityData cityData) { }

    public void CleanUp() { }
}
