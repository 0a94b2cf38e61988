/*
 * Asks to buy welfare points, buyCount giving how many purchases.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BUY_WELFARE_POINT_REQ)]
public sealed partial class ZVMPacket_GUILD_BUY_WELFARE_POINT_REQ : ISerializable
{
    public long guildUid;
    public int buyCount;
}
