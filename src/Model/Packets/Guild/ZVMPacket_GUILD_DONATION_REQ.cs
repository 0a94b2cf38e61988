/*
 * Asks to make the donation of kind donationId to the guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DONATION_REQ)]
public sealed partial class ZVMPacket_GUILD_DONATION_REQ : ISerializable
{
    public long guildUid;
    public int donationId;
}
