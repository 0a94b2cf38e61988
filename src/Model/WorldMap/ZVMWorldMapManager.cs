/*
 * Loads the tables of the world map and answers lookups in them. LoadFromLUA fills the
 * dictionaries of this class and the templet containers, and has to run before the lookups find
 * anything; Drop empties the dictionaries again. The lookups give null for an unknown key. City
 * counts, opening costs and level-ups are worked out from these tables and from fixed steps.
 */
using static Veltrane.Model.TableFiles;

namespace Veltrane.Model;

/// <summary>The tables of the world map, and how many cities a player has and how they grow.</summary>
public static partial class ZVMWorldMapManager
{
    public const int CITY_MAX_BUILDING_SLOT = 10;
    /// <summary>
    /// CanExpireBuilding refuses to remove the building with this id.
    /// </summary>
    public const int CITY_COMMAND_BUILDING_ID = 1;
    public const int CITY_MISSION_GROUP_COUNT = 3;
    public const int MAX_MISSION_REWARD_COUNT = 4;
    public const int MISSION_REFRESH_REQUIRE_INFORMATION = 50;
    /// <summary>
    /// Given as the level to reach when lstCityUnlockLevel has no further step.
    /// </summary>
    const int NoFurtherCityLevel = 99;

    /// <summary>The player's level from which that many cities are allowed.</summary>
    static readonly int[] lstCityUnlockLevel = [0, 1, 10, 30, 45, 60, 75];

    /// <summary>
    /// Loading and dropping replace the whole dictionary, so a reference kept elsewhere goes on
    /// showing the old rows.
    /// </summary>
    public static Dictionary<int, ZVMWorldMapCityTemplet> m_dicCityTemplet { get; private set; } = [];
    public static Dictionary<int, ZVMWorldMapCityExpTemplet> m_dicCityExpTemplet { get; private set; } = [];
    public static Dictionary<ZVM_CITY_BUILDING_STAT, List<ZVMWorldMapBuildingTemplet>> m_dicBuildTempletByStatEnum { get; private set; } =
    [];

    public static bool LoadFromLUA()
    {
        // First the levels: each city is checked against them as it is read.
        var levels = ZVMTempletLoader.LoadDictionary(
            Scripts,
            "LUA_WORLDMAP_CITY_EXP_TABLE",
            "m_WorldmapCityExpTable",
            ZVMWorldMapCityExpTemplet.LoadFromLUA
        );
        // A table that failed to load becomes an empty one, so that lookups find nothing instead
        // of throwing; the failure shows in the return value.
        m_dicCityExpTemplet = levels ?? [];
        var cities = ZVMTempletLoader.LoadDictionary(
            Scripts,
            "LUA_WORLDMAP_CITY_TEMPLET",
            "m_WorldmapCityTemplet",
            ZVMWorldMapCityTemplet.LoadFromLUA
        );
        m_dicCityTemplet = cities ?? [];
        Rows(ZVMWorldMapMissionTemplet.LoadFromLUA, "LUA_WORLDMAP_MISSION_TEMPLET", "m_WorldmapMissionTemplet");
        Rows(ZVMWorldMapEventTemplet.LoadFromLUA, "LUA_WORLDMAP_EVENT_GROUP", "m_WorldmapEventGroup");
        LoadBuildings();
        // Only the levels and the cities decide the result; missions, events and buildings have no
        // say in it.
        return levels is not null && cities is not null;
    }

    public static ZVMWorldMapCityTemplet? GetCityTemplet(int id) => m_dicCityTemplet.GetValueOrDefault(id);

    public static ZVMWorldMapCityTemplet? GetCityTemplet(string strID) =>
        m_dicCityTemplet.Values.FirstOrDefault(city => city.m_StrID == strID);

    public static ZVMWorldMapCityExpTemplet? GetCityExpTable(int level) => m_dicCityExpTemplet.GetValueOrDefault(level);

    public static ZVMWorldMapMissionTemplet? GetMissionTemplet(int id) => ZVMTempletContainer<ZVMWorldMapMissionTemplet>.Find(id);

