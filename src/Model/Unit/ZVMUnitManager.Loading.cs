namespace Veltrane.Model;

public static partial class ZVMUnitManager
{
    const string TableBundle = "AB_SCRIPT_UNIT_DATA";

    static readonly string[] StatFiles = ["LUA_UNIT_STAT_TEMPLET", "LUA_UNIT_STAT_TEMPLET2"];

    /// <summary>
    /// Reads the stats of all units, which must be loaded, and forgets the battle files. With a full load those are all
    /// read at once, otherwise each when it is first asked for.
    /// </summary>
    public static bool LoadFromLUA(string[] fileNames, string unitTempletFolderName, bool bFullLoad)
    {
        m_dicZVMUnitTempletStrID.Clear();
        m_dicZVMUnitTempletID.Clear();
        m_UnitTempletFolderName = unitTempletFolderName;
        var loaded = LoadFromLUA_LUA_UNIT_STAT_TEMPLET(fileNames);
        LoadFromLUA_LUA_UNIT_TEMPLET(bFullLoad, bReload: false);
        return loaded;
    }

    public static bool LoadFromLUA_LUA_UNIT_STAT_TEMPLET(string[] fileNames)
    {
        ZVMTempletContainer<ZVMUnitStatTemplet>.Load(
            TableBundle,
            fileNames,
            "m_dicZVMUnitStatByID",
            ZVMUnitStatTemplet.LoadFromLUA,
            templet => templet.m_UnitStrID
        );
        return ZVMTempletContainer<ZVMUnitStatTemplet>.HasValue;
    }

    /// <summary>Reads all tables of units again. Battle files keep their objects, which running battles hold.</summary>
    public static bool ReloadFromLUA()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.Load(
            TableBundle,
            ["LUA_UNIT_TEMPLET_BASE", "LUA_UNIT_TEMPLET_BASE2"],
            "m_dicZVMUnitTempletBaseByStrID",
            ZVMUnitTempletBase.LoadFromLUA,
            templet => templet.m_UnitStrID
        );
        LoadFromLUA_LUA_UNIT_STAT_TEMPLET(StatFiles);
        LoadFromLUA_LUA_UNIT_TEMPLET(bFullLoad: false, bReload: true);
        ZVMTempletContainer<ZVMUnitTempletBase>.Join();
        return true;
    }
}
