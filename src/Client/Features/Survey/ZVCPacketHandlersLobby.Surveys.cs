namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_SURVEY_UPSERT_NOT sPacket) =>
        sPacket.surveyInfos.ForEach(ScenManager.GetZVCSurveyMgr().UpdaterOrAdd);

    public static void OnRecv(ZVMPacket_SURVEY_RESET_NOT sPacket) => ScenManager.GetZVCSurveyMgr().Clear();
}
