namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_DATA_UPDATED_NOT sPacket) => ZVCGuildManager.SetMyGuildData(sPacket.guildData);
}
