namespace Veltrane.Model;

public static partial class ZVMUnitManager
{
    const string BattleFileBundle = "AB_SCRIPT_UNIT_DATA_UNIT_TEMPLET";
    const string BattleFileTable = "ZVMUnitTemplet";

    /// <summary>The battle definitions read so far. A reload fills them anew, so that battles can keep them.</summary>
    public static readonly Dictionary<string, ZVMUnitTemplet> m_dicZVMUnitTempletStrID = [];
    public static readonly Dictionary<int, ZVMUnitTemplet> m_dicZVMUnitTempletID = [];

    static readonly HashSet<int> unitsBeingRead = [];

    static string m_UnitTempletFolderName = "";

    /// <summary>Reads the unit's battle file first, if need be.</summary>
    public static ZVMUnitTemplet? GetUnitTemplet(int unitID) => GetUnitTemplet(ZVMUnitTempletBase.Find(unitID));

    public static ZVMUnitTemplet? GetUnitTemplet(string unitStrID) => GetUnitTemplet(ZVMUnitTempletBase.Find(unitStrID));

    static ZVMUnitTemplet? GetUnitTemplet(ZVMUnitTempletBase? unit)
    {
        if (unit is null)
            return null;
        if (!m_dicZVMUnitTempletID.ContainsKey(unit.m_UnitID))
            LoadFromLUA_LUA_UNIT_TEMPLET(unit, bReload: false);
        return m_dicZVMUnitTempletID.GetValueOrDefault(unit.m_UnitID);
    }

    /// <summary>Reads one battle file. False only when it lacks its table; a unit without a file stays without a definition.</summary>
    public static bool LoadFromLUA_LUA_UNIT_TEMPLET(ZVMUnitTempletBase cZVMUnitTempletBase, bool bReload)
    {
        if (cZVMUnitTempletBase.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR)
            return true;
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(BattleFileBundle, m_UnitTempletFolderName + cZVMUnitTempletBase.m_UnitTempletFileName, bAddCompiledLuaPostFix: true))
            return true;
        if (!lua.OpenTable(BattleFileTable))
            return false;

        var templet = new ZVMUnitTemplet();
        if (FindBase(lua, cZVMUnitTempletBase) is { } baseTemplet)
            templet.DeepCopyFromSource(baseTemplet);
        if (!templet.LoadFromLUA(lua, cZVMUnitTempletBase))
            return true;
        templet.SetCoolTimeLink();
        Keep(templet, cZVMUnitTempletBase, bReload);
        return true;
    }

    static ZVMUnitTemplet? FindBase(ZVMLua lua, ZVMUnitTempletBase unit)
    {
        var baseStrID = lua.GetString("BASE_UNIT_STR_ID", "");
        if (baseStrID.Length < 2)
        {
            baseStrID = unit.m_ZVM_UNIT_TYPE switch
            {
                ZVM_UNIT_TYPE.NUT_SHIP => "ZVM_UNIT_BASE_SHIP",
                ZVM_UNIT_TYPE.NUT_NORMAL => "ZVM_UNIT_BASE_NORMAL",
                _ => baseStrID,
            };
        }

        if (baseStrID.Length < 2)
            return null;
        if (!unitsBeingRead.Add(unit.m_UnitID))
        {
            ZVMTempletError.Add($"{unit.m_UnitStrID}: BASE_UNIT_STR_ID({baseStrID}) leads back to the unit. filename:{lua.Place}");
            return null;
        }

        var templet = GetUnitTemplet(baseStrID);
        unitsBeingRead.Remove(unit.m_UnitID);
        if (templet is null)
            Log.Error($"{unit.m_UnitStrID}: BASE_UNIT_STR_ID({baseStrID}) baseTemplet null");
        return templet;
    }

    static void Keep(ZVMUnitTemplet templet, ZVMUnitTempletBase unit, bool reload)
    {
        if (m_dicZVMUnitTempletID.TryGetValue(unit.m_UnitID, out var held))
        {
            if (reload)
                held.DeepCopyFromSource(templet);
            return;
        }

        m_dicZVMUnitTempletID.Add(unit.m_UnitID, templet);
        if (!m_dicZVMUnitTempletStrID.TryAdd(unit.m_UnitStrID, templet))
            Log.Error($"m_dicZVMUnitTempletID Duplicate Key: {unit.m_UnitStrID}");
    }
}
