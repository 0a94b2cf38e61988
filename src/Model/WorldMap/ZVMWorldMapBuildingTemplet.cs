/*
 * Describes a city building as a table of up to ten level rows, and checks what the rows refer to.
 * LevelTemplet.LoadFromLUA reads one row and refuses incomplete ones; the constructor then sorts
 * the rows of one building into slots by level. Join checks the first level and the cost items,
 * and Validate checks the dive conditions, so the item and dive tables must be loaded before those
 * calls.
 */
namespace Veltrane.Model;

/// <summary>Something that a city builds and raises, level by level, for a bonus.</summary>
public sealed class ZVMWorldMapBuildingTemplet : IZVMTemplet
{
    public const int MAX_LEVEL = 10;

    /// <summary>
    /// Level 1 lies at index 0, and null marks a level without a row. With rows for 1, 2 and 4,
    /// FindMaxLevel gives 2, though level 4 can still be looked up.
    /// </summary>
    readonly LevelTemplet?[] levelTemplets = new LevelTemplet?[MAX_LEVEL];

    public ZVMWorldMapBuildingTemplet(int id, IEnumerable<LevelTemplet> levelTemplets)
    {
        Key = id;
        foreach (var row in levelTemplets)
        {
            // The level must be from 1 to MAX_LEVEL, which LoadFromLUA ensures; another would fall
            // outside the array. Of two rows with the same level, the later one stays.
            this.levelTemplets[row.level - 1] = row;
        }
    }

    public int Key { get; }
    public IReadOnlyList<LevelTemplet?> LevelTemplets => levelTemplets;
    /// <summary>
    /// Taken from the first level alone; the other rows are not compared with it.
    /// </summary>
    public ZVM_CITY_BUILDING_STAT StatType => levelTemplets[0]?.cityStatType ?? default;

    public static ZVMWorldMapBuildingTemplet? Find(int key) => ZVMTempletContainer<ZVMWorldMapBuildingTemplet>.Find(key);

    /// <summary>
    /// Null for a gap and for any level outside the table: level 0 asks for index -1 and level 11
    /// for index 10, and both give the default.
    /// </summary>
    public LevelTemplet? GetLevelTemplet(int level) => levelTemplets.ElementAtOrDefault(level - 1);

    /// <summary>The highest that can be reached without a gap.</summary>
    public int FindMaxLevel() => levelTemplets.TakeWhile(static row => row is not null).Count();

    public void Join()
    {
        // The first level is demanded because StatType reads it and FindMaxLevel would give 0
        // without it.
        ZVMTempletError.Require(levelTemplets[0] is not null, $"[WorldMapBuildTemplet] building {Key} has no first level.");
        Array.ForEach(levelTemplets, static row => row?.Join());
    }

    public void Validate() => Array.ForEach(levelTemplets, static row => row?.Validate());

    public sealed class LevelTemplet : IZVMTemplet
    {
        public int id;
        public string name = "";
        public string description = "";
        public string information = "";
        public int level;
        public string? iconPath;
        public int reqCityLevel;
        public int reqBuildingID;
        public int reqBuildingLevel;
        public ZVM_CITY_BUILDING_STAT cityStatType;
        public int cityStatValue;
        public string? ManagerRoomPath;
        public int reqBuildingPoint;
        /// <summary>
        /// A row without a SORT_INDEX gets int.MaxValue and so comes last in ascending order.
        /// </summary>
        public int sortIndex;
        public string? OpenTag;

        /// <summary>A building that rules this one out.</summary>
        public int notBuildingTogether;
        /// <summary>
        /// 0 means that no dive is asked for, and Validate then skips the look-up.
        /// </summary>
        public int reqClearDiveId;

        public int Key => id;
        public required IReadOnlyList<CostItem> BuildCostItems { get; init; }

