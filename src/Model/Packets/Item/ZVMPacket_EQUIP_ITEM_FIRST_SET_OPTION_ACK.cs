/*
 * Answers the request for an item's first set option with the option it got.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_ACK)]
public sealed partial class ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long equipUID;
    public int setOptionId;
}
