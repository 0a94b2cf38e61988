/*
 * Collects the values of the columns that rows are known by, then reports cells that name a value
 * found in none of the columns they may point to. The constructor fills the sets in known from the
 * scripts, and Missing checks one row at a time against them. KeysFor picks the columns to look
 * in: by the cell's own value where that is a kind, otherwise by its column, through Targets,
 * which is Columns turned round. All scripts have to go through the constructor first, since a row
 * from a script left out can be reported as missing.
 */
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// Where tables name rows of each other. The game's own classes look into much of that themselves; here stands what they would only
/// miss when a player gets there.
/// </summary>
sealed partial class RowReferences
{
    /// <summary>
    /// The columns that name a row, by the column that it is known by. Those that are numbered, like "BCondStrID_1", stand here once
    /// and without number; one that means something else in another table has its own table before it.
    /// </summary>
    static readonly Dictionary<string, string[]> Columns = new()
    {
        ["LUA_ANIMATION_EVENT_TEMPLET.m_AniEventStrID"] = ["m_AnimationEventSetID", "UnitActStrID", "UnitAni"],
        ["LUA_ATTENDANCE_REWARD_TEMPLET.m_RewardGroup"] = ["LUA_ATTENDANCE_TAB_TEMPLET.m_RewardGroup"],
        ["LUA_BATTLE_CONDITION_TEMPLET.m_BCondID"] = ["m_RefBattleCondition_ID", "m_RefBattleConditionID"],
        ["LUA_BATTLE_CONDITION_TEMPLET.m_BCondStrID"] =
        [
            "BCondStrID",
            "CombatPenaltyBC",
            "m_BattleConditionStrID",
            "m_OperSkillTarget",
            "StrID",
            "TrimLevelBC",
        ],
        ["LUA_BUFF_TEMPLET.m_BuffStrID"] =
        [
            "DeadlineBuff_Id",
            "m_BuffStrID",
            "m_DefenderBuff",
            "RageBuff_Id",
            "UiDeadlineBuff_Id",
            "UiRageBuff_Id",
        ],
        ["LUA_COMMANDMODULE_RANDOM_STAT.StatGroupID"] = ["StatGroupID"],
        ["LUA_COMPANY_BUFF_TEMPLET.m_CompanyBuffID"] = ["m_CompanyBuffID"],
        ["LUA_CONTRACT.m_ContractID"] = ["EventContractID", "LUA_CONTRACT_TAB_TABLE.m_ContractID"],
        ["LUA_CONTRACT_CATEGORY.m_CategoryID"] = ["m_ContractCategory"],
        ["LUA_CONTRACT_UNIT_POOL.m_UnitPoolId"] = ["m_UnitPoolID"],
        ["LUA_CONTRACT_UNIT_POOL.m_UnitPoolStrId"] = ["m_UnitPoolID"],
        ["LUA_CUSTOM_PACKAGE_ITEM_BOX.m_CustomRewardGroupID"] = ["LUA_ITEM_MISC_TEMPLET.m_CustomRewardGroupID"],
        ["LUA_CUTSCENE_FILE_LIST.m_CutScenFile"] = ["m_CutSceneStrID", "m_CutScenStrIDAfter", "m_CutScenStrIDBefore"],
        ["LUA_DAMAGE_EFFECT_TEMPLET.m_DamageEffectID"] = ["m_DEName"],
        ["LUA_DAMAGE_TEMPLET_BASE.m_DamageTempletName"] = ["m_DamageTempletName"],
        ["LUA_DUNGEON_TEMPLET_BASE.m_DungeonID"] = ["DUNGEON_ID", "DungeonID", "m_DungeonID", "m_SeasonDungeonID"],
        ["LUA_DUNGEON_TEMPLET_BASE.m_DungeonStrID"] = ["m_DungeonStrID", "m_SummonDungeonStrID", "StrID"],
        ["LUA_EPISODE_TEMPLET.m_EpisodeID"] = ["m_EpisodeID"],
        ["LUA_EVENT_BINGO_REWARD_TEMPLET.m_BingoCompletRewardGroupID"] = ["m_BingoCompletRewardGroupID"],
        ["LUA_EVENT_COLLECTION_MERGE_TEMPLET.CollectionMergeID"] = ["CollectionMergeID"],
        ["LUA_EVENT_COLLECTION_TEMPLET.CollectionGradeGroupID"] = ["MergeInputGradeGroupID", "MergeOutputGradeGroupID"],
        ["LUA_EVENT_PASS_MISSION_GROUP_TEMPLET.MissionGroupID"] = ["DailyMissionGroupID", "WeeklyMissionGroupID"],
        ["LUA_EVENT_PASS_REWARD_TEMPLET.PassRewardGroupID"] = ["PassRewardGroupID"],
        ["LUA_FIERCE_BOSS_GROUP_TEMPLET.FierceBossGroupID"] = ["LUA_FIERCE_TEMPLET.FierceBossGroupID"],
        ["LUA_FIERCE_POINT_REWARD.FiercePointRewardGroupID"] = ["PointRewardGroupID"],
        ["LUA_FIERCE_RANK_REWARD.FierceRankRewardGroupID"] = ["RankRewardGroupID"],
        ["LUA_GAME_STAT_RATE.m_strID"] = ["m_GameStatRateID"],
        ["LUA_GUIDE_TEMPLET.ID_STRING"] = ["GUIDE_ID_STRING"],
        ["LUA_GUILD_DUNGEON_ARTIFACT_TEMPLET.m_StageRewardArtifactGroup"] = ["m_StageRewardArtifactGroup"],
        ["LUA_GUILD_DUNGEON_INFO_TEMPLET.m_SeasonDungeonID"] = ["m_UseSeasonDungeonID"],
        ["LUA_GUILD_SEASON_REWARD_TEMPLET.m_SeasonRewardGroup"] = ["m_SeasonRewardGroup"],
        ["LUA_INTERACTION_INTERIOR_TEMPLET.InteractionGroupID"] = ["InteractionGroupID"],
        ["LUA_INTERVAL_TEMPLET_V2.m_DateStrID"] = ["DateStrID", "m_DateStrID"],
        ["LUA_ITEM_MISC_TEMPLET.m_ItemMiscID"] = [.. ItemColumns.Taking.Union(ItemColumns.Giving).Union(ItemColumns.Others)],
        ["LUA_LOADING_IMG_TEMPLET.m_imgID"] = ["m_ImgID"],
        ["LUA_MENTORING_SEASON_REWARD_TEMPLET.m_RewardGroupID"] = ["LUA_MENTORING_SEASON_TEMPLET.m_RewardGroupID"],
        ["LUA_MISC_CONTRACT.m_ContractID"] = ["LUA_ITEM_MISC_TEMPLET.m_typeValue"],
        ["LUA_MISSION_TAB_TEMPLET.m_TabID"] =
        [
            "EventMissionAllClearTabID",
            "EventMissionTabID",
            "m_BingoMissionTabID",
            "m_MissionTabId",
            "m_MissionTabID",
            "m_UseMissionTab",
            "MissionTabID",
        ],
        ["LUA_MISSION_TEMPLET.m_MissionID"] =
        [
            "LUA_EVENT_PASS_MISSION_GROUP_TEMPLET.MissionID",
            "m_completeMissionID",
            "m_firstMissionID",
            "m_MentoringAllClearMissionID",
            "m_MissionRequire",
            "m_RaceMissionID",
        ],
        ["LUA_OPERATOR_RANDOM_PASSIVE_TEMPLET.m_OprPassiveGroupID"] = ["m_OprPassiveGroupID"],
        ["LUA_OPERATOR_SKILL_TEMPLET.m_OperSkillID"] = ["m_OperSkillID"],
        ["LUA_RAID_SEASON_REWARD_TEMPLET.Reward_Board_ID"] = ["LUA_RAID_SEASON_TEMPLET.Reward_Board_ID"],
        ["LUA_RANDOM_GRADE_TABLE.m_RandomGradeID"] = ["LUA_MISC_CONTRACT.m_RandomGradeID"],
        ["LUA_RANDOM_GRADE_TABLE.m_RandomGradeStrID"] = ["LUA_CONTRACT.m_RandomGradeID"],
        ["LUA_RANDOM_ITEM_BOX.m_RewardGroupID"] = ["LUA_ITEM_MISC_TEMPLET.m_RewardGroupID"],
        ["LUA_RANDOM_MOLD_BOX_CL.m_RewardGroupID"] = ["LUA_ITEM_MOLD_TEMPLET.m_RewardGroupID"],
        ["LUA_REWARD_TEMPLET_CL.m_RewardGroupID"] =
        [
            "LUA_DUNGEON_TEMPLET_BASE.m_RewardGroupID",
            "LUA_EPISODE_TEMPLET.m_EventDropIndex",
            "LUA_PHASE_TEMPLET.m_RewardGroupID",
            "LUA_TRIM_REWARD_CL.m_RewardGroupID",
            "LUA_WARFARE_TEMPLET.m_RewardGroupID",
        ],
        ["LUA_SELECTABLE_CONTRACT.m_ContractID"] = ["LUA_CONTRACT_TAB_TABLE.m_ContractID"],
        ["LUA_SELECTABLE_CONTRACT_UNIT_POOL.m_UnitPoolStrId"] = ["m_SelectableUnitPoolId"],
        ["LUA_SHADOW_BATTLE_TEMPLET.BATTLE_GROUP"] = ["BATTLE_GROUP_ID"],
        ["LUA_SHOP_FEATURED_TEMPLET.m_PackageGroupID"] = ["m_PackageGroupID"],
        ["LUA_SHOP_TAB_TEMPLET.m_TabID"] =
        [
            "LUA_SHOP_BANNER_TEMPLET.m_TabID",
            "LUA_SHOP_TAB_CUSTOM_TEMPLET.m_TabID",
            "LUA_SHOP_TEMPLET.m_TabID",
            "m_UseTabID",
            "ShopTabStrID",
        ],
        ["LUA_SHOP_TEMPLET.m_ProductID"] =
        [
            "LUA_SHOP_BANNER_TEMPLET.m_ProductID",
            "LUA_SHOP_FEATURED_TEMPLET.m_PackageID",
            "m_PopupDisplayProductID",
            "m_UseProductID",
        ],
        ["LUA_TACTICAL_COMMAND_TEMPLET.m_TCStrID"] = ["m_OperSkillTarget"],
        ["LUA_THEME_GROUP_TEMPLET.GroupID"] = ["GroupID"],
        ["LUA_TRIM_DUNGEON.TrimDungeonID"] = ["TrimDungeonID"],
        ["LUA_TRIM_TEMPLET.TrimID"] = ["TrimID", "TrimSlotID"],
        ["LUA_UNIT_TEMPLET_BASE.m_UnitID"] =
        [
            "CollectionGoodsID",
            "LUA_RECALL_EXCHANGE_UNIT_LIST.UnitID",
            "LUA_RECALL_TEMPLET.UnitID",
            "m_PieceGetUnitID",
            "m_RearmID",
            "m_SkinEquipUnitID",
            "m_TeamAUnit",
            "m_TeamBUnit",
            "m_UnitID",
            "SLOT_UNIT_ID",
            "SLOT_UNIT_ID_SHIP",
        ],
        ["LUA_UNIT_TEMPLET_BASE.m_UnitStrID"] =
        [
            "CollectionGoodsStrID",
            "m_addUnitStrId",
            "m_BossUnitStrID",
            "m_MainUnitStrID",
            "m_UnitStrID",
            "m_UnitStrId",
            "VOICE_ACTOR_NAME_StrID",
        ],
        ["LUA_WORLDMAP_CITY_BUILDING.ID"] = ["REQ_BUILDING_ID"],
        ["LUA_WORLDMAP_EVENT_GROUP.GROUP_ID"] = ["m_WorldmapEventGroup"],
    };

