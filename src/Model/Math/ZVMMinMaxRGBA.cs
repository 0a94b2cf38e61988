/*
 * Keeps one range for each colour channel, opaque white by default, and draws a random value from
 * each. Loading reads the channels from one Lua table through MinMaxReader and then checks their
 * order. The constructor and SetMinMax store bounds unchecked.
 */
namespace Veltrane.Model;

public sealed class ZVMMinMaxRGBA(
    float minR = 1,
    float maxR = 1,
    float minG = 1,
    float maxG = 1,
    float minB = 1,
    float maxB = 1,
    float minA = 1,
    float maxA = 1
)
{
    public float m_MinR = minR;
    public float m_MaxR = maxR;
    public float m_MinG = minG;
    public float m_MaxG = maxG;
    public float m_MinB = minB;
    public float m_MaxB = maxB;
    public float m_MinA = minA;
    public float m_MaxA = maxA;

    public void SetMinMax(float minR, float maxR, float minG, float maxG, float minB, float maxB, float minA, float maxA)
    {
        (m_MinR, m_MaxR) = (minR, maxR);
        (m_MinG, m_MaxG) = (minG, maxG);
        (m_MinB, m_MaxB) = (minB, maxB);
        (m_MinA, m_MaxA) = (minA, maxA);
    }

    public void DeepCopyFromSource(ZVMMinMaxRGBA source) =>
        SetMinMax(source.m_MinR, source.m_MaxR, source.m_MinG, source.m_MaxG, source.m_MinB, source.m_MaxB, source.m_MinA, source.m_MaxA);

    /// <summary>
    /// Draws anew on each call and apart from the other channels, so a range in all three colours
    /// varies the hue, not just the brightness. Nearly equal bounds give the maximum without a
    /// draw.
    /// </summary>
    public float GetRandomR() => MinMaxReader.Pick(m_MinR, m_MaxR);

    public float GetRandomG() => MinMaxReader.Pick(m_MinG, m_MaxG);

    public float GetRandomB() => MinMaxReader.Pick(m_MinB, m_MaxB);

    public float GetRandomA() => MinMaxReader.Pick(m_MinA, m_MaxA);

    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    // Only the first inverted pair is reported and mended.
    bool Load(ZVMLua lua, LuaKey key)
    {
        // Without a table the bounds stay as they are, but are still checked below.
        if (lua.OpenTable(key))
        {
            // Each entry may be a number or a pair: {{0.2, 0.8}, 0.5} sets red to 0.2 to 0.8 and
            // green to 0.5. A missing entry narrows its channel to the minimum it had.
            MinMaxReader.ReadPair(lua, 1, ref m_MinR, ref m_MaxR);
            MinMaxReader.ReadPair(lua, 2, ref m_MinG, ref m_MaxG);
            MinMaxReader.ReadPair(lua, 3, ref m_MinB, ref m_MaxB);
            MinMaxReader.ReadPair(lua, 4, ref m_MinA, ref m_MaxA);
            lua.CloseTable();
        }

        // The && stops at the first failure, so the channels after it are left unchecked.
        return MinMaxReader.CheckAxis(ref m_MinR, ref m_MaxR, key, "R")
            && MinMaxReader.CheckAxis(ref m_MinG, ref m_MaxG, key, "G")
            && MinMaxReader.CheckAxis(ref m_MinB, ref m_MaxB, key, "B")
            && MinMaxReader.CheckAxis(ref m_MinA, ref m_MaxA, key, "A");
    }
}
