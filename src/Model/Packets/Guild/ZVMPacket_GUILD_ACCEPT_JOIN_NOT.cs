/*
 * Notifies of the guild's decision on a join request; check isAllow before using privateGuildData,
 * which is non-null by default.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_ACCEPT_JOIN_NOT)]
public sealed partial class ZVMPacket_GUILD_ACCEPT_JOIN_NOT : ISerializable
{
    public bool isAllow;
    public long guildUid;
    public string? guildName;
    public PrivateGuildData privateGuildData = new();
}
