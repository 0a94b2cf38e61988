/*
 * Reads and checks the rows that describe set bonuses. LoadFromLUA turns one row into a templet or
 * rejects it with null, Find looks up a templet in the shared container by m_EquipSetID, and
 * Validate reports a row whose first stat is unusable. A row needs its first stat, while the
 * second is optional.
 */
namespace Veltrane.Model;

/// <summary>What enough pieces of one set, worn by one unit, add to its stats.</summary>
public sealed partial class ZVMItemEquipSetOptionTemplet : IZVMTemplet
{
    public int m_EquipSetID;
    public string m_EquipSetStrID = "";

    /// <summary>Pieces in one complete set.</summary>
    public int m_EquipSetPart;

    public string m_EquipSetIconEffect = "";
    public string m_EquipSetName = "";
    public string m_EquipSetIcon = "";

    /// <summary>What one complete set gives: a value, and a share of the stat.</summary>
    public ZVM_STAT_TYPE m_StatType_1 = ZVM_STAT_TYPE.NST_RANDOM;
    public float m_StatValue_1;
    public float m_StatRate_1;
    /// <summary>
    /// Stays NST_RANDOM when the row names no second stat.
    /// </summary>
    public ZVM_STAT_TYPE m_StatType_2 = ZVM_STAT_TYPE.NST_RANDOM;
    public float m_StatValue_2;
    public float m_StatRate_2;

    public bool UseFilter;
    public string? m_OpenTag;

    public int Key => m_EquipSetID;

    public static ZVMItemEquipSetOptionTemplet? Find(int key) => ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Find(key);

    public static ZVMItemEquipSetOptionTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row for other contents versions is skipped without an error, unlike an incomplete one.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMItemEquipSetOptionTemplet
        {
            m_StatValue_1 = lua.GetFloat("m_StatValue_1", 0),
            m_StatRate_1 = lua.GetFloat("m_StatRate_1", 0),
            m_StatType_2 = lua.GetEnum("m_StatType_2", ZVM_STAT_TYPE.NST_RANDOM),
            m_StatValue_2 = lua.GetFloat("m_StatValue_2", 0),
            m_StatRate_2 = lua.GetFloat("m_StatRate_2", 0),
            UseFilter = lua.GetBoolean("UseFilter", false),
            m_OpenTag = lua.GetString("m_OpenTag", null),
        };
        // The single & evaluates every GetData call, so all required columns are read even after
        // one is missing; && would stop at the first gap and leave the later fields unread.
        var complete =
            lua.GetData("m_EquipSetID", ref templet.m_EquipSetID)
            & lua.GetData("m_EquipSetStrID", ref templet.m_EquipSetStrID)
            & lua.GetData("m_EquipSetPart", ref templet.m_EquipSetPart)
            & lua.GetData("m_EquipSetIconEffect", ref templet.m_EquipSetIconEffect)
            & lua.GetData("m_EquipSetName", ref templet.m_EquipSetName)
            & lua.GetData("m_EquipSetIcon", ref templet.m_EquipSetIcon)
            & lua.GetData("m_StatType_1", out templet.m_StatType_1);
        if (complete)
        {
            return templet;
        }

        Log.Error($"ZVMItemEquipSetOptionTemplet Load fail - {templet.m_EquipSetID}");
        return null;
    }

    public void Validate()
    {
        // Loading only proves that the column is there. A row that names NST_RANDOM itself gets
        // this far and is reported here; the second stat is not checked, since NST_RANDOM is its
        // normal default.
        if (m_StatType_1 == ZVM_STAT_TYPE.NST_RANDOM)
        {
            ZVMTempletError.Add($"ZVMItemEquipSetOptionTemplet: id: {m_EquipSetID} 의 StatType:{m_StatType_1}을 확인해주세요");
        }
    }
}
