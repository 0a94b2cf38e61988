/*
 * Sends a tab's random missions after a refresh that no packet here requests.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_RANDOM_MISSION_REFRESH_NOT)]
public sealed partial class ZVMPacket_RANDOM_MISSION_REFRESH_NOT : ISerializable
{
    public int tabId;
    public List<ZVMMissionData> missionDataList = [];
}
