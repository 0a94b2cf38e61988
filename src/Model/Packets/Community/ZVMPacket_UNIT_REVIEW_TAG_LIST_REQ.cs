/*
 * Asks for the review tags of the unit with this id.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_TAG_LIST_REQ)]
public sealed partial class ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ : ISerializable
{
    public int unitID;
}
