namespace Veltrane.Model;

/// <summary>Aggro, marks for the followers, and distances.</summary>
public partial class ZVMUnit
{
    public void AddEventMark(ZVM_UNIT_EVENT_MARK eZVM_UNIT_EVENT_MARK) => throw new NotImplementedException();

    public bool SetAgro(ZVMUnit targetUnit, float fDurationTime) => throw new NotImplementedException();

    public void SetAgroData(ZVMUnit targetUnit, float fDurationTime) => throw new NotImplementedException();

    /// <summary>False for a unit that looks for its own side.</summary>
    public bool GetTargetTypeToEnemy() => throw new NotImplementedException();

    public bool CanAttackTargetDependingAirUnit(bool isTargetAirUnit) => throw new NotImplementedException();

    public float GetDist(ZVMUnit unit) => Math.Abs(m_UnitSyncData.m_PosX - unit.m_UnitSyncData.m_PosX);

    public void CalcSortDist(float originPosX) => m_TempSortDist = Math.Abs(m_UnitSyncData.m_PosX - originPosX);

    public ZVMUnitSkillTemplet? GetSkillTempletNowState() => throw new NotImplementedException();

    public void SetHPRate(float rate) => throw new NotImplementedException();

    public void SetUnitSkillColorFade(float fTime) => throw new NotImplementedException();
}
