namespace Veltrane.Model;

/// <summary>The bundles that tables lie in, and the short way to read one.</summary>
public static class TableFiles
{
    public const string Scripts = "AB_SCRIPT";
    public const string UnitScripts = "AB_SCRIPT_UNIT_DATA";
    public const string ItemScripts = "AB_SCRIPT_ITEM_TEMPLET";

    /// <summary>Fills the container of the type that <paramref name="read"/> makes.</summary>
    public static void Rows<T>(Func<ZVMLua, T?> read, string file, string table, string bundle = Scripts, Func<T, string>? textKey = null)
        where T : class, IZVMTemplet
    {
        if (textKey is null)
        {
            ZVMTempletContainer<T>.Load(bundle, file, table, read);
        }
        else
        {
            ZVMTempletContainer<T>.Load(bundle, file, table, read, textKey);
        }
    }

    /// <summary>Hands over each row that exists under the current contents tags. False when the file or its table is missing.</summary>
    public static bool ForEachRow(string file, string table, Action<ZVMLua> read, string bundle = Scripts)
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(bundle, file, bAddCompiledLuaPostFix: true) || !lua.OpenTable(table))
        {
            return false;
        }

        lua.ForEachRow(read);
        return true;
    }

    /// <summary>Reports an error, with the file and row that are being read, unless the condition holds.</summary>
    public static bool Expect(this ZVMLua lua, bool holds, string message)
    {
        if (!holds)
        {
            Log.ErrorAndExit($"{message} filename:{lua.Place}");
        }

        return holds;
    }

    /// <summary>The row; or, when it lacks a required column, an error with file and row, and null.</summary>
    public static T? Whole<T>(this ZVMLua lua, bool isWhole, T row)
        where T : class => lua.Expect(isWhole, $"[{typeof(T).Name}] a required column is missing.") ? row : null;

    /// <summary>The row; or, when it has no id of its own, an error with file and row, and null.</summary>
    public static T? Named<T>(this ZVMLua lua, T row)
        where T : class, IZVMTemplet => lua.Expect(row.Key != 0, $"[{typeof(T).Name}] the id is missing.") ? row : null;
}
