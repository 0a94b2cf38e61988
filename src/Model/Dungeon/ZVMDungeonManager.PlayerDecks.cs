namespace Veltrane.Model;

// Copies of a player's deck for a match, which changes them.
public static partial class ZVMDungeonManager
{
    public static ZVMUnitData? MakeDeckShipData(ZVMArmyData armyData, ZVMDeckData deckData, ZVMGameData? gameData) =>
        armyData.GetShipFromUID(deckData.m_ShipUID)?.DeepCopy();

    public static ZVMOperator? MakeDeckOperatorData(ZVMArmyData armyData, ZVMDeckData deckData, ZVMGameData? gameData) =>
        armyData.GetOperatorFromUId(deckData.m_OperatorUID)?.DeepCopy();

    /// <summary>A slot whose unit the player no longer has counts as empty.</summary>
    public static List<GameUnitData> MakeDeckUnitDataList(ZVMArmyData armyData, ZVMDeckData deckData, ZVMInventoryData inventoryData) =>
        [.. deckData.GetUnits(armyData).OfType<ZVMUnitData>().Select(unit => new GameUnitData(unit, inventoryData))];
}
