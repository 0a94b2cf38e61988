namespace Veltrane.Model;

/// <summary>A state that a unit may choose, and when. Among several, the weights decide.</summary>
public abstract class ZVMStateChoice : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();
    public string m_StateName = "";

    /// <summary>Shares of HP, both included; 0: any.</summary>
    public float m_fUseHPRateOver;
    public float m_fUseHPRateUnder;

    /// <summary>From the one phase on to before the other; below 0: any.</summary>
    public int m_PhaseOver = -1;
    public int m_PhaseLess = -1;

    public int m_Ratio = 1;

    public sealed override ZVMEventCondition Condition => m_Condition;

    /// <summary>Checks the share of HP and the phase. The condition is tested by the unit.</summary>
    public bool CanUseState(float fHPRate, int phaseNow) =>
        m_StateName.Length > 1
        && (m_fUseHPRateOver <= 0 || fHPRate >= m_fUseHPRateOver)
        && (m_fUseHPRateUnder <= 0 || fHPRate <= m_fUseHPRateUnder)
        && (m_PhaseOver < 0 || phaseNow >= m_PhaseOver)
        && (m_PhaseLess < 0 || phaseNow < m_PhaseLess);
}
