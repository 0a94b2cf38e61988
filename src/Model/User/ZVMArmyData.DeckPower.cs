/*
 * Rates decks by operation power, summon cost and worn equipment. The power overloads collect the
 * ship, units, leader and operator power from the army and the inventory from its owner, and leave
 * the arithmetic to ZVMOperationPower.Calculate. The sorted list of decks builds on them, keeping
 * only decks that pass IsValidDeck. The ban and upgrade tables are optional and are handed on as
 * they come.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    public int GetArmyAvarageOperationPower(
        ZVMDeckIndex index,
        bool bPVP = false,
        Dictionary<int, ZVMBanData>? dicZVMBanData = null,
        Dictionary<int, ZVMUnitUpData>? dicZVMUpData = null
    ) => GetArmyAvarageOperationPower(GetDeckData(index), bPVP, dicZVMBanData, dicZVMUpData);

    /// <summary>
    /// A missing deck is worth 0. An army without an owner is still rated, with a null inventory.
    /// </summary>
    public int GetArmyAvarageOperationPower(
        ZVMDeckData? deckData,
        bool bPVP = false,
        Dictionary<int, ZVMBanData>? dicZVMBanData = null,
        Dictionary<int, ZVMUnitUpData>? dicZVMUpData = null
    ) =>
        deckData is null
            ? 0
            : ZVMOperationPower.Calculate(
                GetShipFromUID(deckData.m_ShipUID),
                deckData.GetUnits(this),
                deckData.GetLeaderUnitUID(),
                owner?.m_InventoryData,
                bPVP,
                dicZVMBanData,
                dicZVMUpData,
                OperatorPower(deckData.m_OperatorUID)
            );

    /// <summary>
    /// The same calculation for an event deck, whose leader uid is looked up from the leader's
    /// slot.
    /// </summary>
    public int GetArmyAvarageOperationPower(
        ZVMEventDeckData? deckData,
        bool bPVP = false,
        Dictionary<int, ZVMBanData>? dicZVMBanData = null,
        Dictionary<int, ZVMUnitUpData>? dicZVMUpData = null
    ) =>
        deckData is null
            ? 0
            : ZVMOperationPower.Calculate(
                GetShipFromUID(deckData.m_ShipUID),
                deckData.GetUnits(this),
                deckData.GetUnitUID(deckData.m_LeaderIndex),
                owner?.m_InventoryData,
                bPVP,
                dicZVMBanData,
                dicZVMUpData,
                OperatorPower(deckData.m_OperatorUID)
            );

    /// <summary>Over the first eight slots; 0 without a unit.</summary>
    public float CalculateDeckAvgSummonCost(
        ZVMDeckIndex deckIndex,
        Dictionary<int, ZVMBanData>? dicZVMBanData = null,
        Dictionary<int, ZVMUnitUpData>? dicZVMUpData = null
    )
    {
        if (GetDeckData(deckIndex) is not { } deck)
        {
            return 0;
        }

        var cost = 0;
        var count = 0;
        for (var slot = 0; slot < ZVMMain.DECK_UNIT_COUNT; slot++)
        {
            if (GetUnitData(deck, slot) is not { } unit)
            {
                continue;
            }

            // The unit counts before its stat templet is looked up, so one without a templet
            // enters the average at cost 0: costs of 3 and 5 beside such a unit give 8 / 3, about
            // 2.67.
            count++;
            if (ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is { } stat)
            {
                cost += stat.GetRespawnCost(slot == deck.m_LeaderIndex, dicZVMBanData, dicZVMUpData);
            }
            else
            {
                Log.Error($"Cannot found UnitStatTemplet. UserUid:{owner?.m_UserUID}, UnitId:{unit.m_UnitID}");
            }
        }

        // The cast comes before the division to keep the fraction: a cost of 7 over 2 units gives
        // 3.5, not 3. The test for 0 is needed because 0 / 0 in floating point would give NaN.
        return count == 0 ? 0 : (float)cost / count;
    }

    /// <summary>The decks that may fight, strongest first.</summary>
    public List<byte> GetValidDeckIndexByOperationPowerDecendSort(ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        var decks = new List<DeckIndexWithAvgOperationPower>();
        for (var number = 0; number < GetDeckCount(eZVM_DECK_TYPE); number++)
        {
            var index = new ZVMDeckIndex(eZVM_DECK_TYPE, number);
            if (ZVMMain.IsValidDeck(this, index) == ZVM_ERROR_CODE.NEC_OK)
            {
                // Deck numbers are kept as bytes, which hold values up to 255.
                decks.Add(new((byte)number, GetArmyAvarageOperationPower(index)));
            }
        }

        // Powers of 500, 900 and 700 for decks 0, 1 and 2 come out as 1, 2, 0. List.Sort is not
        // stable, so decks of equal power may come in either order.
        decks.Sort();
        return decks.ConvertAll(deck => deck.m_Index);
    }

    /// <summary>Whether every unit of the deck wears something in each slot that is open to it.</summary>
    public bool IsAllUnitsEquipedAllGears(ZVMDeckIndex _targetDeck)
    {
        if (owner?.m_InventoryData is not { } inventory)
        {
            return false;
        }

        // A slot counts as filled only if the inventory really holds the item, so a uid that leads
        // to no item fails.
        bool Held(long uid) => inventory.GetItemEquip(uid) is not null;

        // Slots without a unit are dropped, and All is true for an empty sequence, so a deck that
        // yields no units passes. The second accessory is asked for only where the unit has
        // unlocked it.
        return Enumerable
            .Range(0, ZVMMain.DECK_UNIT_COUNT)
            .Select(slot => GetDeckUnitByIndex(_targetDeck, slot))
            .OfType<ZVMUnitData>()
            .All(unit =>
                Held(unit.GetEquipItemWeaponUid())
                && Held(unit.GetEquipItemDefenceUid())
                && Held(unit.GetEquipItemAccessoryUid())
                && (!unit.IsUnlockAccessory2() || Held(unit.GetEquipItemAccessory2Uid()))
            );
    }

    /// <summary>
    /// An operator who is not found adds 0, so decks without one can be rated too.
    /// </summary>
    int OperatorPower(long uid) => GetOperatorFromUId(uid)?.CalculateOperatorOperationPower() ?? 0;

    /// <summary>Sorts the strongest deck first.</summary>
    public readonly record struct DeckIndexWithAvgOperationPower(byte m_Index, int m_AvgOperationPower)
        : IComparable<DeckIndexWithAvgOperationPower>
    {
        /// <summary>
        /// The other side is compared with this one, which reverses the usual order: 900 against
        /// 500 gives a negative number and goes first.
        /// </summary>
        public int CompareTo(DeckIndexWithAvgOperationPower other) => other.m_AvgOperationPower.CompareTo(m_AvgOperationPower);
    }
}
