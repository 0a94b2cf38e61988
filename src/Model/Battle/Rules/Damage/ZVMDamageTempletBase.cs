namespace Veltrane.Model;

/// <summary>How much a hit hurts: its factors in the damage formula.</summary>
[TableRecord]
public sealed partial class ZVMDamageTempletBase
{
    public string m_DamageTempletName = "";

    /// <summary>The row's number in its file plus one.</summary>
    [NotRead]
    public int m_DamageTempletIndex;

    public float m_fAtkFactor;
    public float m_fAtkMaxHPRateFactor;
    public float m_fAtkHPRateFactor;
    public float m_fAtkFactorPVP;
    public float m_fAtkMaxHPRateFactorPVP;
    public float m_fAtkHPRateFactorPVP;
}
