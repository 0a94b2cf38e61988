namespace Veltrane.Client;

// What the scene keeps while the map is not there.
public sealed partial class ZVCWarfareGame
{
    /// <summary>The map as it was before a battle: a container that the battle has won is picked up before the player's eyes.</summary>
    public sealed record DataBeforeBattle(int PrevContainerCount, List<WarfareTileData> PrevTiles);

    /// <summary>A placement that can be repeated. Lent squads are no part of it.</summary>
    /// <param name="FlagShipDeckIndex">The number of its normal deck.</param>
    public sealed record RetryData(string WarfareStrID, List<RetryData.UnitData> UnitList, int FlagShipDeckIndex)
    {
        public sealed record UnitData(int DeckIndex, int TileIndex);
    }
}
