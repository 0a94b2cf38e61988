/*
 * Answers an extra ticket purchase; currentTicketBuyCount is a running count, and the cost may be
 * null.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_TICKET_BUY_ACK)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_TICKET_BUY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int currentTicketBuyCount;
    public ZVMItemMiscData? costItemData;
}
