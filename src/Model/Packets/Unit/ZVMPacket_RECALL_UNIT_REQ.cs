/*
 * Recalls an owned unit by its UID, and names the unit wanted instead by id, not UID.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_RECALL_UNIT_REQ)]
public sealed partial class ZVMPacket_RECALL_UNIT_REQ : ISerializable
{
    public long recallUnitUid;
    public int exchangeUnitId;
}
