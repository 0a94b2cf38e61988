namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    // TODO(ZVC_SCEN_GAUNTLET_LOBBY): an open PvP deck or ban list is shown anew, with the toast SI_TOAST_PVP_BANLIST_RENEWED
    public static void OnRecv(ZVMPacket_PVP_BAN_LIST_UPDATED_NOT sPacket) => ZVCBanManager.UpdatePVPBanData(sPacket.pvpBanResult);
}
