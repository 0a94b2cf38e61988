/*
 * Answers opening a socket with the equipment's whole data, nullable, and the items spent.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_OPEN_SOCKET_ACK)]
public sealed partial class ZVMPacket_EQUIP_OPEN_SOCKET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipItemData? equipItemData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
