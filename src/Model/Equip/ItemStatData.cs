namespace Veltrane.Model;

/// <summary>The main stat of a piece of equipment.</summary>
public struct ItemStatData
{
    /// <summary>At enchant level 0.</summary>
    public float m_fBaseValue;

    /// <summary>Added for each enchant level.</summary>
    public float m_fLevelUpValue;
}
