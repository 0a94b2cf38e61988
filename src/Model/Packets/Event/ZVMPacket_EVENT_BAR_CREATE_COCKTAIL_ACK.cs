/*
 * Answers a cocktail creation with the items charged, an empty list by default, and a reward that
 * may be null.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BAR_CREATE_COCKTAIL_ACK)]
public sealed partial class ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public List<ZVMItemMiscData> costItems = [];
}
