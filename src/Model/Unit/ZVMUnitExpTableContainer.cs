/*
 * Loads the experience tables from scripts and finds the right one by grade, rearm grade and
 * awakening. A three-dimensional array holds them; its slots for rearm grade 0 all point to one
 * shared default table, and rearm tables are created as their rows are read. LoadFromLua runs the
 * steps in the order they need: default rows, rearm rows, Join, then Validate. Drop has to come
 * before another load, since tables refuse a level that they already hold.
 */
namespace Veltrane.Model;

/// <summary>
/// The experience tables of all units. One serves every unit that is not rearmed; rearmed ones have a table for their
/// grade, rearm grade and awakening.
/// </summary>
public static class ZVMUnitExpTableContainer
{
    const string BundleName = "AB_SCRIPT_UNIT_DATA";
    /// <summary>
    /// Rearm grades 0 to 2, where 0 is the slot of the default table.
    /// </summary>
    const int RearmGradeCount = 3;

    // One table for units that are not awakened, and one for those that are.
    const int AwakenCount = 2;

    /// <summary>
    /// Join and Validate reach rearm tables only through this list. A new combination in the script
    /// must be added here too, or its rows keep a required experience of 0 and go unchecked.
    /// </summary>
    static readonly TableKey[] RearmTables =
    [
        new(ZVM_UNIT_GRADE.NUG_R, 1, false),
        new(ZVM_UNIT_GRADE.NUG_SR, 1, false),
        new(ZVM_UNIT_GRADE.NUG_SR, 2, false),
        new(ZVM_UNIT_GRADE.NUG_SSR, 1, false),
        new(ZVM_UNIT_GRADE.NUG_SSR, 2, false),
        new(ZVM_UNIT_GRADE.NUG_SSR, 1, true),
        new(ZVM_UNIT_GRADE.NUG_SSR, 2, true),
    ];

    static readonly ZVMUnitExpTable?[,,] Tables = new ZVMUnitExpTable?[(int)ZVM_UNIT_GRADE.NUG_COUNT, RearmGradeCount, AwakenCount];

    /// <summary>
    /// Belongs to no single grade, so it carries NUG_COUNT, which IsGrade rejects as a key. The
    /// value only shows up in its log header.
    /// </summary>
    public static ZVMUnitExpTable DefaultTable { get; } = new(ZVM_UNIT_GRADE.NUG_COUNT, 0, false);

    /// <summary>The default table, then those of rearmed units that the game knows.</summary>
    static IEnumerable<ZVMUnitExpTable> JoinedTables =>
        RearmTables.Select(key => GetTable(key.UnitGrade, key.RearmGrade, key.IsAwaken)).OfType<ZVMUnitExpTable>().Prepend(DefaultTable);

    public static void LoadFromLua(bool server)
    {
        LoadDefaultExpTable(server);
        LoadRearmExpTable(server);
        Join();
        Validate();
    }

    public static void LoadDefaultExpTable(bool server)
    {
        ReadRows("LUA_UNIT_EXP_TABLE", "m_UnitExpTable", server, DefaultTable.LoadData);
        // Each grade gets the same object, awakened or not, so that GetTable needs no special case
        // for units that are not rearmed.
        for (var grade = 0; grade < (int)ZVM_UNIT_GRADE.NUG_COUNT; grade++)
        {
            Tables[grade, 0, 0] = DefaultTable;
            Tables[grade, 0, 1] = DefaultTable;
        }
    }

    public static void LoadRearmExpTable(bool server) => ReadRows("LUA_REARM_UNIT_EXP_TABLE", "REARM_UNIT_EXP", server, LoadRearmRow);

    public static void Join()
    {
        foreach (var table in JoinedTables)
        {
            table.Join();
        }
    }

    public static void Validate()
    {
        foreach (var table in JoinedTables)
        {
            table.Validate();
        }
    }