    /// <summary>
    /// The values here are plain words such as "Shop", without the "RT_" that marks the type of a
    /// reward. So a cell is recognised by this column, and the column's name goes before the value
    /// to make the key in Kinds: "DropContent.Shop".
    /// </summary>
    const string SourceColumn = "DropContent";

    /// <summary>
    /// What a reward is known by, and a place where an item can be had. "m_RewardType_1" says which of them "m_RewardID_1" names,
    /// "DropContent" the same of "ID".
    /// </summary>
    static readonly Dictionary<string, string[]> Kinds = new()
    {
        ["DropContent.Dive"] = ["LUA_DIVE_TEMPLET.STAGE_ID"],
        ["DropContent.Fierce"] = ["LUA_FIERCE_POINT_REWARD.FiercePointRewardID"],
        ["DropContent.Raid"] = ["LUA_RAID_TEMPLET.m_StageID"],
        ["DropContent.Shadow"] = ["LUA_SHADOW_PALACE_TEMPLET.PALACE_ID"],
        ["DropContent.Shop"] = ["LUA_SHOP_TEMPLET.m_ProductID"],
        ["DropContent.Stage"] = ["LUA_EPISODE_TEMPLET.m_StageID"],
        ["DropContent.Trim"] = ["LUA_TRIM_TEMPLET.TrimID"],
        ["DropContent.WorldMapMission"] = ["LUA_WORLDMAP_MISSION_TEMPLET.m_WorldmapMissionID"],
        ["RT_BUFF"] = ["LUA_COMPANY_BUFF_TEMPLET.m_CompanyBuffID"],
        ["RT_EMOTICON"] = ["LUA_ITEM_EMOTICON_TEMPLET.m_EmoticonID"],
        ["RT_EQUIP"] = ["LUA_ITEM_EQUIP_TEMPLET.m_ItemEquipID"],
        ["RT_MISC"] = ["LUA_ITEM_MISC_TEMPLET.m_ItemMiscID", "LUA_ITEM_INTERIOR_TEMPLET.m_ItemMiscID"],
        ["RT_MOLD"] = ["LUA_ITEM_MOLD_TEMPLET.m_MoldID"],
        ["RT_OPERATOR"] = ["LUA_UNIT_TEMPLET_BASE.m_UnitID"],
        ["RT_SHIP"] = ["LUA_UNIT_TEMPLET_BASE.m_UnitID"],
        ["RT_SKIN"] = ["LUA_SKIN_TEMPLET.m_SkinID"],
        ["RT_UNIT"] = ["LUA_UNIT_TEMPLET_BASE.m_UnitID"],
    };

