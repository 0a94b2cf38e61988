namespace Veltrane.Model;

/// <summary>Less damage from the covered sides.</summary>
[TableRecord]
public sealed partial class ZVMEventDefence : ZVMWindowEvent
{
    public bool m_bDefenceFront = true;
    public bool m_bDefenceBack = true;
    public float m_fDamageReduceRate;

    /// <summary>Share by which each skill level above the first raises the rate.</summary>
    public float m_fDamageReducePerSkillLevel;
}
