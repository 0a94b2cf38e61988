/*
 * A pooled countdown that Close sets to 0, so a reused one starts ready.
 */
namespace Veltrane.Model;

public sealed class ZVMStateCoolTime : ZVMObjectPoolData
{
    /// <summary>Seconds left.</summary>
    public float m_CoolTime;

    public ZVMStateCoolTime() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVMStateCoolTime;

    public override void Close() => m_CoolTime = 0;
}
