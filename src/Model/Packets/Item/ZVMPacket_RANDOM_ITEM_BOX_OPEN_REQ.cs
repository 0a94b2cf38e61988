/*
 * Asks to open a number of boxes of one item id at once.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ)]
public sealed partial class ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ : ISerializable
{
    public int itemID;
    public int count;
}
