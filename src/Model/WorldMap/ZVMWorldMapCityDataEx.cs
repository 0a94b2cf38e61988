/*
 * Answers what a city may do and what its buildings are worth, as extension methods on the city's
 * saved data. The Can methods only return an error code; Levelup, AddBuild and RemoveBuild change
 * the data without any check, so callers must ask first. All building bonuses come from Sum, which
 * joins the city's building levels with the templets grouped by stat. CalcBuildStat and
 * GetBuildStatRewardRate turn that sum into a value or a percentage.
 */
using static Veltrane.Model.ZVM_CITY_BUILDING_STAT;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>One city of a player: its level, its buildings and its mission.</summary>
public static class ZVMWorldMapCityDataEx
{
    public const int BUILD_MAX_COUNT = 10;

    extension(ZVMWorldMapCityData city)
    {
        // The pattern is also false when the mission object is null, which IsMissionFinished
        // relies on.
        public bool HasMission() => city.worldMapMission is { currentMissionID: not 0 };

        // The comparison is strict: at the exact completion tick the mission still counts as
        // running.
        public bool IsMissionFinished(DateTime currentTime) => city.HasMission() && city.worldMapMission.completeTime < currentTime.Ticks;

        // Without a leader found in the player's army, the mission's own checks are not reached.
        public ZVM_ERROR_CODE CanStartMission(ZVMUserData userData, int missionID, ZVMDeckIndex deckIndex) =>
            userData.m_ArmyData.GetUnitFromUID(city.leaderUnitUID) is { } leader
                ? city.worldMapMission.CanStartMission(userData, missionID, deckIndex, leader)
                : NEC_FAIL_WORLDMAP_MISSION_DO_NOT_SET_LEADER;

        public ZVM_ERROR_CODE CanCancelMission(int missionID) => city.worldMapMission.CanCancelMission(missionID);

        // The first failing test decides the code, so a running mission is reported before missing
        // experience or credits. The price compared last is the one that CanLevelup hands out.
        public ZVM_ERROR_CODE CanLevelupCity(ZVMWorldMapCityTemplet? cityTemplet, ZVMUserData userData) =>
            cityTemplet is null ? NEC_FAIL_WORLDMAP_INVALID_CITY_ID
            : city.HasMission() ? NEC_FAIL_WORLDMAP_CITY_LEVELUP_FAIL_MISSION
            : !ZVMWorldMapManager.CanLevelup(city.level, city.exp, out var credit) ? NEC_FAIL_WORLDMAP_CITY_LEVELUP_FAIL
            : userData.GetCredit() < credit ? NEC_FAIL_INSUFFICIENT_CREDIT
            : NEC_OK;

        // Experience starts again at 0, with no surplus carried over, and no credits are taken
        // here.
        public void Levelup() => (city.level, city.exp) = (city.level + 1, 0);

        /// <summary>Each level of a building takes one point, whatever its row says.</summary>
        public int CalculateBuildPointLeft() => city.level - city.worldMapCityBuildingDataMap.Values.Sum(static building => building.level);

        public ZVMWorldmapCityBuildingData? GetBuildingData(int buildID) => city.worldMapCityBuildingDataMap.GetValueOrDefault(buildID);

        // Replaces an entry with the same id and does not look at the points. A city at level 5
        // with buildings at levels 2 and 1 has 2 points left; adding a new one at level 3 makes
        // that -1.
        public void AddBuild(ZVMWorldmapCityBuildingData buildingData) => city.worldMapCityBuildingDataMap[buildingData.id] = buildingData;

        public void RemoveBuild(int buildID) => city.worldMapCityBuildingDataMap.Remove(buildID);

        public ZVM_ERROR_CODE UpdateBuildingData(ZVMWorldmapCityBuildingData? newData)
        {
            // Only a building that already stands can be updated; otherwise AddBuild would quietly
            // create it.
            if (newData is null || city.GetBuildingData(newData.id) is null)
            {
                return NEC_FAIL_WORLDMAP_INVALID_BUILD_ID;
            }

            city.AddBuild(newData);
            return NEC_OK;
        }

        /// <summary>For a rate, only the share that the buildings add or take off; for the others, the value with their points.</summary>
        public float CalcBuildStat(ZVM_CITY_BUILDING_STAT stat, float value) =>
            !Enum.IsDefined(stat) ? throw new ArgumentException("Invalid Stat.")
            : Sum(city, stat) is not { } sum ? 0
            : IsAdded(stat) ? value + sum
            : sum * value / 100;

        // The range test depends on the order of the enum's members. A missing level row counts as
        // 0 percent. With a sum of 20, GetMissionPay turns 1000 into 1200, multiplying as long so
        // that large pays do not overflow.
        public int GetBuildStatRewardRate(ZVM_CITY_BUILDING_STAT stat) =>
            stat is >= CBS_MISSION_UNIT_EXP_RATE and <= CBS_MISSION_INFORMATION_RATE
                ? Sum(city, stat) ?? 0
                : throw new ArgumentException("Invalid Stat.");

        /// <summary>How long a mission takes from here.</summary>
        public float GetMissionMinutes(ZVMWorldMapMissionTemplet mission) =>
            mission.m_MissionTimeInMinutes - city.CalcBuildStat(CBS_MISSION_TIME_REDUCE_RATE, mission.m_MissionTimeInMinutes);

        /// <summary>What a mission pays here, with the share that the buildings add.</summary>
        public int GetMissionPay(ZVM_CITY_BUILDING_STAT stat, int pay) =>
            (int)((long)pay * (100 + city.GetBuildStatRewardRate(stat)) / 100);
    }

    /// <summary>
    /// Decides how CalcBuildStat uses the sum. An added stat with value 50 and sum 5 gives 55; a
    /// rate with value 60 and sum 25 gives only the share, 15, which GetMissionMinutes takes off to
    /// get 45.
    /// </summary>
    static bool IsAdded(ZVM_CITY_BUILDING_STAT stat) =>
        stat
            is CBS_MISSION_SUCCSSES_RATE
                or CBS_EVENT_SPECIAL_SEARCH_RATE
                or CBS_DIVE_SEARCH_RATE
                or CBS_RAID_DEFENCE_LEVEL
                or CBS_RAID_SEARCH_RATE;

    /// <summary>Null when a building stands at a level that its table lacks.</summary>
    static int? Sum(ZVMWorldMapCityData city, ZVM_CITY_BUILDING_STAT stat)
    {
        var sum = 0;
        // A stat that no building serves has no entry, and the sum stays 0.
        foreach (var building in ZVMWorldMapManager.m_dicBuildTempletByStatEnum.GetValueOrDefault(stat) ?? [])
        {
            // The city has not built this one, which is no error.
            if (city.GetBuildingData(building.Key) is not { level: var level })
            {
                continue;
            }

            if (building.GetLevelTemplet(level) is not { } row)
            {
                Log.Error($"city level templet not found. cityId:{city.cityID} build id : {building.Key}, level:{level}");
                // Null rather than a partial sum; CalcBuildStat then returns 0, not the value
                // without its points.
                return null;
            }

            // Only the row of the present level counts, not those below it: with 5, 10 and 15 for
            // levels 1 to 3, a building at level 3 adds 15.
            sum += row.cityStatValue;
        }

        return sum;
    }
}
