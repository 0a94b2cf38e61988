/*
 * Announces ad rewards: limits and times for each item, but only the types for inventory
 * expansion.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_AD_INFO_NOT)]
public sealed partial class ZVMPacket_AD_INFO_NOT : ISerializable
{
    public List<ZVMADItemRewardInfo> itemRewardInfos = [];
    public List<ZVM_INVENTORY_EXPAND_TYPE> inventoryExpandRewardInfos = [];
}
