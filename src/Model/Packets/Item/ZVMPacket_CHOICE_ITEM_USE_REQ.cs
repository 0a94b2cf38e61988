/*
 * Uses count of a choice item, taking rewardId and a set option.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CHOICE_ITEM_USE_REQ)]
public sealed partial class ZVMPacket_CHOICE_ITEM_USE_REQ : ISerializable
{
    public int itemId;
    public int rewardId;
    public int count;
    public int setOptionId;
}
