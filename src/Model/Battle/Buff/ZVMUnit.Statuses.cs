namespace Veltrane.Model;

/// <summary>Statuses, immunity to them, and what takes them and buffs away.</summary>
public partial class ZVMUnit
{
    public bool IsImmuneStatus(ZVM_UNIT_STATUS_EFFECT status) => throw new NotImplementedException();

    public bool CanApplyStatus(ZVM_UNIT_STATUS_EFFECT status) => throw new NotImplementedException();

    public void ApplyStatus(ZVM_UNIT_STATUS_EFFECT status) => throw new NotImplementedException();

    public void ApplyStatus(StatusSet hsStatus) => throw new NotImplementedException();

    public void ApplyImmuneStatus(ZVM_UNIT_STATUS_EFFECT status) => throw new NotImplementedException();

    public void ApplyImmuneStatus(StatusSet hsStatus) => throw new NotImplementedException();

    /// <summary>The state that a bad status forces on the unit, if any.</summary>
    public string? GetBadStatusStateChange(ZVM_UNIT_STATUS_EFFECT stateType) => throw new NotImplementedException();

    public string? GetBadStatusStateChange(StatusSet hsStateType) => throw new NotImplementedException();

    public bool OnApplyStatus(ZVM_UNIT_STATUS_EFFECT type, ZVMUnit? applierUnit) => throw new NotImplementedException();

    public bool OnApplyStatus(StatusSet hsType, ZVMUnit? applierUnit) => throw new NotImplementedException();

    public void DispelBuff(bool bDebuff, bool bDeleteInfinity = false) => throw new NotImplementedException();

    public void DispelRandomBuff(int count, bool bDispelDebuff) => throw new NotImplementedException();

    public void DeleteStatusBuff(ZVM_UNIT_STATUS_EFFECT status, bool bForceRemove, bool bAffectOnly) => throw new NotImplementedException();

    /// <summary>How many it ended.</summary>
    public int DispelStatusTime(bool bDebuff, int count) => throw new NotImplementedException();
}
