namespace Veltrane.Client;

/// <summary>The patch scene's own texts: it runs before any table has been downloaded.</summary>
public static class ZVCPatcherStringList
{
    /// <summary>Adds the texts of the present language to the string table.</summary>
    public static void LoadStrings(string fileName, string tableName, bool bOverwriteDuplicate)
    {
        using var lua = new ZVMLua();
        if (!lua.DoString(BuiltInAssets.ReadText(fileName)))
        {
            Log.ErrorAndExit("[PatchString] lua file loading fail. fileName:" + fileName);
        }

        if (!lua.OpenTable(tableName))
        {
            Log.ErrorAndExit($"[PatchString] lua table open fail. fileName:{fileName} tableName:{tableName}");
            return;
        }

        for (var row = 1; lua.OpenTable(row); row++)
        {
            var key = "";
            if (lua.GetData("m_StringID", ref key))
            {
                AddStrings(lua, key, bOverwriteDuplicate);
            }

            lua.CloseTable();
        }
    }

    static void AddStrings(ZVMLua lua, string key, bool bOverwriteDuplicate)
    {
        for (var language = ZVM_NATIONAL_CODE.NNC_KOREA; language <= ZVM_NATIONAL_CODE.NNC_END; language++)
        {
            var text = "";
            if (lua.GetData(language.ToString(), ref text))
            {
                ZVCStringTable.AddString(language, key, text, bOverwriteDuplicate);
            }
        }
    }
}
