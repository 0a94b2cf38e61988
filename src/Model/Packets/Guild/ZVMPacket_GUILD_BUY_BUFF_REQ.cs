/*
 * Asks to buy the buff welfareId names for the guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BUY_BUFF_REQ)]
public sealed partial class ZVMPacket_GUILD_BUY_BUFF_REQ : ISerializable
{
    public long guildUid;
    public int welfareId;
}
