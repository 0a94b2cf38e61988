/*
 * Asks to resume a connection by handing over a reconnect key.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_RECONNECT_REQ)]
public sealed partial class ZVMPacket_RECONNECT_REQ : ISerializable
{
    public string? reconnectKey;
}
