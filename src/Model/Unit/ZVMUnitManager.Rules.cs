namespace Veltrane.Model;

// Whether a unit may be used up, dismissed or sent away. The first reason against it is the answer.
public static partial class ZVMUnitManager
{
    /// <summary>The three units of the story's start can be deleted once their tag is open.</summary>
    static readonly Dictionary<int, string> deleteOpenTags = new()
    {
        [1001] = "TAG_DELETE_TEAM_1001",
        [1002] = "TAG_DELETE_TEAM_ZOVIDO",
        [1003] = "TAG_DELETE_TEAM_1003",
    };

    public static IEnumerable<int> UndeletableUnitIDs =>
        ZVMMain.excludeUnitID.Concat(deleteOpenTags.Keys.Where(static unitID => !ZVMOpenTagManager.IsOpened(deleteOpenTags[unitID])));

    public static ZVM_ERROR_CODE GetCanDeleteUnit(ZVMUnitData cUnitData, ZVMUserData cUserData)
    {
        if (
            ZVMMain.excludeUnitID.Contains(cUnitData.m_UnitID)
            || (deleteOpenTags.TryGetValue(cUnitData.m_UnitID, out var openTag) && !ZVMOpenTagManager.IsOpened(openTag))
        )
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DELETE_EXCLUDE_UNIT;
        }

        if (cUnitData.m_bLock)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_LOCKED;
        }

        if (cUserData.GetBackgroundUnitIndex(cUnitData.m_UnitUID) >= 0)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_LOBBYUNIT;
        }

        if (cUserData.m_ArmyData.IsUnitInAnyDeck(cUnitData.m_UnitUID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IN_DECK;
        }

        if (cUnitData.EquipItemUids.Any(uid => uid != 0))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_EQUIP_ITEM;
        }

        if (cUserData.m_WorldmapData.worldMapCityDataMap.Values.Any(city => city.leaderUnitUID == cUnitData.m_UnitUID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_WORLDMAP_LEADER;
        }

        return cUnitData.officeRoomId >= 1 ? ZVM_ERROR_CODE.NEC_FAIL_OFFICE_UNIT_DELETE_IN_ROOM : ZVM_ERROR_CODE.NEC_OK;
    }

    public static ZVM_ERROR_CODE GetCanDeleteOperator(ZVMOperator operatorData, ZVMUserData cUserData)
    {
        if (operatorData.bLock)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_LOCKED;
        }

        if (cUserData.GetBackgroundUnitIndex(operatorData.uid) >= 0)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_LOBBYUNIT;
        }

        return cUserData.m_ArmyData.IsOperatorAnyDeck(operatorData.uid) ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_IN_DECK : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>A squad on a warfare map or a dive is out of reach until it returns; one on a city's mission is not.</summary>
    public static ZVM_ERROR_CODE CanReachUnit(ZVMUnitData? unitData, ZVMArmyData? armyData)
    {
        if (unitData is null || armyData is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        return armyData.GetDeckDataByUnitUID(unitData.m_UnitUID)?.GetState() switch
        {
            ZVM_DECK_STATE.DECK_STATE_WARFARE => ZVM_ERROR_CODE.NEC_FAIL_WARFARE_DOING,
            ZVM_DECK_STATE.DECK_STATE_DIVE => ZVM_ERROR_CODE.NEC_FAIL_DIVE_DOING,
            _ => ZVM_ERROR_CODE.NEC_OK,
        };
    }

    /// <summary>What every step of growth asks of its unit before its own rules.</summary>
    public static ZVM_ERROR_CODE CanGrowUnit(ZVMUnitData? unitData, ZVMUserData? userData) =>
        unitData?.isSeized == true ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED : CanReachUnit(unitData, userData?.m_ArmyData);

    /// <summary>What the unit's deck is away for, if anything.</summary>
    public static ZVM_ERROR_CODE IsUnitBusy(ZVMUserData userdata, ZVMUnitData unitData, bool ignoreWorldmapState = false)
    {
        if (userdata.m_ArmyData.GetDeckDataByUnitUID(unitData.m_UnitUID) is not { } deck)
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        var state = deck.IsValidState();
        return ignoreWorldmapState && state == ZVM_ERROR_CODE.NEC_FAIL_WORLDMAP_MISSION_DOING ? ZVM_ERROR_CODE.NEC_OK : state;
    }
}
