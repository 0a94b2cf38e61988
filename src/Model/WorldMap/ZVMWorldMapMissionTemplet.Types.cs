/*
 * Names the kinds of mission; WMT_OFFICE is the one without a squad.
 */
namespace Veltrane.Model;

public sealed partial class ZVMWorldMapMissionTemplet
{
    public enum WorldMapMissionType
    {
        WMT_INVALID,
        WMT_EXPLORE,
        WMT_DEFENCE,
        WMT_MINING,
        WMT_OFFICE,
    }
}
