namespace Veltrane.LocalServer;

/// <summary>Which of the player's company buffs are still in force.</summary>
sealed class CompanyBuffs : Feature
{
    public CompanyBuffs(GameServer server)
        : base(server) => Change<ZVMPacket_REFRESH_COMPANY_BUFF_REQ>(Refresh);

    static ZVMPacket_REFRESH_COMPANY_BUFF_ACK Refresh(Player player, ZVMPacket_REFRESH_COMPANY_BUFF_REQ request)
    {
        player.User.m_companyBuffDataList.RemoveAll(static buff => buff.ExpireDate < ServiceTime.UtcNow);
        return new() { companyBuffDataList = player.User.m_companyBuffDataList };
    }
}
