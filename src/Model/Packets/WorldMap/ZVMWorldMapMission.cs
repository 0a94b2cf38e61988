namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapMission : ISerializable
{
    public int currentMissionID;
    public long completeTime;
    public DateTime startDate;
    public List<int> stMissionIDList = [];
}
