/*
 * Announces a nickname without being a reply, so it has no error code.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_UPDATE_NICKNAME_NOT)]
public sealed partial class ZVMPacket_UPDATE_NICKNAME_NOT : ISerializable
{
    public string? nickname;
}
