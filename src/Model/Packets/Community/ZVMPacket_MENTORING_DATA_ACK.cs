/*
 * Returns the user's mentor and graduation flag; mentorData starts as an empty object, not null.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_DATA_ACK)]
public sealed partial class ZVMPacket_MENTORING_DATA_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public FriendListData mentorData = new();
    public bool isGraduated;
}
