/*
 * Loads damage templets from two sets of Lua files and finds them by name or number. LoadFromLUA
 * clears the old ones, reads the base files first, because they create the templets, then lets the
 * other files fill them in, and at last reports those that got no second half. Both dictionaries
 * point to the same objects, so what is filled in by name is also seen by number. A failed lookup
 * is logged and gives null.
 */
namespace Veltrane.Model;

/// <summary>
/// All damage templets. Two tables make up each: a base with the factors of the damage formula, and the templet itself.
/// </summary>
public static class ZVMDamageManager
{
    const string AssetName = "AB_SCRIPT";
    const string TableName = "m_dicDamageTempletStrID";

    /// <summary>
    /// The numbers restart with every base file, and the first file keeps a number: templets of later files are found
    /// by name only.
    /// </summary>
    static readonly Dictionary<int, ZVMDamageTemplet> m_dicDamageTempletID = [];
    /// <summary>
    /// Holds all the templets; the dictionary by number has the same objects, but not necessarily
    /// all of them.
    /// </summary>
    static readonly Dictionary<string, ZVMDamageTemplet> m_dicDamageTempletStrID = [];

    public static IReadOnlyCollection<ZVMDamageTemplet> Templets => m_dicDamageTempletStrID.Values;

    public static void LoadFromLUA(IEnumerable<string> fileNames, IEnumerable<string> listFileName)
    {
        Drop();
        foreach (var fileName in fileNames)
        {
            LoadFromLuaBase(fileName);
        }

        foreach (var fileName in listFileName)
        {
            LoadFromLua(fileName);
        }

        foreach (var (name, templet) in m_dicDamageTempletStrID)
        {
            // The templet's own LoadFromLUA sets this flag, so false here means that no row of the
            // second set had this name.
            if (!templet.luaDataloaded)
            {
                ZVMTempletError.Add($"[DamageTemplet:{name}] 데미지템플릿베이스는 있으나 데미지템플릿이 없습니다.");
            }
        }
    }

    public static void LoadFromLuaBase(string basefileName) =>
        ReadRows(
            basefileName,
            static (lua, row) =>
            {
                var templetBase = new ZVMDamageTempletBase();
                templetBase.LoadFromLUA(lua);
                if (!lua.Expect(templetBase.m_DamageTempletName.Length > 0, "[DamageTemplet] a row has no name."))
                {
                    return;
                }

                // Rows count from 1, so the first row gets number 2 and the third gets 4. A row
                // skipped for its missing name still uses up its number.
                templetBase.m_DamageTempletIndex = row + 1;
                if (m_dicDamageTempletStrID.TryGetValue(templetBase.m_DamageTempletName, out var templet))
                {
                    // Only the base half is exchanged. The templet object stays, and with it the
                    // references from both dictionaries.
                    templet.m_DamageTempletBase = templetBase;
                }
                else
                {
                    m_dicDamageTempletStrID.Add(templetBase.m_DamageTempletName, templet = new() { m_DamageTempletBase = templetBase });
                }

                // If the first file has 100 named rows, it takes 2 to 101. Row 100 of the next
                // file is then left out, while its row 101 gets 102.
                m_dicDamageTempletID.TryAdd(templetBase.m_DamageTempletIndex, templet);
            }
        );

    public static void LoadFromLua(string fileName) =>
        ReadRows(
            fileName,
            static (lua, _) =>
            {
                if (lua.GetString("m_DamageTempletName") is not { } name)
                {
                    return;
                }

                if (m_dicDamageTempletStrID.TryGetValue(name, out var templet))
                {
                    // Fills the object that the base created instead of adding a new one, which is
                    // why a name without a base can only be reported.
                    templet.LoadFromLUA(lua);
                }
                else
                {
                    ZVMTempletError.Add(
                        $"[DamageTemplet:{name}] 데미지템플릿은 있으나 데미지템플릿베이스가 없습니다. filename:{lua.Place}"
                    );
                }
            }
        );

    public static ZVMDamageTemplet? GetTempletByID(int damageID)
    {
        if (m_dicDamageTempletID.TryGetValue(damageID, out var templet))
        {
            return templet;
        }

        Log.Error($"GetTempletByID null: {damageID}");
        return null;
    }

    public static ZVMDamageTemplet? GetTempletByStrID(string damageStrID)
    {
        if (m_dicDamageTempletStrID.TryGetValue(damageStrID, out var templet))
        {
            return templet;
        }

        Log.Error($"GetTempletByStrID null: {damageStrID}");
        return null;
    }

    /// <summary>Checks those that have a number. Needs the buff table.</summary>
    public static void ValidateTempletServerOnly()
    {
        foreach (var templet in m_dicDamageTempletID.Values)
        {
            templet.Validate();
        }
    }

    public static void Drop()
    {
        m_dicDamageTempletID.Clear();
        m_dicDamageTempletStrID.Clear();
    }

    /// <summary>
    /// Runs the given action for each row of a file. A file that cannot be opened is logged and
    /// left out, so the callers go on with the next one.
    /// </summary>
    static void ReadRows(string fileName, Action<ZVMLua, int> read)
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(AssetName, fileName, bAddCompiledLuaPostFix: true) || !lua.OpenTable(TableName))
        {
            Log.Error($"lua file loading failed. filaName:{fileName}");
            return;
        }

        var row = 1;
        // The lambda sees the variable row itself, not a copy, so the action gets the right number
        // only because row goes up after ReadRow has returned.
        while (lua.ReadRow(row, open => read(open, row)))
        {
            row++;
        }
    }
}
