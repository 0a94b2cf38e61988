/*
 * Asks for one completion reward, which takes episode, difficulty and reward index together to
 * pick out.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_EPISODE_COMPLETE_REWARD_REQ)]
public sealed partial class ZVMPacket_EPISODE_COMPLETE_REWARD_REQ : ISerializable
{
    /// <summary>Stays NEC_OK in a request.</summary>
    public ZVM_ERROR_CODE errorCode;

    public int episodeID;
    public int episodeDifficulty;
    public sbyte rewardIndex;
}
