/*
 * Answers whether a player may build, raise or remove a building in a city, as an error code and
 * without changing anything. The three public checks go through Check, which finds the city and
 * the building and then applies the caller's rule. Building and raising share CanAfford for
 * requirements and costs. Points in use are not stored but summed from the level rows each time.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using LevelTemplet = Veltrane.Model.ZVMWorldMapBuildingTemplet.LevelTemplet;

namespace Veltrane.Model;

// A city has one building point for each of its levels, and every level of a building holds some.
public static partial class ZVMWorldMapManager
{
    /// <summary>
    /// Sums the rows from level 1 up to the given one: rows that ask 1, 1 and 2 points make 4 at
    /// level 3. A level without a row adds 0, and Math.Max keeps a negative level from making Range
    /// throw.
    /// </summary>
    public static int GetTotalBuildingPointUsed(int buildID, int level) =>
        Enumerable.Range(1, Math.Max(level, 0)).Sum(each => GetCityBuildingTemplet(buildID, each)?.reqBuildingPoint ?? 0);

    public static int GetTotalBuildingPointUsed(LevelTemplet row) => GetTotalBuildingPointUsed(row.id, row.level);

    public static int GetTotalBuildingPointUsed(ZVMWorldmapCityBuildingData building) =>
        GetTotalBuildingPointUsed(building.id, building.level);

    /// <summary>
    /// A city of level 5 whose buildings hold 3 points has 2 left. The result is not clamped, so it
    /// goes below 0 if they hold more than the level gives.
    /// </summary>
    public static int GetUsableBuildPoint(ZVMWorldMapCityData? cityData) =>
        cityData is null ? 0 : cityData.level - cityData.worldMapCityBuildingDataMap.Values.Sum(GetTotalBuildingPointUsed);

    public static ZVM_ERROR_CODE CanBuild(ZVMUserData? userData, int cityID, int buildID) =>
        Check(
            userData,
            cityID,
            buildID,
            (user, city, building) =>
                building.GetLevelTemplet(1) is not { } row ? NEC_FAIL_WORLDMAP_INVALID_BUILD_LEVEL
                : city.GetBuildingData(buildID) is not null ? NEC_FAIL_WORLDMAP_BUILD_AREADY_EXIST
                : CanAfford(user, city, row, row.notBuildingTogether)
        );

    /// <summary>
    /// Judged by the row of the level to be reached: a building at 3 is measured against row 4. The
    /// rival is passed as 0, so the row's notBuildingTogether plays no part here.
    /// </summary>
    public static ZVM_ERROR_CODE CanLevelUpBuilding(ZVMUserData? userData, int cityID, int buildID) =>
        Check(
            userData,
            cityID,
            buildID,
            (user, city, building) =>
                city.GetBuildingData(buildID) is not { level: var level } ? NEC_FAIL_WORLDMAP_BUILD_NOT_EXIST
                : level >= ZVMWorldMapBuildingTemplet.MAX_LEVEL ? NEC_FAIL_WORLDMAP_BUILD_ALREADY_MAX_LEVEL
                : building.GetLevelTemplet(level + 1) is not { } row ? NEC_FAIL_WORLDMAP_INVALID_BUILD_LEVEL
                : CanAfford(user, city, row, rivalID: 0)
        );

    /// <summary>
    /// The command building is refused before the city is even looked up; a null user still falls
    /// through to Check for its own code. The price comes from the row of the building's present
    /// level.
    /// </summary>
    public static ZVM_ERROR_CODE CanExpireBuilding(ZVMUserData? userData, int cityID, int buildID) =>
        userData is not null && buildID == CITY_COMMAND_BUILDING_ID
            ? NEC_FAIL_WORLDMAP_CANNOT_EXPIRE_COMMAND
            : Check(
                userData,
                cityID,
                buildID,
                (user, city, building) =>
                    city.GetBuildingData(buildID) is not { level: var level } ? NEC_FAIL_WORLDMAP_BUILD_NOT_EXIST
                    : building.GetLevelTemplet(level)?.ClearCostItem is not { } cost ? NEC_FAIL_WORLDMAP_INVALID_BUILD_LEVEL
                    : user.CheckPrice(cost.Count, cost.ItemID) ? NEC_OK
                    : NEC_FAIL_INSUFFICIENT_CREDIT
            );

    /// <summary>
    /// The first failure wins, and a rule only runs once user, city and building are all found, so
    /// it needs no null checks for them.
    /// </summary>
    static ZVM_ERROR_CODE Check(
        ZVMUserData? user,
        int cityID,
        int buildID,
        Func<ZVMUserData, ZVMWorldMapCityData, ZVMWorldMapBuildingTemplet, ZVM_ERROR_CODE> rule
    ) =>
        user is null ? NEC_FAIL_USER_DATA_NULL
        : user.m_WorldmapData.GetCityData(cityID) is not { } city ? NEC_FAIL_WORLDMAP_INVALID_CITY_ID
        : ZVMWorldMapBuildingTemplet.Find(buildID) is not { } building ? NEC_FAIL_WORLDMAP_INVALID_BUILD_ID
        : rule(user, city, building);

    /// <summary>
    /// The arms are tried from the top, so their order decides which code a player sees when
    /// several things are lacking. A reqBuildingID of 0 asks for no building. The points compared
    /// are those of this row alone, as earlier levels already count as used.
    /// </summary>
    static ZVM_ERROR_CODE CanAfford(ZVMUserData user, ZVMWorldMapCityData city, LevelTemplet row, int rivalID) =>
        city.GetBuildingData(row.reqBuildingID) switch
        {
            _ when city.level < row.reqCityLevel => NEC_FAIL_WORLDMAP_BUILD_NOT_ENOUGH_LEVEL,
            null when row.reqBuildingID != 0 => NEC_FAIL_WORLDMAP_BUILD_NOT_EXIST_REQ_BUILDING,
            { } needed when needed.level < row.reqBuildingLevel => NEC_FAIL_WORLDMAP_BUILD_NOT_ENOUGH_LEVEL,
            _ when row.reqClearDiveId != 0 && !user.CheckDiveHistory(row.reqClearDiveId) => NEC_FAIL_DIVE_NOT_CLEARED,
            _ when city.GetBuildingData(rivalID) is not null => NEC_FAIL_WORLDMAP_NOT_BUILDING_TOGETHER,
            _ when !row.BuildCostItems.All(cost => user.CheckPrice(cost.Count, cost.ItemID)) => NEC_FAIL_INSUFFICIENT_CREDIT,
            _ when GetUsableBuildPoint(city) < row.reqBuildingPoint => NEC_FAIL_INSUFFICIENT_BUILD_POINT,
            _ => NEC_OK,
        };
}
