namespace Veltrane.Model;

// The battle files of units: one a unit, large, and read when the unit is first asked for.
public static partial class ZVMUnitManager
{
    const string BattleFileBundle = "AB_SCRIPT_UNIT_DATA_UNIT_TEMPLET";

    // A definition is never replaced: a reload copies the new content into it.
    public static readonly Dictionary<string, ZVMUnitTemplet> m_dicZVMUnitTempletStrID = [];
    public static readonly Dictionary<int, ZVMUnitTemplet> m_dicZVMUnitTempletID = [];

    /// <summary>The units whose files are being read, each as the base of the one before.</summary>
    static readonly List<ZVMUnitTempletBase> filesBeingRead = [];

    /// <summary>The folder's prefix, which comes before each file's name.</summary>
    static string m_UnitTempletFolderName = "";

    public static int GetUnitTempletCount() => m_dicZVMUnitTempletStrID.Count;

    /// <summary>Null for operators, unknown units and those without a file.</summary>
    public static ZVMUnitTemplet? GetUnitTemplet(int unitID)
    {
        if (!m_dicZVMUnitTempletID.ContainsKey(unitID) && GetUnitTempletBase(unitID) is { } templetBase)
        {
            LoadFromLUA_LUA_UNIT_TEMPLET(templetBase, bReload: false);
        }

        return m_dicZVMUnitTempletID.GetValueOrDefault(unitID);
    }

    /// <inheritdoc cref="GetUnitTemplet(int)"/>
    public static ZVMUnitTemplet? GetUnitTemplet(string unitStrID)
    {
        if (!m_dicZVMUnitTempletStrID.ContainsKey(unitStrID) && GetUnitTempletBase(unitStrID) is { } templetBase)
        {
            LoadFromLUA_LUA_UNIT_TEMPLET(templetBase, bReload: false);
        }

        return m_dicZVMUnitTempletStrID.GetValueOrDefault(unitStrID);
    }

    /// <summary>Reads the files of all units, or again those that were read before.</summary>
    public static bool LoadFromLUA_LUA_UNIT_TEMPLET(bool bFullLoad, bool bReload)
    {
        var units = bFullLoad
            ? ZVMUnitTempletBase.Values
            : m_dicZVMUnitTempletStrID.Keys.Select(GetUnitTempletBase).OfType<ZVMUnitTempletBase>();
        foreach (var unit in units.Where(unit => unit.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SYSTEM).ToList())
        {
            if (!LoadFromLUA_LUA_UNIT_TEMPLET(unit, bReload))
            {
                Log.ErrorAndExit(
                    $"[UnitTemplet] 유닛 상세 정보가 존재하지 않음 m_UnitID : {unit.m_UnitID}, m_UnitTempletFileName : {unit.m_UnitTempletFileName}"
                );
            }
        }

        return true;
    }

    /// <summary>False when the file lacks its table. A unit without a file is no failure.</summary>
    public static bool LoadFromLUA_LUA_UNIT_TEMPLET(ZVMUnitTempletBase cZVMUnitTempletBase, bool bReload)
    {
        if (cZVMUnitTempletBase.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR || cZVMUnitTempletBase.m_UnitTempletFileName.Length == 0)
        {
            return true;
        }

        if (!bReload && m_dicZVMUnitTempletID.ContainsKey(cZVMUnitTempletBase.m_UnitID))
        {
            return true;
        }

        using var lua = new ZVMLua();
        var fileName = m_UnitTempletFolderName + cZVMUnitTempletBase.m_UnitTempletFileName;
        if (!lua.LoadCommonPath(BattleFileBundle, fileName, bAddCompiledLuaPostFix: true))
        {
            return true;
        }

        if (!lua.OpenTable("ZVMUnitTemplet"))
        {
            return false;
        }

        var templet = new ZVMUnitTemplet();
        if (FindBaseTemplet(lua, cZVMUnitTempletBase) is { } baseTemplet)
        {
            templet.DeepCopyFromSource(baseTemplet);
        }

        if (templet.LoadFromLUA(lua, cZVMUnitTempletBase))
        {
            templet.SetCoolTimeLink();
            Keep(templet, cZVMUnitTempletBase);
        }

        return true;
    }

    /// <summary>The definition that the file builds on. The file itself only names the differences.</summary>
    static ZVMUnitTemplet? FindBaseTemplet(ZVMLua lua, ZVMUnitTempletBase unit)
    {
        lua.GetData("BASE_UNIT_STR_ID", out var baseStrID, "");
        if (baseStrID.Length < 2)
        {
            baseStrID = DefaultBase(unit.m_ZVM_UNIT_TYPE) ?? baseStrID;
        }

        if (baseStrID.Length < 2)
        {
            return null;
        }

        filesBeingRead.Add(unit);
        try
        {
            if (filesBeingRead.Exists(reading => reading.m_UnitStrID == baseStrID))
            {
                ZVMTempletError.Add($"{unit.m_UnitStrID}: BASE_UNIT_STR_ID({baseStrID}) leads back to the unit. filename:{lua.Place}");
            }
            else if (GetUnitTemplet(baseStrID) is { } baseTemplet)
            {
                return baseTemplet;
            }
            else
            {
                Log.Error($"{unit.m_UnitStrID}: BASE_UNIT_STR_ID({baseStrID}) baseTemplet null");
            }

            return null;
        }
        finally
        {
            filesBeingRead.RemoveAt(filesBeingRead.Count - 1);
        }
    }

    static string? DefaultBase(ZVM_UNIT_TYPE type) =>
        type switch
        {
            ZVM_UNIT_TYPE.NUT_SHIP => "ZVM_UNIT_BASE_SHIP",
            ZVM_UNIT_TYPE.NUT_NORMAL => "ZVM_UNIT_BASE_NORMAL",
            _ => null,
        };

    static void Keep(ZVMUnitTemplet templet, ZVMUnitTempletBase unit)
    {
        if (m_dicZVMUnitTempletID.TryGetValue(unit.m_UnitID, out var known))
        {
            known.DeepCopyFromSource(templet);
            // The tables were read again too, and these are their new rows.
            known.m_UnitTempletBase = templet.m_UnitTempletBase;
            known.m_StatTemplet = templet.m_StatTemplet;
            return;
        }

        m_dicZVMUnitTempletID.Add(unit.m_UnitID, templet);
        if (!m_dicZVMUnitTempletStrID.TryAdd(unit.m_UnitStrID, templet))
        {
            Log.Error($"m_dicZVMUnitTempletID Duplicate Key: {unit.m_UnitStrID}");
        }
    }
}
