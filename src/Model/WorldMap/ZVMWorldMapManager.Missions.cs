/*
 * Decides who may lead a city, which squads may go on its missions and how likely these are to
 * succeed. GetUnitWorldMapLeaderState searches the cities for a unit and serves both CanSetLeader,
 * which refuses a unit that leads any city, and the squad check, which refuses only leaders of
 * other cities. Nothing here changes the player's data.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// The cities' leaders, and the missions that they are sent on.
public static partial class ZVMWorldMapManager
{
    public const int MINIMUM_START_MISSION_SUCCESS_RATE = 20;
    /// <summary>
    /// Serves twice: as the rate from which GetMissionSuccessRate starts counting, and as the
    /// lowest that it gives to a city with a leader.
    /// </summary>
    public const int MINIMUM_SUCCESS_RATE = 30;
    public const int MAXINUM_SUCCESS_RATE = 70;

    public enum WorldMapLeaderState
    {
        /// <summary>
        /// Also the answer for unit 0 and for a null user.
        /// </summary>
        None,
        CityLeader,

        /// <summary>The unit leads another city than the one asked about.</summary>
        CityLeaderOther,
    }

    /// <param name="leaderUID">0 leaves the city without one.</param>
    public static ZVM_ERROR_CODE CanSetLeader(ZVMUserData userData, long leaderUID) =>
        userData.m_ArmyData.GetUnitFromUID(leaderUID) switch
        {
            _ when leaderUID == 0 => NEC_OK,
            null => NEC_FAIL_UNIT_NOT_EXIST,
            { isSeized: true } => NEC_FAIL_UNIT_IS_SEIZED,
            var unit when !ZVMUnitManager.CanUnitUsedInDeck(unit) => NEC_FAIL_NPT_DECK_UNIT_NOALLOWED_TYPE,
            _ when GetUnitWorldMapLeaderState(userData, leaderUID) != WorldMapLeaderState.None => NEC_FAIL_UNIT_ALREADY_USE,
            _ => NEC_OK,
        };

    /// <param name="currentCityID">-1 for any.</param>
    public static WorldMapLeaderState GetUnitWorldMapLeaderState(ZVMUserData? userData, long unitUID, int currentCityID = -1) =>
        unitUID == 0
        || userData?.m_WorldmapData.worldMapCityDataMap.Values.FirstOrDefault(each => each.leaderUnitUID == unitUID) is not { } city
            ? WorldMapLeaderState.None
        : currentCityID == -1 || currentCityID == city.cityID ? WorldMapLeaderState.CityLeader
        : WorldMapLeaderState.CityLeaderOther;

    /// <summary>
    /// A null city counts as having no mission, since null == true is false.
    /// </summary>
    public static bool IsMissionRunning(ZVMWorldMapCityData? cityData) => cityData?.HasMission() == true;

    public static bool IsMissionFinished(ZVMWorldMapCityData? cityData, DateTime currentTime) =>
        cityData?.IsMissionFinished(currentTime) == true;

    /// <summary>
    /// For such a mission CanStartMission never looks at the squad.
    /// </summary>
    public static bool IsMissionLeaderOnly(ZVMWorldMapMissionTemplet.WorldMapMissionType missionType) =>
        missionType == ZVMWorldMapMissionTemplet.WorldMapMissionType.WMT_OFFICE;

    /// <summary>A city's own leader may go with the squad; another city's may not.</summary>
    public static ZVM_ERROR_CODE IsValidDeckForWorldMapMission(ZVMUserData? userData, ZVMDeckIndex deckIndex, int cityID)
    {
        if (userData is null)
        {
            return NEC_FAIL_USER_DATA_NULL;
        }

        var code = ZVMMain.IsValidDeck(userData.m_ArmyData, deckIndex);
        // A deck that is not found becomes an empty list, so the search below finds nobody and the
        // code from IsValidDeck stands.
        var units = userData.m_ArmyData.GetDeckData(deckIndex)?.m_listDeckUnitUID ?? [];
        return code == NEC_OK && units.Any(uid => GetUnitWorldMapLeaderState(userData, uid, cityID) == WorldMapLeaderState.CityLeaderOther)
            ? NEC_FAIL_WORLDMAP_MISSION_DECK_HAS_UNIT_FROM_ANOTHER_CITY
            : code;
    }

    /// <summary>Per cent: one more for each level that the leader has above what the mission asks.</summary>
    public static int GetMissionSuccessRate(ZVMWorldMapMissionTemplet missionTemplet, ZVMArmyData? armyData, ZVMWorldMapCityData? cityData)
    {
        if (armyData is null || cityData is null)
        {
            return 0;
        }

        // The 0 lies below MINIMUM_SUCCESS_RATE, so it cannot be mistaken for a poor chance.
        if (armyData.GetUnitFromUID(cityData.leaderUnitUID) is not { } leader)
        {
            Log.Error($"Invalid UnitData. leaderUnitUid : {cityData.leaderUnitUID}");
            return 0;
        }

        // A leader of level 50 on a mission that asks 40 starts at 30 + 50 - 40 = 40.
        var rate = MINIMUM_SUCCESS_RATE + leader.m_UnitLevel - missionTemplet.m_ReqManagerLevel;
        // The buildings' effect comes before the clamp, so it cannot lift the rate above 70; the
        // cast drops any fraction.
        var raised = (int)cityData.CalcBuildStat(ZVM_CITY_BUILDING_STAT.CBS_MISSION_SUCCSSES_RATE, rate);
        return Math.Clamp(raised, MINIMUM_SUCCESS_RATE, MAXINUM_SUCCESS_RATE);
    }
}
