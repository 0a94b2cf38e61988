using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

/// <summary>Leads from a dive back to where it was entered.</summary>
static class DiveWays
{
    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    public static void ToWorldMap() => ZVC_SCEN_WORLDMAP.Surface();

    /// <summary>Back to where the dive was chosen: an event dive by its city, others in the list.</summary>
    public static void LeaveOver(bool isEventDive)
    {
        if (isEventDive)
        {
            ToWorldMap();
            return;
        }

        ZVCUtil.SetDiveTargetEventID();
        ScenManager.ScenChangeFade(NSI_DIVE_READY);
    }
}
