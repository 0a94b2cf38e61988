/*
 * Asks for a first set option; the option itself is not chosen here.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ)]
public sealed partial class ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ : ISerializable
{
    public long equipUID;
}
