namespace Veltrane.Client;

// Towards the end of a league battle everybody fights harder, and the screen says so.
public static partial class ZVCLeaguePVPMgr
{
    public static void CheckLeagueModeBuff(ZVMBuffData buffData, ZVCUnitClient unitClient)
    {
        if (BattleStage.Game?.GetGameHud() is not { } hud)
        {
            return;
        }

        var (league, buff) = (ZVMPvpCommonConst.Instance.LeaguePvp, buffData.m_ZVMBuffTemplet);
        if (buff == league.UiRageBuff)
        {
            Log.Info("[Leage] RageMod On!");
            hud.SetRageMode(true, unitClient.IsMyTeam());
        }

        var level = buffData.m_BuffSyncData.m_BuffStatLevel;
        if (buff == league.UiDeadlineBuff && level > hud.DeadlineBuffLevel && league.DeadlineBuff is { } shown)
        {
            Log.Info($"[Leage] Deadline On[{level}]");
            hud.SetDeadlineMode(level, unitClient.GetBuffDescText(shown, buffData.m_BuffSyncData));
        }
    }
}
