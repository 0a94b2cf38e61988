using static Veltrane.Client.ZVCUIOPDailyMission;

namespace Veltrane.Client;

/// <summary>The episodes behind the three daily operations.</summary>
public static class DailyEpisodes
{
    extension(ZVMEpisodeMgr)
    {
        public static int GetDailyMissionEPId(ZVC_DAILY_MISSION_TYPE dailyMissionType) =>
            dailyMissionType switch
            {
                ZVC_DAILY_MISSION_TYPE.NDMT_ATTACK => 101,
                ZVC_DAILY_MISSION_TYPE.NDMT_DEFENSE => 103,
                ZVC_DAILY_MISSION_TYPE.NDMT_SEARCH => 102,
                _ => 0,
            };

        public static int GetDailyMissionTicketID(ZVC_DAILY_MISSION_TYPE dailyMissionType) =>
            ZVMEpisodeMgr.GetDailyMissionTicketID(GetDailyMissionEPId(dailyMissionType));
    }
}
