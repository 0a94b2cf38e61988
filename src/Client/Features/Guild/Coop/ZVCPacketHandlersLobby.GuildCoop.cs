namespace Veltrane.Client;

// TODO(ZVC_SCEN_GUILD_COOP): the members, rewards and tickets, and who fights where
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_INFO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildCoopManager.OnRecv(sPacket);
            ZVC_SCEN_GUILD_LOBBY.Current?.SetCoopDataRecved(true);
            ZVC_SCEN_GUILD_COOP.Current?.Refresh();
        }

        // It waits for an answer, and a refusal is one.
        ZVC_SCEN_RAID_READY.Current?.OnRecv(sPacket);
    }
}
