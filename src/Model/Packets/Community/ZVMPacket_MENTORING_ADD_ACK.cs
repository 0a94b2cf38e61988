/*
 * Answers a mentoring add with the added user's data and the identity the request named.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_ADD_ACK)]
public sealed partial class ZVMPacket_MENTORING_ADD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public MentoringIdentity identity;
    public FriendListData mentoringData = new();
}
