/*
 * Hands out the reconnect key, the value that ZVMPacket_RECONNECT_REQ carries.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_RECONNECT_KEY_NOT)]
public sealed partial class ZVMPacket_UPDATE_RECONNECT_KEY_NOT : ISerializable
{
    public string? reconnectKey;
}