        /// <summary>For pulling it down.</summary>
        public required CostItem ClearCostItem { get; init; }
        /// <summary>
        /// Asked anew at each read, not fixed when the row is loaded.
        /// </summary>
        public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

        /// <summary>
        /// Null when the row belongs to other contents, lacks a required column or has a level
        /// outside the table.
        /// </summary>
        public static LevelTemplet? LoadFromLUA(ZVMLua lua)
        {
            // Comes first, so that a row which does not apply is never checked for missing
            // columns.
            if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
            {
                return null;
            }

            // These columns may be missing and then take the default given here. Both costs are in
            // credits, and a cost of 0 still makes an item.
            var row = new LevelTemplet
            {
                iconPath = lua.GetString("ICON_PATH", null),
                reqCityLevel = lua.GetInt32("REQ_CITY_LEVEL", 0),
                reqBuildingID = lua.GetInt32("REQ_BUILDING_ID", 0),
                reqBuildingLevel = lua.GetInt32("REQ_BUILDING_LEVEL", 0),
                BuildCostItems = [new(ZVMMain.IMI_CREDIT, lua.GetInt32("COST_CREDIT", 0))],
                ClearCostItem = new(ZVMMain.IMI_CREDIT, lua.GetInt32("CLEAR_CREDIT", 0)),
                cityStatType = lua.GetEnum("CITY_STAT_TYPE", ZVM_CITY_BUILDING_STAT.CBS_MISSION_CITY_EXP_RATE),
                cityStatValue = lua.GetInt32("CITY_STAT_VALUE", 0),
                ManagerRoomPath = lua.GetString("MANAGER_ROOM_PATH", null),
                reqClearDiveId = lua.GetInt32("DIVE_HIGHEST_CLEARED", 0),
                sortIndex = lua.GetInt32("SORT_INDEX", int.MaxValue),
                OpenTag = lua.GetString("m_OpenTag", null),
                notBuildingTogether = lua.GetInt32("NOT_BUILDING_TOGETHER", 0),
            };
            // The single & reads every required column even after one has failed, where && would
            // stop at the first.
            var isWhole =
                lua.GetData("ID", ref row.id)
                & lua.GetData("NAME", ref row.name)
                & lua.GetData("DESCRIPTION", ref row.description)
                & lua.GetData("INFORMATION", ref row.information)
                & lua.GetData("LEVEL", ref row.level)
                & lua.GetData("COST_BUILDING_POINT", ref row.reqBuildingPoint);
            // The level is judged only once the row is whole. This check is what keeps the
            // constructor's index within 0 to 9.
            return
                lua.Whole(isWhole, row) is not null
                && lua.Expect(row.level is >= 1 and <= MAX_LEVEL, $"No building has a level {row.level}.")
                ? row
                : null;
        }

        public void Join()
        {
            // The refund item is checked along with the building costs, as both must name a known
            // item.
            foreach (var cost in BuildCostItems.Append(ClearCostItem))
            {
                ZVMTempletError.Require(
                    cost.Templet is not null,
                    $"[WorldMapBuildTemplet] 요구 아이템 아이디가 올바르지 않음. m_BuildID : {id}, cost itemId : {cost.ItemID}"
                );
            }
        }

        public void Validate() =>
            ZVMTempletError.Require(
                reqClearDiveId == 0 || ZVMDiveTemplet.Find(reqClearDiveId) is not null,
                $"[ZVMWorldMapBuildingTemplet] 컬럼명: DIVE_HIGHEST_CLEARED, 다이브 클리어 조건의 아이디가 잘못되었습니다. dive id: {reqClearDiveId}"
            );

        public sealed record CostItem(int ItemID, int Count)
        {
            /// <summary>
            /// Looked up at each read, so rows can be made before the item table is filled; Join
            /// needs it filled.
            /// </summary>
            public ZVMItemMiscTemplet? Templet => ZVMItemManager.GetItemMiscTempletByID(ItemID);
        }
    }
}
