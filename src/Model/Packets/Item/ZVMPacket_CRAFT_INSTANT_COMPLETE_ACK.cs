/*
 * Answers an instant craft completion with the slot, the extra item spent and the created reward,
 * each nullable.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CRAFT_INSTANT_COMPLETE_ACK)]
public sealed partial class ZVMPacket_CRAFT_INSTANT_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMCraftSlotData? craftSlotData;
    public ZVMItemMiscData? extraCostItemData;
    public ZVMRewardData? createdRewardData;
}
