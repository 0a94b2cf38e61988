namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>How a unit, operator or piece of equipment changed.</summary>
    public enum eChangeNotifyType
    {
        Add,
        Update,
        Remove,
    }

    public delegate void OnUserLevelUpdate(ZVMUserData userData);

    public delegate void OnCompanyBuffUpdate(ZVMUserData userData);

    /// <summary>Also raised where level and experience were set to what they are.</summary>
    public event OnUserLevelUpdate? dOnUserLevelUpdate;

    public event OnCompanyBuffUpdate? dOnCompanyBuffUpdate;

    public int UserLevel
    {
        get => m_UserLevel;
        set
        {
            m_UserLevel = value;
            dOnUserLevelUpdate?.Invoke(this);
        }
    }

    public int UserLevelEXP
    {
        get => m_lUserLevelEXP;
        set
        {
            m_lUserLevelEXP = value;
            dOnUserLevelUpdate?.Invoke(this);
        }
    }

    /// <summary>For whoever changed <see cref="m_companyBuffDataList"/>.</summary>
    public void CompanyBuffUpdated() => dOnCompanyBuffUpdate?.Invoke(this);
}
