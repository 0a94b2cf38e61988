/*
 * Answers an imprint with the equipment's whole data, null until set.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_IMPRINT_ACK)]
public sealed partial class ZVMPacket_EQUIP_IMPRINT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipItemData? equipItemData;
}
