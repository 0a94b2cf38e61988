/*
 * Claims the open mission rewards of one unit id at once.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_MISSION_REWARD_ALL_REQ)]
public sealed partial class ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ : ISerializable
{
    public int unitId;
}
