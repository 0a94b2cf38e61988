namespace Veltrane.Model;

/// <summary>One level of an operator.</summary>
public sealed partial class ZVMOperatorExpData
{
    public int m_iLevel;

    /// <summary>From this level to the next.</summary>
    public int m_iExpRequiredOpr;
}
