/*
 * Keeps a float range that is read from a Lua table and drawn from at random. Only loading checks
 * the order of the bounds; the constructor and SetMinMax take them as given.
 */
namespace Veltrane.Model;

public sealed class ZVMMinMaxFloat(float min = 0, float max = 0)
{
    public float m_Min = min;
    public float m_Max = max;

    public void SetMinMax(float min, float max) => (m_Min, m_Max) = (min, max);

    public void DeepCopyFromSource(ZVMMinMaxFloat source) => SetMinMax(source.m_Min, source.m_Max);

    public float GetRandom() => MinMaxReader.Pick(m_Min, m_Max);

    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    /// <summary>
    /// Accepts {min, max} or a single number, which sets both bounds. If neither is read, the old
    /// bounds stay. {5, 2} is reported, becomes 5 to 5 and returns false.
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
