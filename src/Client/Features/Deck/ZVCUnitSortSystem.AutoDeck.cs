using static Veltrane.Model.ZVM_UNIT_ROLE_TYPE;

namespace Veltrane.Client;

// The squad screen's fill button. Nothing is changed here: the caller sends or stores the result.
public abstract partial class ZVCUnitSortSystem
{
    /// <summary>A role gets its turn only among this many of the strongest free units.</summary>
    const int AutoCandidateCount = 4;

    /// <summary>A uid for each slot. Filled slots stay; 0 where nobody is left.</summary>
    public static List<long> MakeAutoCompleteDeck(ZVMUserData? userData, ZVM_DECK_TYPE deckType, ZVMDeckData? deckData) =>
        CompleteDeck(userData, deckType, deckData?.m_listDeckUnitUID, takenElsewhere: [], useLocal: false);

    /// <summary>The same for a local deck: nobody is taken who has a form in any other local deck, or among the given units.</summary>
    public static List<long> MakeLocalAutoCompleteDeck(
        ZVMUserData? userData,
        ZVMDeckIndex deckIndex,
        List<long>? deckUnitList,
        bool prohibitSameUnitId
    )
    {
        var taken = ZVCLocalDeckDataManager
            .GetAllLocalDeckData()
            .Where(deck => prohibitSameUnitId || deck.Key != deckIndex.m_iIndex)
            .SelectMany(static deck => deck.Value.m_dicUnit.Values);
        return CompleteDeck(userData, deckIndex.m_eDeckType, deckUnitList, taken, useLocal: true);
    }

    /// <summary>The deck's own ship, or the strongest of which no local deck has a form, whatever the flag says; or 0.</summary>
    public static long LocalAutoSelectShip(ZVMUserData? userData, ZVMDeckIndex selectedDeckIndex, long deckShip, bool prohibitSameUnitId)
    {
        if (deckShip > 0)
        {
            return deckShip;
        }

        var options = StrongestFirst(selectedDeckIndex.m_eDeckType);
        foreach (var deck in ZVCLocalDeckDataManager.GetAllLocalDeckData().Values)
        {
            MarkTaken(options, userData?.m_ArmyData.GetShipFromUID(deck.m_ShipUID));
        }

        return new ZVCShipSort(userData, options, useLocal: true).AutoSelect(null)?.m_UnitUID ?? 0;
    }

    /// <summary>Siege units and towers have no turn.</summary>
    public static ZVM_UNIT_ROLE_TYPE GetAutoUnitRoleNext(ZVM_UNIT_ROLE_TYPE current) =>
        current switch
        {
            NURT_STRIKER => NURT_DEFENDER,
            NURT_DEFENDER => NURT_RANGER,
            NURT_RANGER => NURT_SNIPER,
            NURT_SNIPER => NURT_SUPPORTER,
            _ => NURT_STRIKER,
        };

    static List<long> CompleteDeck(
        ZVMUserData? user,
        ZVM_DECK_TYPE deckType,
        List<long>? slots,
        IEnumerable<long> takenElsewhere,
        bool useLocal
    )
    {
        if (slots is null)
        {
            Log.Error("deckData is null");
            return [];
        }

        var options = StrongestFirst(deckType) with { bIgnoreCityState = true, bIgnoreWorldMapLeader = true };
        foreach (var uid in slots.Concat(takenElsewhere))
        {
            MarkTaken(options, user?.m_ArmyData.GetUnitFromUID(uid));
        }

        // One list serves all slots: a pick only strikes out its own forms.
        var list = new ZVCUnitSort(user, options, useLocal);
        var role = NURT_STRIKER;
        List<long> filled = [.. slots];
        for (var slot = filled.IndexOf(0); slot >= 0; slot = filled.IndexOf(0))
        {
            var candidates = list.AutoSelect(null, AutoCandidateCount, unit => !SharesBase(options.setDuplicateUnitID, unit));
            if (PickByRole(candidates, ref role) is not { } pick)
            {
                break;
            }

            MarkTaken(options, pick);
            filled[slot] = pick.m_UnitUID;
            Log.Debug(TempletOf(pick)?.GetUnitName());
        }

        return filled;
    }

    /// <summary>The first of the role whose turn it is, or of the next that is there; else the strongest.</summary>
    static ZVMUnitData? PickByRole(List<ZVMUnitData> candidates, ref ZVM_UNIT_ROLE_TYPE role)
    {
        var start = role;
        do
        {
            var wanted = role;
            role = GetAutoUnitRoleNext(role);
            if (candidates.Find(unit => TempletOf(unit)?.m_ZVM_UNIT_ROLE_TYPE == wanted) is { } pick)
            {
                return pick;
            }
        } while (role != start);

        return candidates.FirstOrDefault();
    }

    static UnitListOptions StrongestFirst(ZVM_DECK_TYPE deckType) =>
        new()
        {
            eDeckType = deckType,
            lstSortOption = [eSortOption.Power_High, eSortOption.UID_First],
            bDescending = true,
            bHideDeckedUnit = !ZVMArmyData.IsAllowedSameUnitInMultipleDeck(deckType),
            bPushBackUnselectable = true,
            setExcludeUnitUID = [],
            setDuplicateUnitID = [],
        };

    static void MarkTaken(UnitListOptions options, ZVMUnitData? unit)
    {
        if (unit is not null)
        {
            options.setExcludeUnitUID!.Add(unit.m_UnitUID);
            options.setDuplicateUnitID!.Add(unit.m_UnitID);
        }
    }
}
