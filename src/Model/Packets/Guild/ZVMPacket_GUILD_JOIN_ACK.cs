/*
 * Answers a join request; privateGuildData is non-null by default, so needApproval must be read to
 * know membership.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_JOIN_ACK)]
public sealed partial class ZVMPacket_GUILD_JOIN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;

    /// <summary>The guild still has to accept.</summary>
    public bool needApproval;

    public long guildUid;
    public PrivateGuildData privateGuildData = new();
}
