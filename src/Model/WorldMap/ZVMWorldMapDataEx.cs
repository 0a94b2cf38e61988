/*
 * Looks up a player's opened cities and the events attached to them, and decides whether one more
 * city may be opened. The event methods share one chain: CitiesWith filters the cities by event
 * type, then CityWith picks one by its UID, and Started keeps those with a positive UID. Nothing
 * is cached, so each call walks the map again.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>The cities that a player has opened, and the events near them.</summary>
public static class ZVMWorldMapDataEx
{
    extension(ZVMWorldMapData data)
    {
        // Null means that the player has not opened this city.
        public ZVMWorldMapCityData? GetCityData(int cityID) => data.worldMapCityDataMap.GetValueOrDefault(cityID);

        public bool IsCityUnlocked(int cityID) => data.worldMapCityDataMap.ContainsKey(cityID);

        public int GetUnlockedCityCount() => data.worldMapCityDataMap.Count;

        /// <summary>Whether a player of that level can open one more city.</summary>
        public bool CheckOpenCount(int userLevel) => data.GetUnlockedCityCount() < ZVMWorldMapManager.GetPossibleCityCount(userLevel);

        /// <summary>Cash opens a city at any level.</summary>
        public ZVM_ERROR_CODE CanOpenCity(ZVMWorldMapCityTemplet? cityTemplet, ZVMUserData userData, bool bCash)
        {
            // The cost depends on the player's map and the way of paying, not on the city, so it
            // can be asked for before cityTemplet is checked. Below, the first failing test gives
            // the code: a player with no free place and too few credits is told of the place.
            var cost = ZVMWorldMapManager.GetCityOpenCost(data, bCash);
            return cityTemplet is null ? NEC_FAIL_WORLDMAP_INVALID_CITY_ID
                : data.IsCityUnlocked(cityTemplet.m_ID) ? NEC_FAIL_WORLDMAP_CITY_ALREADY_OPENED
                : bCash ? (userData.GetCash() < cost ? NEC_FAIL_INSUFFICIENT_CASH : NEC_OK)
                : !data.CheckOpenCount(userData.m_UserLevel) ? NEC_FAIL_WORLDMAP_FULL_AREA
                : userData.GetCredit() < cost ? NEC_FAIL_INSUFFICIENT_CREDIT
                : NEC_OK;
        }

        /// <summary>0 when no city has that dive.</summary>
        public int GetCityID(long diveUid) => CityWith(data, ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE, diveUid)?.cityID ?? 0;

        /// <summary>-1 when no city has the event.</summary>
        public int GetCityIDByEventData(ZVM_WORLDMAP_EVENT_TYPE eventType, long eventUID) =>
            CityWith(data, eventType, eventUID)?.cityID ?? -1;

        public int GetStartedEventCount(ZVM_WORLDMAP_EVENT_TYPE eventType) => Started(data, eventType).Count();

        /// <summary>The city of the event with that number among the started ones; -1 when there are fewer.</summary>
        public int GetStartedEventCityID(ZVM_WORLDMAP_EVENT_TYPE eventType, int targetIndex) =>
            Started(data, eventType).ElementAtOrDefault(targetIndex)?.cityID ?? -1;

        // Also true for an event that has not started, unlike the methods that go through Started.
        public bool CheckIfHaveSpecificEvent(ZVM_WORLDMAP_EVENT_TYPE eventType) => CitiesWith(data, eventType).Any();

        public bool RemoveEvent(ZVM_WORLDMAP_EVENT_TYPE eventType, long eventUID, out int cityID)
        {
            // The city must be found before the clearing, since the search reads the very group
            // that is emptied.
            var city = CityWith(data, eventType, eventUID);
            city?.worldMapEventGroup.Clear();
            // -1 goes with a result of false.
            cityID = city?.cityID ?? -1;
            return city is not null;
        }
    }

    /// <summary>
    /// A city without an event group, or with an event ID that has no templet, matches no type. The
    /// query runs only while it is being read, so the map must not change during that time.
    /// </summary>
    static IEnumerable<ZVMWorldMapCityData> CitiesWith(ZVMWorldMapData data, ZVM_WORLDMAP_EVENT_TYPE eventType) =>
        data.worldMapCityDataMap.Values.Where(city =>
            city.worldMapEventGroup is { } group && ZVMWorldMapEventTemplet.Find(group.worldmapEventID)?.eventType == eventType
        );

    /// <summary>
    /// The group can be read without a null check because CitiesWith lets only cities with one
    /// through.
    /// </summary>
    static ZVMWorldMapCityData? CityWith(ZVMWorldMapData data, ZVM_WORLDMAP_EVENT_TYPE eventType, long eventUID) =>
        CitiesWith(data, eventType).FirstOrDefault(city => city.worldMapEventGroup.eventUid == eventUID);

    /// <summary>
    /// A UID above 0 marks a started event. The cities keep the map's order, which is what
    /// GetStartedEventCityID counts in: with UIDs 0, 7 and 9, index 0 is the city of 7, and index 2
    /// gives -1.
    /// </summary>
    static IEnumerable<ZVMWorldMapCityData> Started(ZVMWorldMapData data, ZVM_WORLDMAP_EVENT_TYPE eventType) =>
        CitiesWith(data, eventType).Where(static city => city.worldMapEventGroup.eventUid > 0);
}
