namespace Veltrane.Roads;

public static class RankingSteps
{
    [Step("asks for the league's best three, as home does once a week")]
    public static void AskForChampions(this Road road)
    {
        ZVCPacketSender.Send_ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ();
        road.Frame();
    }
}
