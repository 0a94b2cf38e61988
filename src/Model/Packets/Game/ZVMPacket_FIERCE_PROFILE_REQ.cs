/*
 * Asks for a user's fierce profile by uid; isForce is false unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_PROFILE_REQ)]
public sealed partial class ZVMPacket_FIERCE_PROFILE_REQ : ISerializable
{
    public long userUid;
    public bool isForce;
}
