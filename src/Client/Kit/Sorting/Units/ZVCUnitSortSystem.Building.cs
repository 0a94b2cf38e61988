/*
 * Notes for each unit and ship which decks it is in, and prepares the other values that sorting
 * reads. One method takes the decks from the army, the other from the local deck data; both finish
 * in CacheArmy. Loyalty is stored at once, while stats and limit breaks are only marked as due and
 * are worked out at the first read.
 */
namespace Veltrane.Client;

// Fills the caches, once, before the full list is made from them.
public abstract partial class ZVCUnitSortSystem
{
    /// <summary>From the player's army and the server's decks, of every type.</summary>
    protected virtual void BuildUnitStateCache(ZVMUserData? userData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        if (userData is null)
        {
            return;
        }

        var army = userData.m_ArmyData;
        foreach (var (index, deck) in army.GetAllDecks())
        {
            if (army.IsHaveShipFromUID(deck.m_ShipUID))
            {
                SetDeckIndexCache(deck.m_ShipUID, index);
            }

            // A deck can name units that the army does not hold; these get no entry.
            foreach (var uid in deck.m_listDeckUnitUID.Where(army.IsHaveUnitFromUID))
            {
                SetDeckIndexCache(uid, index);
            }
        }

        CacheArmy(userData, eZVM_DECK_TYPE);
    }

    void BuildLocalUnitStateCache(ZVMUserData? userData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        if (userData is null)
        {
            return;
        }

        foreach (var (number, deck) in ZVCLocalDeckDataManager.GetAllLocalDeckData())
        {
            // OfType also drops the null entries of empty slots.
            foreach (var unit in deck.GetUnits(userData.m_ArmyData).OfType<ZVMUnitData>())
            {
                SetDeckIndexCache(unit.m_UnitUID, new(eZVM_DECK_TYPE, number));
                // Local decks are noted by the kind of unit as well as by the single unit, with
                // separate caches for units and ships.
                NoteDecked(unit.m_UnitID, number, SetDeckedUnitIdCache);
            }

            if (userData.m_ArmyData.GetShipFromUID(deck.m_ShipUID) is { } ship)
            {
                SetDeckIndexCache(ship.m_UnitUID, new(eZVM_DECK_TYPE, number));
                NoteDecked(ship.m_UnitID, number, SetDeckedShipIdCache);
            }
        }

        CacheArmy(userData, eZVM_DECK_TYPE);
    }

    void CacheArmy(ZVMUserData user, ZVM_DECK_TYPE deckType)
    {
        // City leaders matter only for NDT_NORMAL; a leader UID of 0 means that the city has none.
        if (deckType == ZVM_DECK_TYPE.NDT_NORMAL)
        {
            foreach (var city in user.m_WorldmapData.worldMapCityDataMap.Values.Where(static city => city.leaderUnitUID != 0))
            {
                SetCityInfoCache(city.leaderUnitUID, ZVMWorldMapManager.WorldMapLeaderState.CityLeader);
            }
        }

        foreach (var unit in user.m_ArmyData.m_dicMyUnit.Values)
        {
            Entry(unit.m_UnitUID).LimitBreakDueFor = unit;
            SetLoyaltyCache(unit.m_UnitUID, unit.loyalty);
        }

        // Ships get stats only, without loyalty or limit break values.
        CacheStats(user, user.m_ArmyData.m_dicMyUnit.Values.Concat(user.m_ArmyData.m_dicMyShip.Values));
    }

    void CacheStats(ZVMUserData? user, IEnumerable<ZVMUnitData> units)
    {
        // Has to be set before any stats are read, since Measure takes it for the power of units
        // that are marked here.
        inventoryForPower = user?.m_InventoryData;
        foreach (var unit in units)
        {
            Entry(unit.m_UnitUID).StatsDueFor = unit;
        }
    }
}
