/*
 * Withdraws a tag vote, identified by unit id and tag type together.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ)]
public sealed partial class ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ : ISerializable
{
    public int unitID;
    public short tagType;
}
