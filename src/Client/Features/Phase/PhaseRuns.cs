namespace Veltrane.Client;

public static class PhaseRuns
{
    extension(ZVCPhaseManager)
    {
        /// <summary>Asks for the battle of the run's next dungeon, after its cutscene. False when no run goes on.</summary>
        public static bool PlayNextPhase()
        {
            if (!ZVCPhaseManager.ShouldPlayNextPhase())
            {
                return false;
            }

            ZVCUtil.PlayOpeningCutscene(ZVCPhaseManager.GetPhaseOrderTemplet()?.Dungeon, ZVCPhaseManager.GetStageTemplet(), LoadBattle);
            return true;
        }
    }

    static void LoadBattle()
    {
        if (ZVCPhaseManager.PhaseModeState is { } run)
        {
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(0, run.stageId, 0, run.dungeonId, 0, false, 1, 0);
        }
    }
}
