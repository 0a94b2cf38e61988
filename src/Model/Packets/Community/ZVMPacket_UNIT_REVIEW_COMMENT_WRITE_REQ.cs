/*
 * Submits a review comment for a unit; isRewrite marks replacement of an earlier one.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ)]
public sealed partial class ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ : ISerializable
{
    public int unitID;
    public string? content;
    public bool isRewrite;
}
