/*
 * Notifies of a reset ticket charge with its nullable reward and the date of the next one.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT)]
public sealed partial class ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT : ISerializable
{
    public ZVMRewardData? rewardData;
    public DateTime nextResetTicketChargeDate;
}
