/*
 * Connects a unit record to its static definitions. The base definition and the experience row are
 * looked up by unit id on each call, while the dungeon spawn definition is held in a field that
 * stays off the wire. Its uid is kept beside it, so after a transfer the parameterless setter has
 * to run before IsDungeonUnit gives a true answer.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    ZVMUnitTempletBase? Templet => ZVMUnitManager.GetUnitTempletBase(m_UnitID);

    [NotWired]
    ZVMDungeonRespawnUnitTemplet? m_DungeonRespawnUnitTemplet;

    public ZVMDungeonRespawnUnitTemplet? DungeonRespawnUnitTemplet => m_DungeonRespawnUnitTemplet;

    public void SetDungeonRespawnUnitTemplet(ZVMDungeonRespawnUnitTemplet? templet)
    {
        m_DungeonRespawnUnitTemplet = templet;
        // Keeps the uid in step with the field, 0 for none, because the lookup after a transfer
        // has only the uid to go by.
        m_DungeonRespawnUnitTempletUID = templet?.m_TempletUID ?? 0;
    }

    /// <summary>Finds the spawn definition again after the record came over the wire.</summary>
    public void SetDungeonRespawnUnitTemplet() =>
        m_DungeonRespawnUnitTemplet = ZVMDungeonManager.GetZVMDungeonRespawnUnitTemplet(m_DungeonRespawnUnitTempletUID);

    public bool IsDungeonUnit() => m_DungeonRespawnUnitTemplet is not null;

    public ZVMUnitExpTemplet? GetExpTemplet() => ZVMUnitExpTemplet.FindByUnitId(m_UnitID, m_UnitLevel);

    /// <summary>
    /// Gives -1 when the unit id has no base definition.
    /// </summary>
    public int GetShipGroupId() => Templet?.m_ShipGroupID ?? -1;

    public ZVM_UNIT_GRADE GetUnitGrade() => Templet?.m_ZVM_UNIT_GRADE ?? ZVM_UNIT_GRADE.NUG_N;

    /// <summary>
    /// With a highest grade of 6, limit break level 1 shows 6 + 1 - 3 = 4, and from level 3 on it
    /// stays at 6.
    /// </summary>
    public int GetStarGrade() => GetStarGrade(Templet);

    /// <summary>A ship shows its highest grade from the start; a unit gains its last three by limit breaks.</summary>
    public int GetStarGrade(ZVMUnitTempletBase? templetBase) =>
        templetBase switch
        {
            null => 0,
            { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_SHIP } => templetBase.m_StarGradeMax,
            _ => templetBase.m_StarGradeMax + Math.Min((int)m_LimitBreakLevel, 3) - 3,
        };

    /// <summary>
    /// The plain id comparison comes first, so a unit matches its own id even when its definition
    /// is unknown.
    /// </summary>
    public bool IsSameBaseUnit(int unitID) => unitID == m_UnitID || (Templet?.IsSameBaseUnit(unitID) ?? false);
}
