/*
 * Returns matched mentees, each with state and mission count, with an error code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_MATCH_LIST_ACK)]
public sealed partial class ZVMPacket_MENTORING_MATCH_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<MenteeInfo> matchList = [];
}
