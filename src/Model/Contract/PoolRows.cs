namespace Veltrane.Model;

/// <summary>Reads the tables of pools: a row for each unit, in any order. A pool's first row names it.</summary>
static class PoolRows
{
    /// <param name="fileTag">How the error of a missing file begins.</param>
    /// <param name="keyTag">How the errors of missing keys begin.</param>
    public static void Load<T>(
        string file,
        string table,
        string fileTag,
        string keyTag,
        Func<int, string, T> make,
        Action<T, ZVMLua> readUnit
    )
        where T : class, IZVMTemplet
    {
        ZVMTempletContainer<T>.Drop();
        if (!TableFiles.ForEachRow(file, table, ReadRow))
        {
            Log.ErrorAndExit($"{fileTag} loading file failed. fileName:{file} tablName:{table}");
        }

        void ReadRow(ZVMLua lua)
        {
            if (!lua.Expect(lua.GetData("m_UnitPoolId", out int id, 0), $"{keyTag} loading key failed. id:{id}"))
            {
                return;
            }

            if (ZVMTempletContainer<T>.Find(id) is not { } pool)
            {
                lua.Expect(lua.GetData("m_UnitPoolStrId", out string? strId, ""), $"{keyTag} loading key failed. id:{id} strId:{strId}");
                ZVMTempletContainer<T>.Add(pool = make(id, strId), _ => strId);
            }

            readUnit(pool, lua);
        }
    }
}
