namespace Veltrane.Model;

/// <summary>One effect of a company buff.</summary>
public sealed partial class ZVMCompanyBuffInfo
{
    public ZVMConst.Buff.BuffType m_CompanyBuffType;

    /// <summary>Percent.</summary>
    public int m_CompanyBuffRatio;
}
