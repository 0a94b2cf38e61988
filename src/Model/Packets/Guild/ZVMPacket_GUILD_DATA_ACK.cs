/*
 * Answers with a guild's full data; guildData is non-null even on an error.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DATA_ACK)]
public sealed partial class ZVMPacket_GUILD_DATA_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public ZVMGuildData guildData = new();
}
