/*
 * Tells which units, ships, operators and equipment are already bound to a boss group, and from
 * that whether a deck may start. The source is the object history of the records in
 * m_lstFierceBoss. RecordsWith finds the records that hold a uid, GroupsWith turns them into group
 * ids, and the public checks and boss names build on these two. Nothing is written here, so a
 * binding lasts until the records are replaced or removed.
 */
namespace Veltrane.Client;

// Within a season each unit, ship, operator and piece of equipment serves against one boss group only.
public sealed partial class ZVCFierceBattleSupportDataMgr
{
    /// <summary>
    /// Picks one uid list out of a history, so that one search serves units, operators and
    /// equipment. A null list counts as holding nothing.
    /// </summary>
    delegate ICollection<long>? Kind(ZVMFierceObjectHistory history);

    /// <summary>Also for ships.</summary>
    public bool IsAlreadyUsedUnit(long unitUID, int bossGroupID = 0) => IsUsedElsewhere(Units, unitUID, bossGroupID);

    public bool IsAlreadyUsedOperator(long unitUID, int bossGroupID = 0) => IsUsedElsewhere(Operators, unitUID, bossGroupID);

    public bool IsAlreadyUsedEquip(long itemUID, int bossGroupID = 0) => IsUsedElsewhere(Equipment, itemUID, bossGroupID);

    /// <summary>Of units, ships and operators: also a unit that wears something of another boss's.</summary>
    public bool IsBoundElsewhere(long uid) =>
        IsAlreadyUsedUnit(uid)
        || IsAlreadyUsedOperator(uid)
        || ZVCScenManager
            .CurrentUserData()
            ?.m_ArmyData.GetUnitFromUID(uid)
            ?.EquipItemUids.Any(item => item != 0 && IsAlreadyUsedEquip(item)) == true;

    public string GetBossNameInBattle(long unitUID) => BossNameOf(Units, unitUID);

    public string GetBossNameInBattleForOperator(long operatorUID) => BossNameOf(Operators, operatorUID);

    public string GetBossNameInBattleEquip(long equipID) => BossNameOf(Equipment, equipID);

    /// <summary>
    /// Free means that no record holds it, not even one of the current group; IsAlreadyUsedUnit, in
    /// contrast, lets the group asked about pass.
    /// </summary>
    public bool IsFirstSelectedObject(long objUID, bool bItem = false) => !RecordsWith(bItem ? Equipment : Units, objUID).Any();

    /// <summary>Starting would bind something that is still free. The operator does not count.</summary>
    public bool IsFirstSelectedObject(ZVMEventDeckData deckData) =>
        deckData.m_dicUnit.Values.Prepend(deckData.m_ShipUID).Any(uid => IsFirstSelectedObject(uid))
        || EquipmentOf(deckData).Any(uid => IsFirstSelectedObject(uid, bItem: true));

    /// <summary>Whether the deck may start. If not, tells the player why.</summary>
    public bool IsCanStartDeck(ZVMEventDeckData deckData) =>
        IsAlreadyUsedUnit(deckData.m_ShipUID) ? Refuse("SI_PF_FIERCE_BATTLE_START_REJECT_SHIP")
        : IsAlreadyUsedOperator(deckData.m_OperatorUID) ? Refuse("SI_PF_FIERCE_BATTLE_START_REJECT_OPERATOR")
        : deckData.m_dicUnit.Values.Any(uid => IsAlreadyUsedUnit(uid)) ? Refuse("SI_PF_FIERCE_BATTLE_START_REJECT_UNIT")
        : !EquipmentOf(deckData).Any(uid => IsAlreadyUsedEquip(uid)) || Refuse("SI_PF_FIERCE_BATTLE_START_REJECT_ITEM");

    static ICollection<long>? Units(ZVMFierceObjectHistory history) => history.unitUids;

    static ICollection<long>? Operators(ZVMFierceObjectHistory history) => history.operatorUids;

    static ICollection<long>? Equipment(ZVMFierceObjectHistory history) => history.equipUids;

    /// <summary>
    /// Units that are not found in the army add nothing, and empty equipment slots, held as 0, are
    /// left out. The ship's uid is not looked up.
    /// </summary>
    static IEnumerable<long> EquipmentOf(ZVMEventDeckData deck) =>
        deck
            .m_dicUnit.Values.SelectMany(static uid =>
                ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitFromUID(uid)?.EquipItemUids ?? []
            )
            .Where(static uid => uid != 0);

    IEnumerable<ZVMFierceBoss> RecordsWith(Kind kind, long uid) =>
        m_lstFierceBoss.Where(record => record.objectHistory is { } history && kind(history)?.Contains(uid) == true);

    /// <summary>
    /// Find may give no templet, which makes the id null; OfType then drops it.
    /// </summary>
    IEnumerable<int> GroupsWith(Kind kind, long uid) =>
        RecordsWith(kind, uid).Select(static record => ZVMFierceBossGroupTemplet.Find(record.bossId)?.FierceBossGroupID).OfType<int>();

    /// <summary>
    /// Only the first group found is compared. With a uid recorded in group 3 while group 5 is
    /// current, groupID 0 gives true and groupID 3 gives false. An unrecorded uid gives false.
    /// </summary>
    bool IsUsedElsewhere(Kind kind, long uid, int groupID) => GroupsWith(kind, uid).Take(1).Any(group => group != OrCurrent(groupID));

    /// <summary>
    /// Should several records hold the uid, the last one names the boss; with none the name is
    /// empty.
    /// </summary>
    string BossNameOf(Kind kind, long uid) =>
        GroupsWith(kind, uid).Select(group => GetTargetBossName(group, GetPlayableLevel(group))).LastOrDefault("");
}
