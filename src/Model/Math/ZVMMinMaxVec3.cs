/*
 * Keeps one range per axis and draws a random value from each. Loading reads the axes from one Lua
 * table through MinMaxReader and then checks their order; the constructor and SetMinMax store
 * bounds unchecked.
 */
namespace Veltrane.Model;

public sealed class ZVMMinMaxVec3(float minX = 0, float maxX = 0, float minY = 0, float maxY = 0, float minZ = 0, float maxZ = 0)
{
    public float m_MinX = minX;
    public float m_MaxX = maxX;
    public float m_MinY = minY;
    public float m_MaxY = maxY;
    public float m_MinZ = minZ;
    public float m_MaxZ = maxZ;

    public void SetMinMax(float minX, float maxX, float minY, float maxY, float minZ, float maxZ)
    {
        (m_MinX, m_MaxX) = (minX, maxX);
        (m_MinY, m_MaxY) = (minY, maxY);
        (m_MinZ, m_MaxZ) = (minZ, maxZ);
    }

    public void DeepCopyFromSource(ZVMMinMaxVec3 source) =>
        SetMinMax(source.m_MinX, source.m_MaxX, source.m_MinY, source.m_MaxY, source.m_MinZ, source.m_MaxZ);

    /// <summary>
    /// The axes are drawn one by one, so three calls pick a point in a box, not on its diagonal.
    /// </summary>
    public float GetRandomX() => MinMaxReader.Pick(m_MinX, m_MaxX);

    public float GetRandomY() => MinMaxReader.Pick(m_MinY, m_MaxY);

    public float GetRandomZ() => MinMaxReader.Pick(m_MinZ, m_MaxZ);

    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    // Only the first inverted pair is reported and mended.
    bool Load(ZVMLua lua, LuaKey key)
    {
        if (lua.OpenTable(key))
        {
            // {{-1, 1}, 0, 2} gives x from -1 to 1, y fixed at 0 and z at 2. A missing entry
            // narrows its axis to the minimum it had.
            MinMaxReader.ReadPair(lua, 1, ref m_MinX, ref m_MaxX);
            MinMaxReader.ReadPair(lua, 2, ref m_MinY, ref m_MaxY);
            MinMaxReader.ReadPair(lua, 3, ref m_MinZ, ref m_MaxZ);
            lua.CloseTable();
        }

        // Runs even when no table was opened, so false speaks of the bounds and not of a missing
        // key.
        return MinMaxReader.CheckAxis(ref m_MinX, ref m_MaxX, key, "X")
            && MinMaxReader.CheckAxis(ref m_MinY, ref m_MaxY, key, "Y")
            && MinMaxReader.CheckAxis(ref m_MinZ, ref m_MaxZ, key, "Z");
    }
}
