namespace Veltrane.Model;

/// <summary>Decides a battle, and tells its followers what has happened.</summary>
public abstract partial class ZVMGameServerHost : ZVMGame
{
    protected ZVMDamageEffectManager m_DEManager = new();

    /// <summary>Some dungeon event waits for a unit's change of state.</summary>
    protected bool m_bUseStateChangeEvent;

    /// <summary>A unit of team A has arrived in this battle.</summary>
    protected bool m_bUserFirstRespawn;

    /// <summary>What was paid for units on their way: it feeds the team's combo when they arrive.</summary>
    protected readonly Dictionary<long, int> m_dicRespawnUnitUID_ByDeckUsed = [];

    protected ZVMGameServerHost()
    {
        m_ZVM_GAME_CLASS_TYPE = ZVM_GAME_CLASS_TYPE.NGCT_GAME_SERVER;
        m_ObjectPool = new();
        m_DEManager.Init(this);
    }

    public override ZVMDamageEffect? GetDamageEffect(int DEUID) => m_DEManager.GetDamageEffect((short)DEUID);

    public override ZVMDamageEffectManager GetDEManager() => m_DEManager;

    public virtual float GetInitialGameTimeSec() => DefaultInitialGameTime;

    /// <summary>One frame of real time.</summary>
    public virtual void Update(float deltaTime)
    {
        if (m_ZVMGameRuntimeData.m_bPause)
        {
            return;
        }

        m_fDeltaTime = m_GameSpeed.GetNowValue() * deltaTime;
        m_GameSpeed.Update(deltaTime);
        m_ObjectPool.Update();
        switch (m_ZVMGameRuntimeData.m_ZVM_GAME_STATE)
        {
            case ZVM_GAME_STATE.NGS_START or ZVM_GAME_STATE.NGS_FINISH:
                m_ZVMGameRuntimeData.m_GameTime += m_fDeltaTime;
                ProcessGameState();
                ProcessUnit();
                break;
            case ZVM_GAME_STATE.NGS_PLAY:
                Play();
                break;
            default:
                return;
        }

        SyncDataPackFlush();
    }

    /// <summary>The step of the phases before and after play.</summary>
    protected abstract void ProcessGameState();

    void Play()
    {
        AdvanceGameTime();
        ProcessStopTime();
        ProcecssWin();
        ProcecssValidLand(ZVM_TEAM_TYPE.NTT_A1);
        ProcecssRespawnCost();
        ProcessTacticalCommand();
        ProcessDungeonEvent();
        ProcessUnit();
        // Something in this frame may have stopped the world.
        if (GetWorldStopTime() <= 0)
        {
            ProcessReAttack();
        }

        m_DEManager.Update(m_fDeltaTime);
        ProcessRespawn();
        ProcessDynamicRespawn();
    }
}
