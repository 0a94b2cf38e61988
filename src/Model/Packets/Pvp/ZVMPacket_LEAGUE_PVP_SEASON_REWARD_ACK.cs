/*
 * Answers a league season-reward request; reward and PvP state stay null until set.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK)]
public sealed partial class ZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public PvpState? pvpData;
}
