namespace Veltrane.Model;

/// <summary>The player's units, ships, operators, trophies and decks. Its rosters are keyed by uid, and no uid stands in two of them.</summary>
public sealed partial class ZVMArmyData : ISerializable
{
    public int m_MaxUnitCount = 200;
    public int m_MaxShipCount = 10;
    public int m_MaxOperatorCount = 10;
    public int m_MaxTrophyCount = 2000;

    /// <summary>By <see cref="ZVM_DECK_TYPE"/>.</summary>
    public ZVMDeckSet[] deckSets = [];

    public Dictionary<long, ZVMUnitData> m_dicMyShip = [];

    /// <summary>Without the trophies.</summary>
    public Dictionary<long, ZVMUnitData> m_dicMyUnit = [];

    public Dictionary<long, ZVMOperator> m_dicMyOperator = [];
    public Dictionary<long, ZVMUnitData> m_dicMyTrophy = [];

    /// <summary>Ids of everything the player ever collected, with the base forms of rearmed units.</summary>
    public HashSet<int> m_illustrateUnit = [];

    public Dictionary<int, ZVMTeamCollectionData> m_dicTeamCollectionData = [];
}
