namespace Veltrane.LocalServer;

/// <summary>Which of the player's company buffs are still in force.</summary>
sealed class CompanyBuffs : Feature
{
    public CompanyBuffs(GameServer server)
        : base(server) => Change<ZVMPacket_REFRESH_COMPANY_BUFF_REQ>(Refresh);

    /// <summary>The record keeps those that have run out until the client asks.</summary>
    public static List<ZVMCompanyBuffData> InForce(ZVMUserData user) =>
        user.m_companyBuffDataList.FindAll(static buff => buff.ExpireDate >= ServiceTime.UtcNow);

    /// <summary>Takes those that have run out from the record, where they would lengthen the next of their kind.</summary>
    public static void DropEnded(Player player)
    {
        var (held, left) = (player.User.m_companyBuffDataList, InForce(player.User));
        player.State<EndedBuffs>().All.AddRange(held.Except(left));
        player.User.m_companyBuffDataList = left;
    }

    /// <summary>What has ended on the last visit is still good if the machine's clock was ahead then.</summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        var (user, ended) = (player.User, player.State<EndedBuffs>());
        user.m_companyBuffDataList.AddRange(ended.All.Where(buff => buff.ExpireDate >= ServiceTime.UtcNow && !user.HasBuff(buff.Id)));
        ended.All = [];
    }

    static ZVMPacket_REFRESH_COMPANY_BUFF_ACK Refresh(Player player, ZVMPacket_REFRESH_COMPANY_BUFF_REQ request)
    {
        DropEnded(player);
        return new() { companyBuffDataList = player.User.m_companyBuffDataList };
    }

    sealed class EndedBuffs
    {
        public List<ZVMCompanyBuffData> All { get; set; } = [];
    }
}
