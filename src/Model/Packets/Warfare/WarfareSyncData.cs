namespace ClientPacket.Warfare;

public sealed partial class WarfareSyncData : ISerializable
{
    public List<WarfareUnitSyncData> updatedUnits = [];
    public List<MovedUnit> movedUnits = [];
    public List<WarfareUnitData> newUnits = [];
    public List<int> retreaters = [];
    public List<WarfareTileData> tiles = [];
    public WarfareGameSyncData gameState = new();

    public sealed partial class MovedUnit : ISerializable
    {
        public int unitUID;
        public short tileIndex;
    }
}
