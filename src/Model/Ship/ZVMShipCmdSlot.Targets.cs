/*
 * Decides whether a slot's bonus reaches a unit: it must pass both the style and the role filter,
 * and a unit without a base templet gets nothing.
 */
namespace Veltrane.Model;

public sealed partial class ZVMShipCmdSlot
{
    public bool CanApply(ZVMUnitData? unitData) =>
        ZVMUnitManager.GetUnitTempletBase(unitData) is { } unit
        && (targetStyleType.Count == 0 || unit.HasUnitStyleType(targetStyleType))
        && (targetRoleType.Count == 0 || targetRoleType.Contains(unit.m_ZVM_UNIT_ROLE_TYPE));
}
