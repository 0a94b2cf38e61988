/*
 * Takes the answer to a phase start and either begins the first battle or deals with the refusal.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_PHASE_START_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            // Stored first, because PlayNextPhase and its battle request read the run from the
            // manager.
            ZVCPhaseManager.SetPhaseModeState(reply.state);
            ZVCPhaseManager.PlayNextPhase();
        }
        else if (
            ZVCRepeatOperaion.Current?.OnRefused(reply.errorCode) != true
            && ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON
        )
        {
            // Reached only if no repeat operation has taken the refusal.
            LeaveEmptyScene(reply.errorCode);
        }
    }
}
