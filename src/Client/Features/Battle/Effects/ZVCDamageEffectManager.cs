namespace Veltrane.Client;

/// <summary>Makes damage effects that can be seen.</summary>
public sealed class ZVCDamageEffectManager : ZVMDamageEffectManager
{
    protected override ZVMDamageEffect? CreateDamageEffect() =>
        m_ZVMGame.GetObjectPool().OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCDamageEffect) as ZVMDamageEffect;
}
