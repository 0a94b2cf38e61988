/*
 * Lists the unit mission steps whose rewards can now be claimed.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_MISSION_UPDATED_NOT)]
public sealed partial class ZVMPacket_UNIT_MISSION_UPDATED_NOT : ISerializable
{
    public List<ZVMUnitMissionData> rewardEnableMissions = [];
}