    /// <summary>Null where no unit has such a table.</summary>
    public static ZVMUnitExpTable? GetTable(ZVM_UNIT_GRADE unitGrade, int rearmGrade, bool isAwaken) =>
        IsGrade(unitGrade) && IsRearmGrade(rearmGrade) ? Tables[(int)unitGrade, rearmGrade, isAwaken ? 1 : 0] : null;

    /// <summary>
    /// A key without a table is logged here, while a level out of range is reported by the table
    /// itself. Both give null.
    /// </summary>
    public static ZVMUnitExpTemplet? Get(ZVM_UNIT_GRADE unitGrade, int rearmGrade, int unitLevel, bool isAwaken)
    {
        if (GetTable(unitGrade, rearmGrade, isAwaken) is { } table)
        {
            return table.Get(unitLevel);
        }

        Log.Error($"[ExpTable] invalid table key. unitGrade:{unitGrade} rearmGrade:{rearmGrade} isAwaken:{isAwaken}");
        return null;
    }

    /// <summary>
    /// The default table is a fixed instance and is emptied in place. The array loses its
    /// references to it as well, so GetTable gives null for every key until LoadDefaultExpTable has
    /// run again.
    /// </summary>
    [DropsTables]
    public static void Drop()
    {
        DefaultTable.Drop();
        // A rearm table without rows would count as one that lacks its levels.
        Array.Clear(Tables);
    }

    /// <summary>
    /// Both parts of the key are checked before they index the array, so a bad cell in the script
    /// becomes a templet error instead of an exception. The first row of a combination creates its
    /// table, and later rows of the same key add to it.
    /// </summary>
    static void LoadRearmRow(ZVMLua lua)
    {
        var key = new TableKey(lua.GetEnum<ZVM_UNIT_GRADE>("m_ZVM_UNIT_GRADE"), lua.GetInt32("m_RearmGrade"), lua.GetBoolean("m_bAwaken"));
        if (!IsGrade(key.UnitGrade))
        {
            ZVMTempletError.Add($"[ExpTable] invalid unitGrade:{key.UnitGrade} filename:{lua.Place}");
        }
        else if (!IsRearmGrade(key.RearmGrade))
        {
            ZVMTempletError.Add($"[ExpTable] invalid rearmGrade:{key.RearmGrade} filename:{lua.Place}");
        }
        else
        {
            (
                Tables[(int)key.UnitGrade, key.RearmGrade, key.IsAwaken ? 1 : 0] ??= new(key.UnitGrade, key.RearmGrade, key.IsAwaken)
            ).LoadData(lua);
        }
    }

    static void ReadRows(string fileName, string tableName, bool server, Action<ZVMLua> read)
    {
        // The server keeps its scripts in folders instead of bundles.
        if (server)
        {
            // For the default table this gives AB_SCRIPT_UNIT_DATA/LUA_UNIT_EXP_TABLE.
            fileName = $"{BundleName}/{fileName}";
        }

        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(BundleName, fileName, bAddCompiledLuaPostFix: true) || !lua.OpenTable(tableName))
        {
            // A missing file or table goes to ErrorAndExit, unlike a bad row, which is only
            // collected as a templet error.
            Log.ErrorAndExit($"[ExpTable] loading file failed. fileName:{fileName} tablName:{tableName}");
        }
        else
        {
            lua.ForEachRow(read);
        }
    }

    /// <summary>
    /// NUG_COUNT is the size of the array's first dimension and so is not a valid index.
    /// </summary>
    static bool IsGrade(ZVM_UNIT_GRADE grade) => grade is >= ZVM_UNIT_GRADE.NUG_N and < ZVM_UNIT_GRADE.NUG_COUNT;

    static bool IsRearmGrade(int rearmGrade) => rearmGrade is >= 0 and < RearmGradeCount;

    readonly record struct TableKey(ZVM_UNIT_GRADE UnitGrade, int RearmGrade, bool IsAwaken);
}
