/*
 * Answers a mission refresh with the city's list of mission IDs and a cost that may be null.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_MISSION_REFRESH_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_MISSION_REFRESH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public List<int> stMissionIDList = [];
    public ZVMItemMiscData? costItemData;
}