    /// <summary>
    /// Columns turned round: from the column that names a row to the columns that the row may be
    /// known by. One column can have several targets: "m_UnitPoolID" leads to both m_UnitPoolId and
    /// m_UnitPoolStrId of LUA_CONTRACT_UNIT_POOL, so a pool may be named by either. Static fields
    /// are set in the order they are written, so this has to stay below Columns.
    /// </summary>
    static readonly ILookup<string, string> Targets = Columns
        .SelectMany(static target => target.Value.Select(column => (column, target.Key)))
        .ToLookup(static one => one.column, static one => one.Key);

    /// <summary>"m_RewardID_1" stands beside "m_RewardType_1", "EventPassMainReward" beside "EventPassMainRewardType".</summary>
    static readonly (string Type, string Id)[] idColumns =
    [
        ("_Type", "ID"),
        ("Type", "ID"),
        ("Type", "Id"),
        ("TYPE", "ID"),
        ("Type", ""),
        (SourceColumn, "ID"),
    ];

    /// <summary>
    /// The values found so far, by "table.column". Each key that Columns or Kinds can lead to gets
    /// its set here, even if no script fills it, so Missing can index without asking whether the
    /// key exists. Distinct is needed because some targets, such as LUA_UNIT_TEMPLET_BASE.m_UnitID,
    /// stand in both dictionaries or several times in Kinds, and ToDictionary throws on a second
    /// one.
    /// </summary>
    readonly Dictionary<string, HashSet<string>> known = Columns
        .Keys.Concat(Kinds.Values.SelectMany(static keys => keys))
        .Distinct()
        .ToDictionary(static key => key, static _ => new HashSet<string>());

