namespace Veltrane.Model;

// Shares of the map count from the own end: 0 there, 1 at the enemy's.
public sealed partial class ZVMMapTemplet
{
    /// <summary>Units that pass an end are put back this far inside it.</summary>
    const float Edge = 5;

    float Width => m_fMaxX - m_fMinX;

    public float GetUnitMinX() => m_fMinX + Edge;

    public float GetUnitMaxX() => m_fMaxX - Edge;

    public bool IsValidLand(float x, float z) => x >= m_fMinX && x <= m_fMaxX && z >= m_fMinZ && z <= m_fMaxZ;

    /// <summary>Whether the side may deploy there, if this share of the map is open to it.</summary>
    public bool IsValidLandX(float x, bool bTeamA, float fFactor) =>
        bTeamA ? x >= m_fMinX && x <= GetMapRatePos(fFactor, bTeamA) : x >= GetMapRatePos(fFactor, bTeamA) && x <= m_fMaxX;

    /// <summary>The nearest place at which the side may deploy, at least the offset away from its end.</summary>
    public float GetNearLandX(float x, bool bTeamA, float fFactor, float fMinOffset) =>
        bTeamA
            ? Clamp(x, m_fMinX + fMinOffset, GetMapRatePos(fFactor, bTeamA))
            : Clamp(x, GetMapRatePos(fFactor, bTeamA), m_fMaxX - fMinOffset);

    public float GetNearLandZ(float z) => Clamp(z, m_fMinZ, m_fMaxZ);

    public float GetMapRatePos(float fRate, bool bTeamA) => bTeamA ? m_fMinX + Width * fRate : m_fMaxX - Width * fRate;

    public float GetValidLandX(bool bTeamA, float fFactor) => GetMapRatePos(fFactor, bTeamA);

    /// <summary>The place as the other side sees it.</summary>
    public float ReversePosX(float x) => 2 * (m_fMinX + Width * 0.5f) - x;

    /// <summary>The share of the map at that place; 0 on a map without width.</summary>
    public float GetMapFactor(float x, bool bTeamA) => Width == 0 ? 0 : (bTeamA ? x - m_fMinX : m_fMaxX - x) / Width;

    // Not Math.Clamp, which raises an error where a large offset crosses the bounds.
    static float Clamp(float value, float min, float max) =>
        value < min ? min
        : value > max ? max
        : value;
}
