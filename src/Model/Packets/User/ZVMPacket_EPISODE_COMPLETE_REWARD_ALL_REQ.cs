/*
 * Asks for all completion rewards of one episode, so it names neither difficulty nor reward index.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ)]
public sealed partial class ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ : ISerializable
{
    /// <summary>Stays NEC_OK in a request.</summary>
    public ZVM_ERROR_CODE errorCode;

    public int episodeID;
}
