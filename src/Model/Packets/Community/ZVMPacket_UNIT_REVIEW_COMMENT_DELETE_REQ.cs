/*
 * Deletes a review comment by unit id; no comment uid is sent.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ)]
public sealed partial class ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ : ISerializable
{
    public int unitID;
}
