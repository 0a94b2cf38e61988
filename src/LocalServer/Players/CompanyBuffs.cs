namespace Veltrane.LocalServer;

/// <summary>Which of the player's company buffs are still in force.</summary>
sealed class CompanyBuffs : Feature
{
    public CompanyBuffs(GameServer server)
        : base(server) => Change<ZVMPacket_REFRESH_COMPANY_BUFF_REQ>(Refresh);

    /// <summary>The record keeps those that have run out until the client asks.</summary>
    public static List<ZVMCompanyBuffData> InForce(ZVMUserData user) =>
        user.m_companyBuffDataList.FindAll(static buff => buff.ExpireDate >= ServiceTime.UtcNow);

    static ZVMPacket_REFRESH_COMPANY_BUFF_ACK Refresh(Player player, ZVMPacket_REFRESH_COMPANY_BUFF_REQ request)
    {
        player.User.m_companyBuffDataList = InForce(player.User);
        return new() { companyBuffDataList = player.User.m_companyBuffDataList };
    }
}
