/*
 * Answers the completion of a city's mission with the cleared mission, the city's level and
 * experience, a mission list, an event group and a reward that may be null.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public int clearedMissionID;
    public int level;
    public int exp;
    public List<int> stMissionIDList = [];
    public ZVMRewardData? rewardData;
    public bool isSuccess;
    public ZVMWorldMapEventGroup worldMapEventGroup = new();
}
