/*
 * Asks for received invitations and recommendations for the given mentoring identity.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_RECEIVE_LIST_REQ)]
public sealed partial class ZVMPacket_MENTORING_RECEIVE_LIST_REQ : ISerializable
{
    public MentoringIdentity identity;
    public bool isForce;
}
