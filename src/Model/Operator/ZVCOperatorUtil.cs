namespace Veltrane.Model;

public static partial class ZVCOperatorUtil
{
    /// <summary>From the operator's level to the next.</summary>
    public static int GetRequiredExp(ZVMOperator? operatorData) => ZVMUnitManager.GetUnitTempletBase(operatorData) is { } unit
        ? ZVMOperatorExpTemplet.Find(unit.m_ZVM_UNIT_GRADE)?.values.FirstOrDefault(row => row.m_iLevel == operatorData!.level)?.m_iExpRequiredOpr ?? 0
        : 0;
}
