/*
 * Looks up company buffs by id and works out when one would end if it started at the given time.
 */
namespace Veltrane.Model;

public static class ZVMCompanyBuffManager
{
    public static ZVMCompanyBuffTemplet? GetCompanyBuffTemplet(int companyBuffId) => ZVMCompanyBuffTemplet.Find(companyBuffId);

    /// <summary>The smallest date for an unknown buff.</summary>
    public static DateTime GetExpireTime(int companyBuffId, DateTime current) =>
        GetCompanyBuffTemplet(companyBuffId)?.GetExpireDate(current) ?? DateTime.MinValue;
}
