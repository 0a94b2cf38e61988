namespace Veltrane.Model;

/// <summary>Reads ranges, which tables write as one number or as {min, max}.</summary>
static class MinMaxReader
{
    /// <summary>One axis or channel; without a value both bounds become the old minimum.</summary>
    public static void ReadPair(ZVMLua lua, LuaKey key, ref float min, ref float max)
    {
        if (lua.OpenTable(key))
        {
            lua.GetData(1, ref min);
            lua.GetData(2, ref max);
            lua.CloseTable();
            return;
        }

        lua.GetData(key, ref min);
        max = min;
    }

    /// <summary>False when the bounds were inverted: that is reported, and the range becomes its minimum.</summary>
    public static bool CheckOrder<T>(ref T min, ref T max, LuaKey key, string axis, string indexWord)
        where T : IComparable<T>
    {
        if (min.CompareTo(max) <= 0)
        {
            return true;
        }

        Log.Error($"m_Min{axis} > m_Max{axis} {(key.Name is null ? indexWord : "Key")}: {key}");
        max = min;
        return false;
    }

    public static bool CheckAxis(ref float min, ref float max, LuaKey key, string axis) => CheckOrder(ref min, ref max, key, axis, "index");

    public static float Pick(float min, float max) => min.IsNearlyEqual(max) ? max : ZVMRandom.Range(min, max);
}
