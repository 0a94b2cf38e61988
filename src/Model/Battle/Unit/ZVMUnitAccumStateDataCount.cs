namespace Veltrane.Model;

/// <summary>How often a unit has entered some states. Times are seconds.</summary>
public sealed class ZVMUnitAccumStateDataCount
{
    public byte m_StateCount;

    /// <summary>No further entry counts until it has run out.</summary>
    public float m_fCountCoolTimeNow;
    public float m_fCountCoolTimeMax;

    /// <summary>The change does not happen again until it has run out.</summary>
    public float m_fMainCoolTimeNow;
    public float m_fMainCoolTimeMax;
}
