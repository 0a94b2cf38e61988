namespace ClientPacket.Service;

/// <summary>Moves the player to another game server.</summary>
[PacketId(ClientPacketId.kZVMPacket_RECONNECT_SERVER_INFO_NOT)]
public sealed partial class ZVMPacket_RECONNECT_SERVER_INFO_NOT : ISerializable
{
    public string? serverIp;
    public int port;
    public string? accessToken;
}
