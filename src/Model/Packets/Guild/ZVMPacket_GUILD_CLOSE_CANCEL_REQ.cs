/*
 * Calls off a guild closure that was requested earlier.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CLOSE_CANCEL_REQ)]
public sealed partial class ZVMPacket_GUILD_CLOSE_CANCEL_REQ : ISerializable
{
    public long guildUid;
}
