/*
 * Answers a skill upgrade with the unit, the skill and its level, which the request does not
 * carry, plus the cost.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_SKILL_UPGRADE_ACK)]
public sealed partial class ZVMPacket_UNIT_SKILL_UPGRADE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public int skillID;
    public int skillLevel;
    public List<ZVMItemMiscData> costItemDataList = [];
}
