namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>What a battle has done to the warfare that it was fought in.</summary>
    static void UpdateWarfare(ZVMUserData user, WarfareSyncData? sync)
    {
        if (sync is null || ScenManager.WarfareGameData is not { } run)
        {
            return;
        }

        ScenManager.Get_ZVC_SCEN_WARFARE_GAME()?.SetBattleInfo(run, sync);
        run.UpdateData(sync);
        Log.Debug($"Warfare Game State : {run.warfareGameState}");
        if (
            run is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_RESULT, isWinTeamA: true }
            && !user.CheckWarfareClear(run.warfareTempletID)
        )
        {
            ZVCUtil.m_sHsFirstClearWarfare.Add(run.warfareTempletID);
        }
    }
}
