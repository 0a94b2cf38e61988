namespace Veltrane.Client;

// TODO(ZVC_SCEN_GUILD_COOP): the members, rewards and tickets, and who fights where
public static partial class ZVCPacketHandlersLobby
{
    // TODO(ZVC_SCEN_RAID_READY): it waits for this, too
    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_INFO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildCoopManager.OnRecv(sPacket);
            ZVC_SCEN_GUILD_LOBBY.Current?.SetCoopDataRecved(true);
            ZVC_SCEN_GUILD_COOP.Current?.Refresh();
        }
    }
}
