namespace Veltrane.Model;

/// <summary>Asks of many units whether they can break their limit now, without searching the whole army for each.</summary>
public sealed class LimitBreakSurvey(ZVMUserData? user)
{
    readonly ILookup<int, ZVMUnitData> byBaseUnit = (user?.m_ArmyData.m_dicMyUnit.Values.AsEnumerable() ?? []).ToLookup(BaseOf);

    /// <inheritdoc cref="ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow"/>
    public int CanLimitBreakNow(ZVMUnitData unit) =>
        ZVMUnitLimitBreakManager.CanThisUnitLimitBreakNow(unit, user, byBaseUnit[BaseOf(unit)]);

    static int BaseOf(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitTempletBase(unit) is { m_BaseUnitID: not 0 } form ? form.m_BaseUnitID : unit.m_UnitID;
}
