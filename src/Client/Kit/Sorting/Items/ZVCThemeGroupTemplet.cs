/*
 * Holds one row of the theme table, keyed by ThemeGroupID. Find loads the table on demand, while
 * code that reads the container itself must call Load first. LoadFromLUA turns one script row into
 * an object, or into null when the row is of another contents version or lacks a required field.
 */
namespace Veltrane.Client;

/// <summary>Furniture of one theme, for the filter of the lists.</summary>
public sealed class ZVCThemeGroupTemplet : IZVMTemplet
{
    public int ThemeGroupID;
    public string OpenTag = "";
    public int GroupNumber;

    /// <summary>The interior groups that belong to it.</summary>
    public HashSet<string> GroupID = [];

    public string GroupStringKey = "";
    public string GroupIconName = "";

    public int Key => ThemeGroupID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    public static ZVCThemeGroupTemplet? Find(int key)
    {
        Load();
        return ZVMTempletContainer<ZVCThemeGroupTemplet>.Find(key);
    }

    /// <summary>Read when it is first wanted, and again after the tables were dropped.</summary>
    public static void Load()
    {
        if (!ZVMTempletContainer<ZVCThemeGroupTemplet>.HasValue)
        {
            ZVMTempletContainer<ZVCThemeGroupTemplet>.Load("ab_script", "LUA_THEME_GROUP_TEMPLET", "THEME_GROUP_TEMPLET", LoadFromLUA);
        }
    }

    public static ZVCThemeGroupTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCThemeGroupTemplet();
        // The result of this read does not enter isComplete, so a row may lack the tag.
        lua.GetData("OpenTag", out templet.OpenTag, "");
        // The single & reads on after a failure. With && the compiler would reject the use of
        // groups below as possibly unassigned.
        var isComplete =
            lua.GetData("ThemeGroupID", ref templet.ThemeGroupID)
            & lua.GetData("GroupNumber", ref templet.GroupNumber)
            & lua.GetDataList("GroupID", out List<string> groups)
            & lua.GetData("GroupStringKey", ref templet.GroupStringKey)
            & lua.GetData("GroupIconName", ref templet.GroupIconName);
        templet.GroupID = [.. groups];
        return isComplete ? templet : null;
    }
}
