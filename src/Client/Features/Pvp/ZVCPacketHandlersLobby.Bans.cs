namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_PVP_BAN_LIST_UPDATED_NOT sPacket)
    {
        if (UserData is null)
        {
            return;
        }

        ZVCBanManager.UpdatePVPBanData(sPacket.pvpBanResult);
        if (
            ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY
            && ZVCUIDeckViewer.OpenedInstance is { } squads
            && ZVCUIDeckViewer.IsPVPSyncMode(squads.GetDeckViewerMode())
        )
        {
            ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY);
            Prompts.Report("SI_TOAST_PVP_BANLIST_RENEWED");
        }

        if (
            ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY
            && (ZVCPopupGauntletBanList.IsInstanceOpen || ZVCPopupGauntletBanListV2.IsInstanceOpen)
        )
        {
            ZVCPopupGauntletBanList.OpenedInstance?.OnChangedBanList();
            ZVCPopupGauntletBanListV2.OpenedInstance?.OnChangedBanList();
            Prompts.Report("SI_TOAST_PVP_BANLIST_RENEWED");
        }
    }
}
