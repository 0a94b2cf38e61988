namespace Veltrane.Client;

public static class CompanyBuffTexts
{
    extension(ZVMCompanyBuffTemplet buff)
    {
        public string GetBuffName() => ZVCStringTable.GetString(buff.m_CompanyBuffTitle);

        public string GetBuffDescForItemPopup() => ZVCStringTable.GetString(buff.m_CompanyBuffDesc);
    }
}
