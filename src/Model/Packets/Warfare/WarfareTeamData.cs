namespace ClientPacket.Warfare;

public sealed partial class WarfareTeamData : ISerializable
{
    public int flagShipWarfareUnitUID;
    public Dictionary<int, WarfareUnitData> warfareUnitDataByUIDMap = [];
}
