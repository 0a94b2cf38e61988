/*
 * Fills a whole deck in one request: units as an ordered list, plus one ship and one operator by
 * UID.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_AUTO_SET_REQ)]
public sealed partial class ZVMPacket_DECK_UNIT_AUTO_SET_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public List<long> unitUIDList = [];
    public long shipUID;
    public long operatorUid;
}
