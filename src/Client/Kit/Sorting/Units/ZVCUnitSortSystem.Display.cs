namespace Veltrane.Client;

// Records that stand for kinds of units, which the player need not own.
public abstract partial class ZVCUnitSortSystem
{
    /// <summary>Its uid is the unit's id.</summary>
    public static ZVMUnitData MakeTempUnitData(int unitID, int level, int limitBreakLevel) =>
        new()
        {
            m_UnitID = unitID,
            m_UnitUID = unitID,
            m_UnitLevel = level,
            m_LimitBreakLevel = (short)limitBreakLevel,
        };

    /// <summary>Its uid is the skin's id.</summary>
    public static ZVMUnitData MakeTempUnitData(ZVMSkinTemplet skinTemplet, int level, int limitBreakLevel)
    {
        var unit = MakeTempUnitData(skinTemplet.m_SkinEquipUnitID, level, limitBreakLevel);
        unit.m_UnitUID = unit.m_SkinID = skinTemplet.m_SkinID;
        return unit;
    }

    /// <summary>The units that can never be used up, for the pickers of materials.</summary>
    public static HashSet<int> GetDefaultExcludeUnitIDs() => [.. ZVMUnitManager.UndeletableUnitIDs];

    protected static List<ZVMUnitData> BuildUnitCollection(IEnumerable<ZVMUnitTempletBase> kinds) =>
        [.. kinds.Select(static kind => MakeTempUnitData(kind.m_UnitID, 1, 0))];
}
