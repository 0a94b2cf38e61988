/*
 * Turns a mission type into the player's text by building a string table key from the name of the
 * enum value.
 */
using static Veltrane.Model.ZVMWorldMapMissionTemplet;

namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    public static string GetWorldMapMissionType(WorldMapMissionType type)
    {
        // WMT_INVALID, and values outside the range up to WMT_OFFICE, are shown as WMT_DEFENCE.
        // The test compares numbers, so a type added after WMT_OFFICE needs this bound moved.
        var named = type is > WorldMapMissionType.WMT_INVALID and <= WorldMapMissionType.WMT_OFFICE
            ? type
            : WorldMapMissionType.WMT_DEFENCE;
        return ZVCStringTable.GetString($"SI_DP_WORLD_MAP_MISSION_TYPE_{named}");
    }
}
