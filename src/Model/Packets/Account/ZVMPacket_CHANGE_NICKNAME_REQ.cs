/*
 * Asks to change the nickname to the one given here.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_CHANGE_NICKNAME_REQ)]
public sealed partial class ZVMPacket_CHANGE_NICKNAME_REQ : ISerializable
{
    public string? nickname;
}
