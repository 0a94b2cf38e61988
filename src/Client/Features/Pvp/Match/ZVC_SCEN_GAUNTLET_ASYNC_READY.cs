namespace Veltrane.Client;

/// <summary>Before a strategy match: both squads side by side.</summary>
public sealed class ZVC_SCEN_GAUNTLET_ASYNC_READY() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_ASYNC_READY)
{
    AsyncPvpTarget? m_target;
    NpcPvpTarget? m_NpcTarget;
    ZVM_GAME_TYPE m_gameType = ZVM_GAME_TYPE.NGT_ASYNC_PVP;
    ZVMDeckIndex m_lastDeckIndex = ArenaSquads.First;

    protected override float? FilmAlpha => 0.6f;

    /// <summary>The opponent of the next start.</summary>
    public void SetReserveData(AsyncPvpTarget? target, ZVM_GAME_TYPE gameType) => (m_target, m_gameType) = (target, gameType);

    public void SetReserveData(NpcPvpTarget? target) => (m_NpcTarget, m_gameType) = (target, ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC);

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!ZVCUIGauntletAsyncReady.HasInstance)
        {
            ZVCUIGauntletAsyncReady.OpenNewInstanceAsync();
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        if (m_gameType == ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC)
        {
            ZVCUIGauntletAsyncReady.Instance?.Open(m_NpcTarget, m_lastDeckIndex, m_gameType);
        }
        else
        {
            ZVCUIGauntletAsyncReady.Instance?.Open(m_target, m_lastDeckIndex, m_gameType);
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        if (ZVCUIGauntletAsyncReady.LoadedInstance is { } screen)
        {
            m_lastDeckIndex = screen.GetLastDeckIndex();
        }

        ZVCUIGauntletAsyncReady.CheckInstanceAndClose();
        ZVCUIManager.CloseInstance(ZVCUIGauntletAsyncReady.LoadedInstance);
        GauntletFilm.CleanUp();
    }

    public override void DoAfterLogout() => (m_target, m_NpcTarget, m_lastDeckIndex) = (null, null, ArenaSquads.First);

    /// <summary>Also a refusal, whose list of opponents may be the reason.</summary>
    public static void OnRecv(ZVMPacket_ASYNC_PVP_START_GAME_ACK reply)
    {
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetAsyncTargetList(reply.targetList);
        ZVCUIGauntletAsyncReady.OpenedInstance?.OnRecv(reply);
    }
}
