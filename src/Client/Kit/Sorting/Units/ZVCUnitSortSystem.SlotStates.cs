/*
 * Finds the one state that a unit's slot shows, such as seized, on a city mission or locked.
 * FindSlotState tries seizure and duplicates, then the unit's deck, its city and last its other
 * uses. A null from FindAbsence or FindCityDuty lets the search go on, while NONE ends it.
 */
namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>The first rule that applies decides.</summary>
    eUnitState FindSlotState(ZVMUnitData unit, ZVMUserData user) =>
        unit.isSeized ? eUnitState.SEIZURE
        : SharesBase(m_Options.setDuplicateUnitID, unit) ? eUnitState.DUPLICATE
        : FindAbsence(unit, user) ?? FindCityDuty(unit, user) ?? FindUse(unit, user);

    eUnitState? FindAbsence(ZVMUnitData unit, ZVMUserData user) =>
        m_Options.bIgnoreMissionState ? null : StateOfDeck(user.m_ArmyData.GetDeckData(DeckOf(unit)), m_Options.bIgnoreCityState);

    /// <summary>For a city's leader this is the last word, also where it is NONE.</summary>
    eUnitState? FindCityDuty(ZVMUnitData unit, ZVMUserData user)
    {
        if (!LeadsCity(unit) || (m_Options.bIgnoreCityState && m_Options.bIgnoreWorldMapLeader))
        {
            return null;
        }

        // A leader whose city is not found gives null here and ends as NONE. So does one on a
        // mission while bIgnoreMissionState is set.
        return CityOf(unit.m_UnitUID, user)?.HasMission() switch
        {
            true when !m_Options.bIgnoreMissionState && !m_Options.bIgnoreCityState => eUnitState.CITY_MISSION,
            false when !m_Options.bIgnoreWorldMapLeader => eUnitState.CITY_SET,
            _ => eUnitState.NONE,
        };
    }

    /// <summary>
    /// The order ranks the states: a decked unit that is also locked shows DECKED. When
    /// AdditionalUnitStateFunc is set, its answer is final and the dormitory is not looked at.
    /// </summary>
    eUnitState FindUse(ZVMUnitData unit, ZVMUserData user) =>
        m_Options.bUseDeckedState && IsDecked(unit) ? eUnitState.DECKED
        : m_Options.bUseDeckedState && IsMainUnit(unit.m_UnitUID, user) ? eUnitState.MAINUNIT
        : m_Options.bUseLockedState && unit.m_bLock ? eUnitState.LOCKED
        : m_Options.bUseLobbyState && IsMainUnit(unit.m_UnitUID, user) ? eUnitState.LOBBY_UNIT
        : m_Options.AdditionalUnitStateFunc is { } ask ? ask(unit)
        : m_Options.bUseDormInState && unit.officeRoomId > 0 ? eUnitState.OFFICE_DORM_IN
        : eUnitState.NONE;

    static ZVMWorldMapCityData? CityOf(long leaderUID, ZVMUserData user) =>
        user.m_WorldmapData.worldMapCityDataMap.Values.FirstOrDefault(city => city.leaderUnitUID == leaderUID);

    bool LeadsCity(ZVMUnitData unit) => GetCityStateCache(unit.m_UnitUID) != ZVMWorldMapManager.WorldMapLeaderState.None;
}
