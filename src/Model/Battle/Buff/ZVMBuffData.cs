namespace Veltrane.Model;

/// <summary>A buff on a unit.</summary>
public partial class ZVMBuffData : ZVMObjectPoolData
{
    /// <summary>Barrier HP of a barrier that was broken instead of worn down.</summary>
    public const float CrashedBarrier = -2;

    public ZVMBuffSyncData m_BuffSyncData = new();

    /// <summary>Seconds left; -1 for without end.</summary>
    public float m_fLifeTime = -1;

    /// <summary>-1 for a buff that is no barrier.</summary>
    public float m_fBarrierHP = -1;

    /// <summary>Where a buff stays that is bound to a place.</summary>
    public float m_fBuffPosX;

    /// <summary>Ends with the current state of the unit that gave it to itself.</summary>
    public bool m_StateEndRemove;

    /// <summary>The state to which the buff was bound has ended.</summary>
    public bool m_StateEndCheck;

    public ZVMBuffTemplet? m_ZVMBuffTemplet;

    /// <summary>For the damage that the buff deals time after time.</summary>
    public ZVMDamageInst m_DamageInstBuff = new();

    public ZVMBuffData() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVMBuffData;

    public void Init()
    {
        m_BuffSyncData.Init();
        m_fLifeTime = -1;
        m_fBarrierHP = -1;
        m_fBuffPosX = 0;
        m_StateEndRemove = false;
        m_StateEndCheck = false;
        m_ZVMBuffTemplet = null;
        m_DamageInstBuff.Init();
    }

    public override void Close() => Init();

    /// <summary>The whole life time at the buff's time level; -1 for without end.</summary>
    public float GetLifeTimeMax() => m_ZVMBuffTemplet?.GetLifeTimeMax(m_BuffSyncData.m_BuffTimeLevel) ?? -1;
}
