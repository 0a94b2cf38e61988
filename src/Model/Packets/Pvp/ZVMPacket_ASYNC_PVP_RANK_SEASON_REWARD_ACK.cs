/*
 * Answers a season-reward request with the reward and PvP states, each null until it is set.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK)]
public sealed partial class ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public PvpState? pvpState;
    public NpcPvpData? npcPvpData;
}
