/*
 * Notifies of a recharged item and the date of that update.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CHARGE_ITEM_NOT)]
public sealed partial class ZVMPacket_CHARGE_ITEM_NOT : ISerializable
{
    public DateTime lastUpdateDate;
    public ZVMItemMiscData? itemData;
}
