namespace Veltrane.Model;

/// <summary>Statuses that last for a time.</summary>
public partial class ZVMUnit
{
    readonly List<ZVM_UNIT_STATUS_EFFECT> m_lstTempStatus = [];

    public virtual void ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT type, float time, ZVMUnit? applierUnit, bool bForceOverwrite, bool bServerOnly)
    {
    }

    public virtual void RemoveStatus(ZVM_UNIT_STATUS_EFFECT type)
    {
    }

    protected void ProcessStatusApply() => throw new NotImplementedException();

    protected void ProcessStatusAffect() => throw new NotImplementedException();
}
