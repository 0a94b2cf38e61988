/*
 * Returns the date of the next reset ticket charge, which is DateTime.MinValue until set.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_ACK)]
public sealed partial class ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public DateTime nextResetTicketChargeDate;
}
