/*
 * Claims the invite reward, identified by its required number of successful invites.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ)]
public sealed partial class ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ : ISerializable
{
    public int inviteSuccessRequireCnt;
}
