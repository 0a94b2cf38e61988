/*
 * Answers a unit extraction with the extracted units' ids, keeping ordinary and synergy rewards in
 * separate fields, both null until set.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_EXTRACT_UNIT_ACK)]
public sealed partial class ZVMPacket_EXTRACT_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<long> extractUnitUidList = [];
    public ZVMRewardData? rewardItems;
    public ZVMRewardData? synergyItems;
}
