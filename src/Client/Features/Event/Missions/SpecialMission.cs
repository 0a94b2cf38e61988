using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>An event's mission that stands apart from the others, out of a tab of its own.</summary>
static class SpecialMission
{
    /// <summary>The first that is still to be done; or else the last that is; or else the first of those to come.</summary>
    public static ZVMMissionTemplet? Of(int tabID)
    {
        var states = GetMissionTempletListByType(tabID).ConvertAll(static mission => (mission, GetMissionStateData(mission).state));
        return (
                states
                    .Find(static each =>
                        each.state is MissionState.CAN_COMPLETE or MissionState.REPEAT_CAN_COMPLETE or MissionState.ONGOING
                    )
                    .mission
                ?? states.FindLast(static each => each.state is MissionState.REPEAT_COMPLETED or MissionState.COMPLETED).mission
            ) ?? states.Find(static each => each.state == MissionState.LOCKED).mission;
    }
}
