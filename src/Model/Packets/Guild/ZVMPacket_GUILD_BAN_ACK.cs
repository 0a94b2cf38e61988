/*
 * Answers a ban request, repeating the guild and the banned user.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BAN_ACK)]
public sealed partial class ZVMPacket_GUILD_BAN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public long targetUserUid;
}