    /// <summary>
    /// Reads the scripts once and keeps only the values of target columns. Nothing is reported yet,
    /// because a row may name one that comes in a later script.
    /// </summary>
    public RowReferences(IEnumerable<DataScript> scripts)
    {
        foreach (var script in scripts)
        {
            // Cells rather than Columns, because only Cells has whole numbers and the entries of
            // lists. Many IDs are numbers, kept here as text, so "1013" is compared as a string.
            foreach (var (column, value) in script.Rows.SelectMany(static row => row.Cells))
            {
                // A column that nothing points to has no set and is passed over. Scripts with the
                // same table name add to the same set, so a table may be spread over several of
                // them. The column is taken with its number here, unlike in KeysFor, so a target
                // has to be written in Columns or Kinds exactly as it stands in its table.
                known.GetValueOrDefault($"{script.Table}.{column}")?.Add(value);
            }
        }
    }

    /// <summary>
    /// Checks each cell of the row; the query runs only when the result is enumerated. For a kind,
    /// the value checked is that of the ID beside it, while the targets still come from the kind:
    /// "RT_MISC" in m_RewardType_1 with "1013" in m_RewardID_1 looks for 1013 among items and
    /// interiors, and one match is enough. A kind without an ID beside it is skipped, as is an
    /// empty value. Targets without any known value are dropped, so a folder that lacks a table
    /// gives no findings for it.
    /// </summary>
    public IEnumerable<(string Text, string Message)> Missing(string table, ScriptRow row) =>
        from cell in row.Cells
        let named = IsKind(cell) ? IdBeside(cell.Column, row) : cell
        // 0 stands for no row, but whoever names a kind of place means one.
        where named.Value is not (null or "") && (named.Value != "0" || cell.Column == SourceColumn)
        let keys = KeysFor(table, cell).Where(key => known[key].Count > 0).ToList()
        where keys.Count > 0 && !keys.Exists(key => known[key].Contains(named.Value))
        select (named.Value, $"{named.Column} names nothing in {string.Join(" or ", keys)}: {named.Value}");

