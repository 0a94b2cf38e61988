/*
 * Answers a weekly-reward request with the reward, the PvP state and a flag telling whether the
 * score changed.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_RANK_WEEK_REWARD_ACK)]
public sealed partial class ZVMPacket_PVP_RANK_WEEK_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public PvpState? pvpData;
    public bool isScoreChanged;
}
