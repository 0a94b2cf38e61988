namespace Veltrane.Model;

/// <summary>
/// The player's units, ships, operators, trophies and decks. Its rosters are keyed by uid, and no uid stands in two of them.
/// </summary>
public sealed partial class ZVMArmyData : ISerializable
{
    public int m_MaxUnitCount = 200;
    public int m_MaxShipCount = 10;
    public int m_MaxOperatorCount = 10;
    public int m_MaxTrophyCount = 2000;

    /// <summary>By <see cref="ZVM_DECK_TYPE"/>.</summary>
    public ZVMDeckSet[] deckSets = [.. Enum.GetValues<ZVM_DECK_TYPE>().Select(type => new ZVMDeckSet(type))];

    public Dictionary<long, ZVMUnitData> m_dicMyShip = [];

    /// <summary>Without the trophies.</summary>
    public Dictionary<long, ZVMUnitData> m_dicMyUnit = [];

    public Dictionary<long, ZVMOperator> m_dicMyOperator = [];
    public Dictionary<long, ZVMUnitData> m_dicMyTrophy = [];

    /// <summary>Ids of everything the player ever collected, with the base forms of rearmed units.</summary>
    public HashSet<int> m_illustrateUnit = [];

    public Dictionary<int, ZVMTeamCollectionData> m_dicTeamCollectionData = [];

    [NotWired]
    ZVMUserData? owner;

    public ZVMUserData? Owner => owner;

    public IEnumerable<ZVMDeckSet> DeckSets => deckSets;

    /// <summary>An army read from the wire has no owner until its holder sets one.</summary>
    public void SetOwner(ZVMUserData owner) => this.owner = owner;

    public List<ZVMDeckSet> GetDeckList() => [.. deckSets];

    /// <summary>Finds no trophies: those have look-ups of their own.</summary>
    public ZVMUnitData? GetUnitFromUID(long unitUid) => m_dicMyUnit.GetValueOrDefault(unitUid);

    public ZVMUnitData? GetShipFromUID(long shipUid) => m_dicMyShip.GetValueOrDefault(shipUid);

    public ZVMUnitData? GetTrophyFromUID(long trophy) => m_dicMyTrophy.GetValueOrDefault(trophy);

    public ZVMOperator? GetOperatorFromUId(long operatorUid) => m_dicMyOperator.GetValueOrDefault(operatorUid);

    public ZVMUnitData? GetUnitOrShipFromUID(long UID) => GetUnitOrTrophyFromUID(UID) ?? GetShipFromUID(UID);

    public ZVMUnitData? GetUnitOrTrophyFromUID(long UID) => GetUnitFromUID(UID) ?? GetTrophyFromUID(UID);

    public bool IsHaveUnitFromUID(long unitUID) => m_dicMyUnit.ContainsKey(unitUID);

    public bool IsHaveShipFromUID(long shipUID) => m_dicMyShip.ContainsKey(shipUID);

    public bool IsHaveOperatorFromUID(long operatorUID) => m_dicMyOperator.ContainsKey(operatorUID);
}
