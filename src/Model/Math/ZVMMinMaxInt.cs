/*
 * Keeps a whole-number range that is read from a Lua table and drawn from at random; the order of
 * the bounds is checked on loading only.
 */
namespace Veltrane.Model;

public sealed class ZVMMinMaxInt(int min = 0, int max = 0)
{
    public int m_Min = min;
    public int m_Max = max;

    public void DeepCopyFromSource(ZVMMinMaxInt source) => (m_Min, m_Max) = (source.m_Min, source.m_Max);

    /// <summary>Both bounds included.</summary>
    public int GetRandom() => m_Min == m_Max ? m_Min : ZVMRandom.Range(m_Min, m_Max + 1);

    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    /// <summary>
    /// A single number 4 gives 4 to 4, and a value that can't be read leaves both bounds alone.
    /// False means inverted bounds, not a missing key.
    /// </summary>
    bool Load(ZVMLua lua, LuaKey key)
    {
        if (lua.OpenTable(key))
        {
            lua.GetData(1, ref m_Min);
            lua.GetData(2, ref m_Max);
            lua.CloseTable();
        }
        else if (lua.GetData(key, ref m_Min))
        {
            m_Max = m_Min;
        }

        return MinMaxReader.CheckOrder(ref m_Min, ref m_Max, key, "", "Index");
    }
}
