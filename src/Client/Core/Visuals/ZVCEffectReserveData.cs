namespace Veltrane.Client;

/// <summary>An effect that waits for its start.</summary>
public sealed class ZVCEffectReserveData : ZVMObjectPoolData
{
    public ZVCASEffect? m_ZVCASEffect;
    public float m_PosX;
    public float m_PosY;
    public float m_PosZ;

    /// <summary>The effect is placed, but not shown yet.</summary>
    public bool m_bNotStart;

    /// <summary>Seconds left.</summary>
    public float m_fReserveTime;

    public ZVCEffectReserveData() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCEffectReserveData;

    public override void Unload() => m_ZVCASEffect = null;
}
