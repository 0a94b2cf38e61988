/*
 * Accepts or refuses joinUserUid's request to join, depending on isAllow.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_ACCEPT_JOIN_REQ)]
public sealed partial class ZVMPacket_GUILD_ACCEPT_JOIN_REQ : ISerializable
{
    public long guildUid;
    public long joinUserUid;
    public bool isAllow;
}