    public static ZVMWorldMapBuildingTemplet.LevelTemplet? GetCityBuildingTemplet(int buildID, int level) =>
        ZVMWorldMapBuildingTemplet.Find(buildID)?.GetLevelTemplet(level);

    public static ZVMWorldMapEventTemplet? GetWorldMapEventTempletByStageID(int stageID) =>
        ZVMTempletContainer<ZVMWorldMapEventTemplet>.Find(row => row.stageID == stageID);

    /// <summary>
    /// The entry for 0 cities is skipped and the steps reached are counted: level 30 has reached 1,
    /// 10 and 30, which makes 3 cities.
    /// </summary>
    public static int GetPossibleCityCount(int userLevel) => lstCityUnlockLevel.Skip(1).Count(level => level <= userLevel);

    /// <summary>
    /// With 3 cities the entry at index 4 applies, level 45. With 6 the index 7 would lie past the
    /// end, so NoFurtherCityLevel is given.
    /// </summary>
    public static int GetNextAreaUnlockLevel(int currentCityCount) =>
        currentCityCount + 1 < lstCityUnlockLevel.Length ? lstCityUnlockLevel[currentCityCount + 1] : NoFurtherCityLevel;

    /// <summary>
    /// The price list is indexed by the cities already open, so the first city costs the entry at
    /// 0. A count past the end gives 0.
    /// </summary>
    public static int GetCityOpenCost(ZVMWorldMapData worldMapData, bool isCash) =>
        (isCash ? ZVMConst.Worldmap.CITY_OPEN_CASH_COST : ZVMConst.Worldmap.CITY_OPEN_CREDIT_COST).ElementAtOrDefault(
            worldMapData.GetUnlockedCityCount()
        );

    public static bool CanLevelup(int level, int exp, out int needCredit)
    {
        var row = GetCityExpTable(level);
        // A row that asks 0 experience is never due, nor is a level without a row. Reaching the
        // number exactly is enough: 100 of 100 is due.
        var isDue = row is { m_ExpRequired: not 0 } && exp >= row.m_ExpRequired;
        needCredit = isDue ? row!.m_LevelUpReqCredit : 0;
        return isDue;
    }

    /// <summary>1 or more once the next level is due.</summary>
    public static float GetCityExpPercent(ZVMWorldMapCityData? cityData)
    {
        if (cityData is null)
        {
            return 0;
        }

        if (GetCityExpTable(cityData.level) is not { } row)
        {
            Log.Error($"City Exp Table not found! city Lv : {cityData.level}");
            return 0;
        }

        // A required 0 counts as full and avoids the division, though CanLevelup refuses such a
        // level. The cast keeps the fraction: 50 of 200 gives 0.25, not 0.
        return row.m_ExpRequired == 0 ? 1 : (float)cityData.exp / row.m_ExpRequired;
    }

    static void LoadBuildings()
    {
        var groups = ZVMTempletLoader<ZVMWorldMapBuildingTemplet.LevelTemplet>.LoadGroup(
            Scripts,
            "LUA_WORLDMAP_CITY_BUILDING",
            "m_WorldmapCityBuildingTemplet",
            ZVMWorldMapBuildingTemplet.LevelTemplet.LoadFromLUA
        );
        // ToList makes each templet once; a lazy query would build separate objects for the
        // container and for the index by stat.
        var buildings = (groups ?? []).Select(static group => new ZVMWorldMapBuildingTemplet(group.Key, group.Value)).ToList();
        ZVMTempletContainer<ZVMWorldMapBuildingTemplet>.Load(buildings, strKeySelector: null);
        m_dicBuildTempletByStatEnum = buildings
            .GroupBy(static each => each.StatType)
            .ToDictionary(static each => each.Key, Enumerable.ToList);
    }

    /// <summary>
    /// Empties only the dictionaries held here; the rows in ZVMTempletContainer are not touched.
    /// </summary>
    [DropsTables]
    static void Drop() => (m_dicCityTemplet, m_dicCityExpTemplet, m_dicBuildTempletByStatEnum) = ([], [], []);
}
