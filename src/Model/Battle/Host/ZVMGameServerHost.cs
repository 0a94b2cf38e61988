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
    }

    public override ZVMDamageEffect? GetDamageEffect(int DEUID) => m_DEManager.GetDamageEffect((short)DEUID);

    public override ZVMDamageEffectManager GetDEManager() => m_DEManager;

    public virtual float GetInitialGameTimeSec() => DefaultInitialGameTime;

    /// <summary>Resets the authority and builds the battle. The record is changed during the battle.</summary>
    public virtual void SetGameData(ZVMGameData cZVMGameData) => throw new NotImplementedException();

    public virtual void SetGameRuntimeData(ZVMGameRuntimeData cZVMRuntimeGameData) => m_ZVMGameRuntimeData = cZVMRuntimeGameData;

    /// <summary>One frame of real time.</summary>
    public virtual void Update(float deltaTime) => throw new NotImplementedException();

    /// <summary>The step of the phases before and after play.</summary>
    protected abstract void ProcessGameState();
}
