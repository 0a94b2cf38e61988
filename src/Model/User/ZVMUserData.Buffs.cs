/*
 * Finds company buffs by id or by group, which comes from the GuildWelfareTemplet naming the buff.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    public bool HasBuff(int buffId) => m_companyBuffDataList.Exists(buff => buff.Id == buffId);

    public bool HasBuffGroup(int groupId) => FindBuffOfGroup(groupId) is not null;

    /// <summary>UTC; the zero date without such a buff.</summary>
    public DateTime GetBuffExpireTimeByGroupId(int buffGroupId) => FindBuffOfGroup(buffGroupId)?.ExpireDate ?? default;

    /// <summary>
    /// A buff without a templet matches no group. Of several in one group, the first in the list
    /// counts.
    /// </summary>
    ZVMCompanyBuffData? FindBuffOfGroup(int groupId) =>
        m_companyBuffDataList.Find(buff =>
            ZVMTempletContainer<GuildWelfareTemplet>.Find(welfare => welfare.CompanyBuffID == buff.Id)?.CompanyBuffGroupID == groupId
        );
}
