/*
 * Holds one side of a warfare game: its units and its flagship's UID.
 */
namespace ClientPacket.Warfare;

public sealed partial class WarfareTeamData : ISerializable
{
    public int flagShipWarfareUnitUID;

    /// <summary>By warfareGameUnitUID.</summary>
    public Dictionary<int, WarfareUnitData> warfareUnitDataByUIDMap = [];
}
