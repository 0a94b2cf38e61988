/*
 * Answers a shadow palace start with the palace now entered, the items spent and the reward
 * multiplier, which starts at 1.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_SHADOW_PALACE_START_ACK)]
public sealed partial class ZVMPacket_SHADOW_PALACE_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int currentPalaceId;
    public List<ZVMItemMiscData> costItemDataList = [];
    public int rewardMultiply = 1;
}
