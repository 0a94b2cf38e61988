namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_REFRESH_COMPANY_BUFF_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } userData)
        {
            return;
        }

        userData.m_companyBuffDataList = sPacket.companyBuffDataList;
        userData.CompanyBuffUpdated();
    }

    public static void OnRecv(ZVMPacket_COMPANY_BUFF_ADD_NOT sPacket)
    {
        if (sPacket.companyBuffData is { } buff && UserData is { } userData)
        {
            ZVCCompanyBuff.UpsertCompanyBuffData(userData, buff);
            ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
        }
    }
}
