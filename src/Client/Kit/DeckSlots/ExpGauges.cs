namespace Veltrane.Client;

/// <summary>How full the bar of experience is, from 0 to 1. At the highest level it is full.</summary>
public static class ExpGauges
{
    public static float ExpGauge(this ZVMUnitData unit) =>
        unit.m_UnitLevel >= ZVCExpManager.GetUnitMaxLevel(unit) ? 1 : ZVCExpManager.GetUnitNextLevelExpProgress(unit);

    public static float ExpGauge(this ZVMOperator one) =>
        ZVCOperatorUtil.IsMaximumLevel(one.level) ? 1 : ZVCExpManager.GetOperatorNextLevelExpProgress(one);
}
