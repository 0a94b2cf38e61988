/*
 * Upgrades one skill of a unit; the sender does not state the level.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_SKILL_UPGRADE_REQ)]
public sealed partial class ZVMPacket_UNIT_SKILL_UPGRADE_REQ : ISerializable
{
    public long unitUID;
    public int skillID;
}
