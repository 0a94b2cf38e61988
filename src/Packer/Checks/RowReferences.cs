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
        ["LUA_CONTRACT_CATEGORY.m_CategoryID"] = ["m_ContractCategory"],
        ["LUA_CONTRACT_UNIT_POOL.m_UnitPoolId"] = ["m_UnitPoolID"],
        ["LUA_CONTRACT_UNIT_POOL.m_UnitPoolStrId"] = ["m_UnitPoolID"],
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
        ["LUA_GAME_STAT_RATE.m_strID"] = ["m_GameStatRateID"],
        ["LUA_GUIDE_TEMPLET.ID_STRING"] = ["GUIDE_ID_STRING"],
        ["LUA_GUILD_DUNGEON_ARTIFACT_TEMPLET.m_StageRewardArtifactGroup"] = ["m_StageRewardArtifactGroup"],
        ["LUA_GUILD_DUNGEON_INFO_TEMPLET.m_SeasonDungeonID"] = ["m_UseSeasonDungeonID"],
        ["LUA_GUILD_SEASON_REWARD_TEMPLET.m_SeasonRewardGroup"] = ["m_SeasonRewardGroup"],
        ["LUA_INTERACTION_INTERIOR_TEMPLET.InteractionGroupID"] = ["InteractionGroupID"],
        ["LUA_INTERVAL_TEMPLET_V2.m_DateStrID"] = ["DateStrID", "m_DateStrID"],
        ["LUA_ITEM_MISC_TEMPLET.m_ItemMiscID"] =
        [
            "ArtifactReturnItemId",
            "ConsumeRequireItemID",
            "IEP_IMPRINT_COST_ITEM_ID",
            "IEP_RE_IMPRINT_COST_ITEM_ID",
            "ITEM_ID",
            "ItemId",
            "LUA_ITEM_DROP_LIST.ItemID",
            "m_BingoTryItemID",
            "m_ExtractBonusItemID",
            "m_LevelupMaterialItemID",
            "m_MissionRefreshReqItemID",
            "m_OnRemoveItemID",
            "m_PrecisionReqItem",
            "m_PriceItemID",
            "m_RaceTryItemID",
            "m_RandomSetReqItemID",
            "m_ResourceTypeID",
            "m_ReturnPriceID",
            "m_SingleTryRequireItemID",
            "m_StageReqItemID",
            "m_UnlockItemID",
            "m_UpgradeReqtemID",
            "MiscItemId",
            "RefundItemID",
            "RestoreLimitReqItemID",
            "STAGE_REQ_ITEM_ID",
            "StageReqItemID",
            "UseResourceId",
        ],
        ["LUA_LOADING_IMG_TEMPLET.m_imgID"] = ["m_ImgID"],
        ["LUA_MISSION_TAB_TEMPLET.m_TabID"] = ["EventMissionAllClearTabID", "m_BingoMissionTabID", "m_MissionTabId"],
        ["LUA_MISSION_TEMPLET.m_MissionID"] = ["m_completeMissionID", "m_firstMissionID"],
        ["LUA_OPERATOR_RANDOM_PASSIVE_TEMPLET.m_OprPassiveGroupID"] = ["m_OprPassiveGroupID"],
        ["LUA_OPERATOR_SKILL_TEMPLET.m_OperSkillID"] = ["m_OperSkillID"],
        ["LUA_RANDOM_GRADE_TABLE.m_RandomGradeStrID"] = ["LUA_CONTRACT.m_RandomGradeID"],
        ["LUA_RANDOM_ITEM_BOX.m_RewardGroupID"] = ["LUA_ITEM_MISC_TEMPLET.m_RewardGroupID"],
        ["LUA_RANDOM_MOLD_BOX_CL.m_RewardGroupID"] = ["LUA_ITEM_MOLD_TEMPLET.m_RewardGroupID"],
        ["LUA_REWARD_TEMPLET_CL.m_RewardGroupID"] =
        [
            "LUA_DUNGEON_TEMPLET_BASE.m_RewardGroupID",
            "LUA_PHASE_TEMPLET.m_RewardGroupID",
            "LUA_TRIM_REWARD_CL.m_RewardGroupID",
            "LUA_WARFARE_TEMPLET.m_RewardGroupID",
        ],
        ["LUA_SELECTABLE_CONTRACT_UNIT_POOL.m_UnitPoolStrId"] = ["m_SelectableUnitPoolId"],
        ["LUA_SHADOW_BATTLE_TEMPLET.BATTLE_GROUP"] = ["BATTLE_GROUP_ID"],
        ["LUA_SHOP_FEATURED_TEMPLET.m_PackageGroupID"] = ["m_PackageGroupID"],
        ["LUA_SHOP_TAB_TEMPLET.m_TabID"] = ["LUA_SHOP_TAB_CUSTOM_TEMPLET.m_TabID", "LUA_SHOP_TEMPLET.m_TabID"],
        ["LUA_TACTICAL_COMMAND_TEMPLET.m_TCStrID"] = ["m_OperSkillTarget"],
        ["LUA_THEME_GROUP_TEMPLET.GroupID"] = ["GroupID"],
        ["LUA_TRIM_DUNGEON.TrimDungeonID"] = ["TrimDungeonID"],
        ["LUA_TRIM_TEMPLET.TrimID"] = ["TrimID", "TrimSlotID"],
        ["LUA_UNIT_TEMPLET_BASE.m_UnitID"] =
        [
            "CollectionGoodsID",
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

    /// <summary>What a reward is known by. "m_RewardType_1" says which of them "m_RewardID_1" names.</summary>
    static readonly Dictionary<string, string[]> Rewards = new()
    {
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

    static readonly ILookup<string, string> Targets = Columns
        .SelectMany(static target => target.Value.Select(column => (column, target.Key)))
        .ToLookup(static one => one.column, static one => one.Key);

    /// <summary>"m_RewardID_1" stands beside "m_RewardType_1", "EventPassMainReward" beside "EventPassMainRewardType".</summary>
    static readonly (string Type, string Id)[] rewardColumns =
    [
        ("_Type", "ID"),
        ("Type", "ID"),
        ("Type", "Id"),
        ("TYPE", "ID"),
        ("Type", ""),
    ];

    readonly Dictionary<string, HashSet<string>> known = Columns
        .Keys.Concat(Rewards.Values.SelectMany(static keys => keys))
        .Distinct()
        .ToDictionary(static key => key, static _ => new HashSet<string>());

    public RowReferences(IEnumerable<DataScript> scripts)
    {
        foreach (var script in scripts)
        {
            foreach (var (column, value) in script.Rows.SelectMany(static row => row.Cells))
            {
                known.GetValueOrDefault($"{script.Table}.{column}")?.Add(value);
            }
        }
    }

    public IEnumerable<(string Text, string Message)> Missing(string table, ScriptRow row) =>
        from cell in row.Cells
        let named = cell.Value.StartsWith("RT_", StringComparison.Ordinal) ? RewardBeside(cell.Column, row) : cell
        where named.Value is not (null or "" or "0")
        let keys = KeysFor(table, cell).Where(key => known[key].Count > 0).ToList()
        where keys.Count > 0 && !keys.Exists(key => known[key].Contains(named.Value))
        select (named.Value, $"{named.Column} names nothing in {string.Join(" or ", keys)}: {named.Value}");

    static IEnumerable<string> KeysFor(string table, (string Column, string Value) cell)
    {
        if (Rewards.TryGetValue(cell.Value, out var reward))
        {
            return reward;
        }

        var column = Number().Replace(cell.Column, "");
        return Targets.Contains($"{table}.{column}") ? Targets[$"{table}.{column}"] : Targets[column];
    }

    static (string Column, string Value) RewardBeside(string typeColumn, ScriptRow row) =>
        rewardColumns
            .Where(pair => typeColumn.Contains(pair.Type, StringComparison.Ordinal))
            .Select(pair => typeColumn.Replace(pair.Type, pair.Id))
            .SelectMany(column => row.Cells.Where(cell => cell.Column == column))
            .FirstOrDefault();

    [GeneratedRegex(@"_?\d+$")]
    private static partial Regex Number();
}
