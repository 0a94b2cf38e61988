namespace Veltrane.Client;

/// <summary>The tables of what people do in the office, each read when it is first asked.</summary>
static class OfficeActTables
{
    /// <param name="with">What they do it with, as the names of file and table have it.</param>
    /// <param name="fill">Reads the columns that every row has; false where one is missing.</param>
    public static IEnumerable<T> Load<T>(string with, Func<ZVMLua, T> make, Func<ZVMLua, T, bool> fill)
        where T : class, IZVMTemplet
    {
        TableFiles.Rows(Read, $"LUA_INTERACTION_{with}_TEMPLET", $"INTERACTION_{with}_TEMPLET");
        return ZVMTempletContainer<T>.Values;

        T? Read(ZVMLua lua)
        {
            if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
            {
                return null;
            }

            var row = make(lua);
            return lua.Whole(fill(lua, row), row);
        }
    }
}
