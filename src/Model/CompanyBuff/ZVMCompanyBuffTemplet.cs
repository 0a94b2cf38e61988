namespace Veltrane.Model;

public sealed partial class ZVMCompanyBuffTemplet : IZVMTemplet
{
    public int m_CompanyBuffID;

    public string m_CompanyBuffTitle = "";

    /// <summary>Minutes.</summary>
    public int m_CompanyBuffTime;

    public List<ZVMCompanyBuffInfo> m_CompanyBuffInfoList = [];

    public int Key => m_CompanyBuffID;

    public static ZVMCompanyBuffTemplet? Find(int key) => ZVMTempletContainer<ZVMCompanyBuffTemplet>.Find(key);

    public DateTime GetExpireDate(DateTime utc) => utc.AddMinutes(m_CompanyBuffTime);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