    /// <summary>
    /// Takes the cell as it stands in the row, which for a kind is the type and not the ID beside
    /// it. An empty result means that the cell names nothing that is checked here.
    /// </summary>
    static IEnumerable<string> KeysFor(string table, (string Column, string Value) cell)
    {
        // The value is tried before the column, since a type column such as m_RewardType says
        // nothing itself about the table. A kind that Kinds does not list falls through to the
        // lookup by column below.
        if (Kinds.TryGetValue(cell.Column == SourceColumn ? $"{SourceColumn}.{cell.Value}" : cell.Value, out var kind))
        {
            return kind;
        }

        // The number has to go before the lookup, because Columns lists numbered columns once
        // without it: "BCondStrID_1" and "BCondStrID_2" are both looked up as "BCondStrID".
        var column = WithoutNumber(cell.Column);
        // An entry with the table before it replaces the general one and is not added to it. So
        // m_RandomGradeID means m_RandomGradeStrID in LUA_CONTRACT, but m_RandomGradeID in
        // LUA_MISC_CONTRACT. A lookup gives an empty sequence for a column it does not have, so
        // columns that name nothing need no case of their own.
        return Targets.Contains($"{table}.{column}") ? Targets[$"{table}.{column}"] : Targets[column];
    }

    /// <summary>
    /// True for a cell that says what another one names. Rewards are recognised by their value,
    /// whatever their column is called, and places by their column, whatever the value is. A new
    /// kind of reward without "RT_" in front would be checked as an ordinary cell.
    /// </summary>
    static bool IsKind((string Column, string Value) cell) =>
        cell.Column == SourceColumn || cell.Value.StartsWith("RT_", StringComparison.Ordinal);

    /// <summary>Stands beside a type. Without a column where the row has none.</summary>
    public static (string Column, string Value) IdBeside(string typeColumn, ScriptRow row) =>
        idColumns
            .Where(pair => typeColumn.Contains(pair.Type, StringComparison.Ordinal))
            .Select(pair => typeColumn.Replace(pair.Type, pair.Id))
            .SelectMany(column => row.Cells.Where(cell => cell.Column == column))
            .FirstOrDefault();

    /// <summary>
    /// Cuts one number off the end, with the underscore before it if there is one: "TrimSlotID_2"
    /// and "TrimSlotID2" both become "TrimSlotID". Digits further inside stay. An entry in Columns
    /// that itself ended in a number would therefore never be found by KeysFor.
    /// </summary>
    public static string WithoutNumber(string column) => Number().Replace(column, "");

    /// <summary>
    /// Tied to the end of the name, so that a digit in the middle is kept as part of it.
    /// </summary>
    [GeneratedRegex(@"_?\d+$")]
    private static partial Regex Number();
}
