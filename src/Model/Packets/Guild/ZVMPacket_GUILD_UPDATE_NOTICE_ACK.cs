/*
 * Answers a notice edit with both old and new text, so the two can be compared.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_NOTICE_ACK)]
public sealed partial class ZVMPacket_GUILD_UPDATE_NOTICE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public string? noticeBefore;
    public string? notice;
}
