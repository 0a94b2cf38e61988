namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CANCEL_REQUEST_NOT)]
public sealed partial class ZVMPacket_GUILD_CANCEL_REQUEST_NOT : ISerializable
{
    public long guildUid;

    /// <summary>The player's request has ended; otherwise the guild's invitation.</summary>
    public bool isRequest;
}
