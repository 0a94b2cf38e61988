/*
 * Asks for one page of a unit's reviews, ordered by votes when the flag is true.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ)]
public sealed partial class ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ : ISerializable
{
    public int unitID;
    public bool isOrderByVotedCount;
    public int pageNumber;
}
