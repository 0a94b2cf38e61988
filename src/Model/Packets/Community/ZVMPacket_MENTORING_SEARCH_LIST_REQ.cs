/*
 * Searches mentoring candidates by identity and a keyword that may be null.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_SEARCH_LIST_REQ)]
public sealed partial class ZVMPacket_MENTORING_SEARCH_LIST_REQ : ISerializable
{
    public MentoringIdentity identity;
    public string? keyword;
}
