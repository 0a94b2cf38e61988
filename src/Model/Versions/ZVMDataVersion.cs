namespace Veltrane.Model;

/// <summary>The number of the data set in use, read before all other tables.</summary>
public static class ZVMDataVersion
{
    public const string FILENAME = "LUA_DATA_VERSION";

    static int dataVersion;

    public static int DataVersion
    {
        get => dataVersion;
        set => dataVersion = value;
    }

    /// <summary>Keeps the old number when the data names none.</summary>
    public static bool LoadFromLUA()
    {
        using var lua = new ZVMLua();
        if (lua.LoadCommonPath("AB_SCRIPT", FILENAME, bAddCompiledLuaPostFix: true) && lua.OpenTable("m_DataVersion"))
        {
            lua.GetData("DataVersion", ref dataVersion);
            lua.CloseTable();
        }

        return true;
    }
}
