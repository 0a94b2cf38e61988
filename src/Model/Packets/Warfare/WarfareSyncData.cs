namespace ClientPacket.Warfare;

/// <summary>What changed on the map since the last answer.</summary>
public sealed partial class WarfareSyncData : ISerializable
{
    public List<WarfareUnitSyncData> updatedUnits = [];
    public List<MovedUnit> movedUnits = [];
    public List<WarfareUnitData> newUnits = [];

    /// <summary>Units that left the map.</summary>
    public List<int> retreaters = [];

    public List<WarfareTileData> tiles = [];
    public WarfareGameSyncData gameState = new();

    public sealed partial class MovedUnit : ISerializable
    {
        public int unitUID;
        public short tileIndex;
    }
}
