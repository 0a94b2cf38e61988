/*
 * Answers a change of the member's own greeting, returning the text to show.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_MEMBER_GREETING_ACK)]
public sealed partial class ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? greeting;
}
