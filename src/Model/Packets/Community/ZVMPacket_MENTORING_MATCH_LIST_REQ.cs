/*
 * Asks for the mentoring match list; isForce is false by default.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_MATCH_LIST_REQ)]
public sealed partial class ZVMPacket_MENTORING_MATCH_LIST_REQ : ISerializable
{
    public bool isForce;
}
