/*
 * Answers a charge-point refresh with the item, null until set, and a charge time.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK)]
public sealed partial class ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMItemMiscData? itemData;
    public DateTime chrageTime;
}
