/*
 * Holds a city's current mission with its start and completion times, beside a list of mission
 * IDs.
 */
namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapMission : ISerializable
{
    public int currentMissionID;

    /// <summary>UTC, in ticks.</summary>
    public long completeTime;

    public DateTime startDate;
    public List<int> stMissionIDList = [];
}
