namespace Veltrane.Client;

public sealed partial class ZVCUIOPDailyMission
{
    public enum ZVC_DAILY_MISSION_TYPE
    {
        NDMT_ATTACK,
        NDMT_DEFENSE,
        NDMT_SEARCH,
    }
}
