namespace Veltrane.Model;

/// <summary>A live damage effect: a shot, a field, a falling strike.</summary>
public partial class ZVMDamageEffect
{
    public ZVMDamageEffectData m_DEData = new();

    public virtual ZVMUnit? GetMasterUnit() => null;

    public virtual List<ZVMUnit> GetSortUnitListByNearDist() => [];

    public virtual bool CheckEventCondition(ZVMEventCondition cCondition) => false;

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime) => false;
}
