namespace Veltrane.Client;

// TODO(ZVC_SCEN_FRIEND): hears of each of these while it runs; of the notice only when the season has changed
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_MENTORING_DATA_ACK sPacket)
    {
        var isOutOfSeason = sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_MENTORING_SEASON_OUT;
        if (!isOutOfSeason && !ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            return;
        }

        ZVCScenManager.CurrentUserData()?.UpdateMyMentor(sPacket.mentorData, sPacket.isGraduated);
        if (!isOutOfSeason && ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            ScenManager.Get_SCEN_HOME()?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_SEASON_ID_ACK sPacket) =>
        ZVCScenManager.CurrentUserData()?.UpdateMentoringSeasonID(sPacket.seasonId);

    public static void OnRecv(ZVMPacket_MENTORING_SEASON_ID_NOT sPacket) =>
        ZVCScenManager.CurrentUserData()?.UpdateMentoringSeasonID(sPacket.seasonId);
}
