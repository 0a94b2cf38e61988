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
                ZVC_DAILY_MISSION_TYPE.NDMT_ATTACK => ZVMConst.Episode.DAILYMISSION_ATTACK,
                ZVC_DAILY_MISSION_TYPE.NDMT_DEFENSE => ZVMConst.Episode.DAILYMISSION_DEFENCE,
                ZVC_DAILY_MISSION_TYPE.NDMT_SEARCH => ZVMConst.Episode.DAILYMISSION_SEARCH,
                _ => 0,
            };

        public static int GetDailyMissionTicketID(ZVC_DAILY_MISSION_TYPE dailyMissionType) =>
            ZVMEpisodeMgr.GetDailyMissionTicketID(GetDailyMissionEPId(dailyMissionType));
    }
}
