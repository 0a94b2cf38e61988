namespace Veltrane.Model;

/// <summary>Seconds before a state may be entered again, and changes after so many entries.</summary>
public partial class ZVMUnit
{
    /// <summary>By state id; a state without an entry is ready.</summary>
    protected readonly Dictionary<int, ZVMStateCoolTime> m_dicStateCoolTime = [];

    readonly Dictionary<int, float> m_dicStateMaxCoolTime = [];

    /// <summary>The skill behind a state, if any.</summary>
    public ZVMUnitSkillTemplet? GetStateSkill(ZVMUnitState? cZVMUnitState) => throw new NotImplementedException();

    public float GetCoolTimeReducedByOperator(float fCoolTime) => throw new NotImplementedException();

    public void SetStateCoolTime(ZVMUnitState? cZVMUnitState, float fCoolTime) => throw new NotImplementedException();

    /// <summary>As the unit's file has it.</summary>
    public void SetStateCoolTime(ZVMUnitState? cZVMUnitState, bool bMax, float fRatio = 1) => throw new NotImplementedException();

    public void SetStateCoolTime(string stateName, bool bMax, float fRatio = 1) => throw new NotImplementedException();

    /// <summary>Takes over the whole table of the authority.</summary>
    public void SetStateCoolTime(Dictionary<int, float> dicStateCoolTime) => throw new NotImplementedException();

    public void SetStateCoolTimeAdd(ZVMUnitState? cZVMUnitState, float fAddCool) => throw new NotImplementedException();

    public void SetStateCoolTimeAdd(string stateName, float fAddCool) => throw new NotImplementedException();

    public float GetStateCoolTime(string stateName) => throw new NotImplementedException();

    public float GetStateCoolTime(ZVMUnitState? cZVMUnitState) => throw new NotImplementedException();

    public bool CheckStateCoolTime(string stateName) => throw new NotImplementedException();

    public float GetStateMaxCoolTime(string stateName) => throw new NotImplementedException();

    /// <summary>The cooldowns left, by state id.</summary>
    public Dictionary<int, float> GetDicStateCoolTime() => throw new NotImplementedException();

    public void DecreaseSkillStateCoolTime(float fDecreaseTime) => throw new NotImplementedException();

    protected void ProcessCoolTime() => throw new NotImplementedException();

    protected void AccumStateProcess() => throw new NotImplementedException();

    protected void AccumStateProcessUpdate() => throw new NotImplementedException();
}
