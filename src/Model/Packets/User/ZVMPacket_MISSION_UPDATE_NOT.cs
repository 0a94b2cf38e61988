/*
 * Sends updated missions without a request, in a set that has no order.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_UPDATE_NOT)]
public sealed partial class ZVMPacket_MISSION_UPDATE_NOT : ISerializable
{
    public HashSet<ZVMMissionData> missionDataList = [];
}
