namespace Veltrane.Model;

/// <summary>The unit's state and its clocks. Changes are requests, carried out at the next state step.</summary>
public partial class ZVMUnit
{
    public ZVMUnitState? m_UnitStateBefore;
    public ZVMUnitState? m_UnitStateNow;

    /// <summary>As last found valid, see <see cref="GetTargetUnit"/>.</summary>
    public ZVMUnit? m_TargetUnit;

    public string m_StateNameNow = "";

    // Names of less than two characters are none.
    public string m_StateNameNext = "";
    public string m_StateNameNextChange = "";

    public string beforeStateName1 = "";
    public string beforeStateName2 = "";
    public string beforeStateName3 = "";

    StateChangeEvent? dStateChangeEvent;

    public delegate void StateChangeEvent(ZVM_UNIT_STATE_CHANGE_TYPE stateChangeType, ZVMUnit unit, ZVMUnitState unitState);

    public ZVMUnitState? GetUnitStateBefore() => m_UnitStateBefore;

    public ZVMUnitState? GetUnitStateNow() => m_UnitStateNow;

    public void AddStateChangeEvent(StateChangeEvent stateChangeEvent) => dStateChangeEvent += stateChangeEvent;

    public void RemoveStateChangeEvent(StateChangeEvent stateChangeEvent) => dStateChangeEvent -= stateChangeEvent;

    public void ClearAllStateChangeEvent() => dStateChangeEvent = null;

    public void StateChange(string? stateName, bool bForceChange = true, bool bImmediate = false) => throw new NotImplementedException();

    public void StateChange(short stateID, bool bForceChange = true, bool bImmediate = false) => throw new NotImplementedException();

    public void DoStateEndStart() => throw new NotImplementedException();

    public virtual void StateEnd() => throw new NotImplementedException();

    public virtual void StateStart() => throw new NotImplementedException();

    public virtual void StateUpdate() => throw new NotImplementedException();

    public virtual void ChangeAnimSpeed(float fAnimSpeed) => throw new NotImplementedException();

    public void StateTimeUpdate() => throw new NotImplementedException();

    public void AnimTimeUpdate() => throw new NotImplementedException();

    public void SeeTarget() => throw new NotImplementedException();

    public void SeeMoreEnemy() => throw new NotImplementedException();

    public ZVMUnit? GetTargetUnit(bool bDying = false) => throw new NotImplementedException();
}
