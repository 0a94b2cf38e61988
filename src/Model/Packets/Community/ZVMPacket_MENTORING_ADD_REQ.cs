/*
 * Asks to add a user by uid under the given mentoring identity.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_ADD_REQ)]
public sealed partial class ZVMPacket_MENTORING_ADD_REQ : ISerializable
{
    public MentoringIdentity identity;
    public long userUid;
}
