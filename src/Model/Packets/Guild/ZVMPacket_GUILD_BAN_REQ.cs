namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BAN_REQ)]
public sealed partial class ZVMPacket_GUILD_BAN_REQ : ISerializable
{
    public long guildUid;
    public long targetUserUid;

    /// <summary>Place of the reason in the list, from 1.</summary>
    public int banReason;
}
