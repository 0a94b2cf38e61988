/*
 * Adds the looks of the facilities to the shared minimap. Init files them by key, and the tiles
 * fetch theirs through InfoOf when they update.
 */
namespace Veltrane.Client;

/// <summary>Where the company works.</summary>
public sealed class ZVCUIOfficeMinimapFacility : OfficeMinimap<ZVCUIComOfficeMapTileFacility>
{
    readonly Dictionary<string, FacilityInfo> m_dicFacilityInfo = [];

    /// <summary>The look of facilities that are locked.</summary>
    public FacilityInfo m_LockInfo = null!;

    public List<FacilityInfo> m_facilityInfoArray = [];

    public override void Init()
    {
        foreach (var info in m_facilityInfoArray)
        {
            // The first look with a key stays; a later one is only logged.
            if (!m_dicFacilityInfo.TryAdd(info.key, info))
            {
                Log.Error($"Duplicated facility on the office map: {info.key}");
            }
        }

        base.Init();
    }

    public FacilityInfo? InfoOf(string key) => m_dicFacilityInfo.GetValueOrDefault(key);

    /// <summary>
    /// Reads the dots as the tiles last set them, without checking anew.
    /// </summary>
    public override bool IsRedDotOn() => Tiles.Any(static tile => tile.IsRedDotOn);
}
