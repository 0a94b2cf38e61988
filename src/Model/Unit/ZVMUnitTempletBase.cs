namespace Veltrane.Model;

/// <summary>The static description of a unit, ship, operator or trophy.</summary>
public sealed partial class ZVMUnitTempletBase : IZVMTemplet
{
    public int m_UnitID;
    public string m_UnitStrID = "";
    public int m_ShipGroupID;
    public ZVM_UNIT_TYPE m_ZVM_UNIT_TYPE;
    public ZVM_UNIT_STYLE_TYPE m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_COUNTER;
    public ZVM_UNIT_ROLE_TYPE m_ZVM_UNIT_ROLE_TYPE;
    public ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE;
    public bool m_bAwaken;
    public int m_StarGradeMax = 1;
    public string? m_FirstOpenTag;
    public string? m_BasicOpenTag;
    public bool m_bMonster;

    /// <summary>By skill slot.</summary>
    public List<string> m_lstSkillStrID = [];

    /// <summary>The base form of a rearmament line, 0 for none.</summary>
    public int m_BaseUnitID;

    public int m_RearmGrade;

    public int Key => m_UnitID;

    public ZVMUnitStatTemplet? StatTemplet { get; private set; }

    public ZVMUnitTempletBase? BaseUnit { get; private set; }

    /// <summary>Playable characters and ships have one.</summary>
    public ZVMUnitExpTable? ExpTable { get; set; }

    /// <summary>Null while no row of the collection names the unit.</summary>
    public ZVMCollectionUnitTemplet? CollectionUnitTemplet { get; set; }

    public static ZVMUnitTempletBase? Find(int unitID) => ZVMTempletContainer<ZVMUnitTempletBase>.Find(unitID);

    public static ZVMUnitTempletBase? Find(string unitStrID) => ZVMTempletContainer<ZVMUnitTempletBase>.Find(unitStrID);

    public void Join()
    {
        StatTemplet = ZVMUnitManager.GetUnitStatTemplet(m_UnitID);
        BaseUnit = Find(m_BaseUnitID);
    }

    public void Validate()
    {
    }
}
