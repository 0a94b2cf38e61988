/*
 * Levels up one operator with the listed materials, so the level reached is not sent.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_LEVELUP_REQ)]
public sealed partial class ZVMPacket_OPERATOR_LEVELUP_REQ : ISerializable
{
    public long targetUnitUid;
    public List<MiscItemData> materials = [];
}
