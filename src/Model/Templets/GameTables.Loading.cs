/*
 * Fills the game's tables from Lua scripts in one fixed sequence. Load runs nine groups, from
 * units and items through places, growth, modes and community to rearmament, and a later group may
 * rely on what an earlier one has put in place. Within a group, most tables with plain rows go
 * through Rows, while others have a loader of their own that knows its files or is given their
 * names. ReloadBattleRules is a second, shorter path that reads battle tables again without
 * running the groups.
 */
using static Veltrane.Model.TableFiles;

namespace Veltrane.Model;

// The order of these calls matters: some tables read others while they load.
public static partial class GameTables
{
    /// <summary>
    /// Nothing is returned and no failure is caught here, so an exception from one loader stops the
    /// sequence and leaves the later tables unloaded. Add a new table to a group that runs after
    /// everything it reads.
    /// </summary>
    public static void Load()
    {
        LoadUnitsAndItems();
        LoadPlaces();
        LoadGrowthAndTrade();
        LoadModes();
        LoadCommunity();
        LoadOperatorsAndSeasons();
        LoadShipModules();
        LoadCollection();
        LoadRearmament();
    }

    /// <summary>Lets a developer tune a battle while the game runs.</summary>
    public static void ReloadBattleRules()
    {
        // These calls go straight to the managers and bypass the groups below. A battle table
        // added to a group isn't reloaded by that alone; it needs its own call here. File names
        // and lists must match those used in the groups, or a reload would read other files than
        // the start did.
        ZVMUnitManager.ReloadFromLUA();
        ZVMDamageManager.LoadFromLUA(Numbered("LUA_DAMAGE_TEMPLET_BASE"), Numbered("LUA_DAMAGE_TEMPLET"));
        ZVMBuffManager.LoadFromLUA();
        ZVMDETempletManager.LoadFromLUA(Numbered("LUA_DAMAGE_EFFECT_TEMPLET"), bReload: true);
        ZVMCommonUnitEvent.LoadFromLUA("LUA_COMMON_UNIT_EVENT_HEAL", bReload: true);
        // Maps are passed bReload false even here, just as in LoadPlaces, unlike the effects and
        // heal events above, which are passed true in both places.
        ZVMMapManager.LoadFromLUA("LUA_MAP_TEMPLET", bReload: false);
    }

    static void LoadUnitsAndItems()
    {
        // Animation data and the skill tables come before the units, and the units before skins
        // and equipment. Keep a table below the ones it looks up.
        ZVMAnimDataManager.LoadFromLUA("LUA_ANIM_DATA");
        ZVMShipSkillManager.LoadFromLUA("LUA_SHIP_SKILL_TEMPLET");
        ZVMUnitSkillManager.LoadFromLUA("LUA_UNIT_SKILL_TEMPLET");
        ZVMTacticalCommandManager.LoadFromLUA("LUA_TACTICAL_COMMAND_TEMPLET");
        ZVMItemManager.LoadFromLUA_ITEM_MISC("LUA_ITEM_MISC_TEMPLET");
        Rows(ZVMOfficeInteriorTemplet.LoadFromLua, "LUA_ITEM_INTERIOR_TEMPLET", "ITEM_INTERIOR_PREFAB");
        // The merge takes no file of its own, so it has to follow the interior rows; before them
        // it would have none of these rows to work with.
        ZVMOfficeInteriorTemplet.MergeContainer();
        ZVMOfficeGradeTemplet.LoadFromLua();
        // Effects are spread over numbered files, so the name is expanded to six.
        ZVMDETempletManager.LoadFromLUA(Numbered("LUA_DAMAGE_EFFECT_TEMPLET"), bReload: true);
        ZVMCommonUnitEvent.LoadFromLUA("LUA_COMMON_UNIT_EVENT_HEAL", bReload: true);
        // Unit bases come before the stat rows. Stat code looks a unit up by its templet and
        // reaches the stats from there, as the operator bonus does.
        LoadUnitBases();
        ZVMUnitManager.LoadFromLUA(["LUA_UNIT_STAT_TEMPLET", "LUA_UNIT_STAT_TEMPLET2"], "", bFullLoad: false);
        ZVMSkinManager.LoadFromLua();
        ZVMEquipTuningManager.LoadFromLUA_EquipRandomStat("LUA_ITEM_EQUIP_RANDOM_STAT");
        ZVMItemManager.LoadFromLUA_EquipSetOption("LUA_ITEM_EQUIP_SET_OPTION");
        // Random stats and set options are loaded ahead of the equipment, and the enchant and
        // upgrade tables after it.
        ZVMItemManager.LoadFromLUA_Item_Equip("LUA_ITEM_EQUIP_TEMPLET");
        ZVMItemManager.LoadFromLUA_EquipEnchantExp("LUA_EQUIP_ENCHANT_EXP_TABLE");
        Rows(ZVMItemEquipUpgradeTemplet.LoadFromLua, "LUA_ITEM_EQUIP_UPGRADE", "ITEM_EQUIP_UPGRADE");
        ZVMItemManager.LoadFromLua_Item_Mold("LUA_ITEM_MOLD_TEMPLET");
        ZVMItemManager.LoadFromLua_Random_Mold_Box("LUA_RANDOM_MOLD_BOX_CL");
        ZVMItemManager.LoadFromLua_Item_AutoWeight("LUA_EQUIP_AUTO_WEIGHT_CL");
        ZVMRewardManager.LoadFromLUA("LUA_REWARD_TEMPLET_CL");
        ZVMRandomGradeManager.LoadFromLUA("LUA_RANDOM_GRADE");
    }

    static void LoadPlaces()
    {
        ZVMMapManager.LoadFromLUA("LUA_MAP_TEMPLET", bReload: false);
        ZVMDungeonManager.LoadFromLUA_EventDeckInfo();
        ZVMDungeonManager.LoadFromLUA("LUA_DUNGEON_TEMPLET_BASE", "", bFullLoad: false);
        // Warfare names its own script bundle instead of leaving that argument out, and gives its
        // rows a text key besides.
        Rows(
            ZVMWarfareTemplet.LoadFromLUA,
            "LUA_WARFARE_TEMPLET",
            "m_dicZVMWarfareTemplet",
            "AB_SCRIPT_WARFARE",
            static row => row.m_WarfareStrID
        );
        Rows(ZVMDiveTemplet.LoadFromLUA, "LUA_DIVE_TEMPLET", "DIVE_TEMPLET");
        Rows(ZVMDiveArtifactTemplet.LoadFromLUA, "LUA_DIVE_ARTIFACT", "DIVE_ARTIFACT");
        ZVMEpisodeMgr.LoadFromLUA("LUA_EPISODE_TEMPLET");
        // The client's own episode data is a separate step right after the shared episode table.
        ZVMEpisodeMgr.LoadClientOnlyData();
        Rows(ZVMEpisodeSubTemplet.LoadFromLUA, "LUA_EPISODE_SUB_TEMPLET", "EPISODE_SUB_TEMPLET");
        // Damage bases are passed first and the damage rows second, each as six file names. The
        // same call stands in ReloadBattleRules, so a change to the files belongs in both.
        ZVMDamageManager.LoadFromLUA(Numbered("LUA_DAMAGE_TEMPLET_BASE"), Numbered("LUA_DAMAGE_TEMPLET"));
        ZVMBuffManager.LoadFromLUA();
    }

    static void LoadGrowthAndTrade()
    {
        Rows(ZVMCompanyBuffTemplet.LoadFromLua, "LUA_COMPANY_BUFF_TEMPLET", "COMPANY_BUFF_TEMPLET");
        Rows(ZVMUserExpTemplet.LoadFromLUA, "LUA_PLAYER_EXP_TABLE", "m_PlayerExpTable");
        // The flag asks for the client's side of the experience tables.
        ZVMUnitExpTableContainer.LoadFromLua(server: false);
        ZVMUnitLimitBreakManager.LoadFromLua("LUA_LIMITBREAK_INFO", "LUA_LIMITBREAK_SUBSTITUTE_ITEM");
        ZVMWorldMapManager.LoadFromLUA();
        Rows(ZVMShipBuildTemplet.LoadFromLUA, "LUA_SHIP_BUILD_TEMPLET", "SHIP_BUILD_TEMPLET");
        ZVMShipLevelUpTemplet.LoadFromLua("LUA_SHIP_LEVELUP_TEMPLET", "SHIP_LEVELUP_TEMPLET");
        // Shop tabs are loaded before the items sold under them; keep that order when adding shop
        // tables.
        ShopTabTempletContainer.Load();
        ShopItemTemplet.Load();
        ContractTempletLoader.Load();
        ZVCRandomBoxManager.LoadFromLUA();
        ZVMMissionManager.LoadFromLUA("LUA_MISSION_TEMPLET", "LUA_MISSION_TAB_TEMPLET");
        // Reads the stat rate rows, keyed by m_strID. It doesn't touch the damage constants of the
        // same class, which keep their values through this call.
        ZVMUnitStatManager.LoadFromLua();
        ZVMAttendanceManager.LoadFromLua();
    }

    static void LoadModes()
    {
        ZVMBattleConditionManager.LoadFromLua();
        ZVMPvpCommonConst.LoadFromLua();
        ZVMPVPManager.LoadFromLua();
        ZVMEventManager.LoadFromLua();
        ZVMCollectionTeamUpGroupTemplet.LoadFromLua();
        Rows(ZVMRaidTemplet.LoadFromLUA, "LUA_RAID_TEMPLET", "m_RaidTemplet");
        Rows(ZVMRaidBuffTemplet.LoadFromLUA, "LUA_RAID_BUFF_TEMPLET", "m_RaidBuffTemplet");
        Rows(ZVMContentUnlockTemplet.LoadFromLUA, "LUA_CONTENTS_UNLOCK_TEMPLET", "CONTENTS_UNLOCK_TEMPLET");
        ZVMEmoticonTemplet.LoadFromLua();
        // Pieces name the item script bundle explicitly, since the call would otherwise use the
        // default one.
        Rows(ZVMPieceTemplet.LoadFromLUA, "LUA_PIECE_TEMPLET", "PIECE_TEMPLET", ItemScripts);
        // Join is given no file or table name, unlike the loaders around it. It stands behind the
        // item, unit and mode tables above, so leave it below them when adding to this group.
        ZVMCommonConst.Join();
        ZVMShadowPalaceManager.LoadFromLua();
    }

    static void LoadCommunity()
    {
        Rows(ZVMLeaderBoardTemplet.LoadFromLUA, "LUA_LEADERBOARD_TEMPLET", "LEADERBOARD_TEMPLET");
        Rows(ZVMGuildBadgeColorTemplet.LoadFromLUA, "LUA_GUILD_BADGE_COLOR_TEMPLET", "GUILD_BADGE_COLOR_TEMPLET");
        Rows(ZVMGuildBadgeFrameTemplet.LoadFromLUA, "LUA_GUILD_BADGE_FRAME_TEMPLET", "GUILD_BADGE_FRAME_TEMPLET");
        Rows(ZVMGuildBadgeMarkTemplet.LoadFromLUA, "LUA_GUILD_BADGE_MARK_TEMPLET", "GUILD_BADGE_MARK_TEMPLET");
        // Some loaders take no arguments because they name their files themselves. To find a file
        // that isn't listed here, look in the class that is called.
        FierceTables.LoadFromLua();
        Rows(GuildExpTemplet.LoadFromLua, "LUA_GUILD_EXP_TEMPLET", "GUILD_EXP_TEMPLET");
        GuildAttendanceTemplet.LoadFromLua();
        Rows(GuildDonationTemplet.LoadFromLua, "LUA_GUILD_DONATION_TEMPLET", "GUILD_DONATION_TEMPLET");
        Rows(GuildWelfareTemplet.LoadFromLua, "LUA_GUILD_WELFARE_TEMPLET", "GUILD_WELFARE_TEMPLET");
        Rows(ZVMMentoringTemplet.LoadFromLua, "LUA_MENTORING_SEASON_TEMPLET", "MENTORING_SEASON_TEMPLET");
        Rows(ZVMMentoringRewardTemplet.LoadFromLua, "LUA_MENTORING_SEASON_REWARD_TEMPLET", "MENTORING_SEASON_REWARD_TEMPLET");
        Rows(GuildSeasonTemplet.LoadFromLua, "LUA_GUILD_SEASON_TEMPLET", "GUILD_SEASON_TEMPLET");
        GuildDungeonTempletManager.LoadFromLua();
        Rows(ZVMLobbyFaceTemplet.LoadFromLUA, "LUA_LOBBY_FACE_TEMPLET", "m_LobbyFaceTemplet");
        ZVMCustomPackageGroupTemplet.LoadFromLua();
        ZVMEventPassTemplet.LoadFromLua();
        ZVMEventPassRewardTemplet.LoadFromLua();
        ZVMEventPassMissionGroupTemplet.LoadFromLua();
    }

    static void LoadOperatorsAndSeasons()
    {
        ZVMOperatorExpTemplet.LoadFromLua();
        // Operator skills come from the unit script bundle and can also be found by text, through
        // m_OperSkillStrID.
        Rows(
            ZVMOperatorSkillTemplet.LoadFromLUA,
            "LUA_OPERATOR_SKILL_TEMPLET",
            "m_OperatorSkillTable",
            UnitScripts,
            s => s.m_OperSkillStrID
        );
        ZVMOperatorRandomPassiveGroupTemplet.LoadFromLua();
        Rows(ZVMRecallTemplet.LoadFromLUA, "LUA_RECALL_TEMPLET", "RECALL_UNIT_TEMPLET");
        Rows(ZVMRecallUnitExchangeTemplet.LoadFromLUA, "LUA_RECALL_EXCHANGE_UNIT_LIST", "RECALL_EXCHANGE_UNIT_LIST");
        Rows(ZVMEventWechatCouponTemplet.LoadFromLua, "LUA_WECHAT_COUPON_TEMPLET", "WECHAT_COUPON_TEMPLET");
        // The key is passed by name because the bundle argument before it is left out; passed by
        // position it would land in the wrong place.
        Rows(ZVMPhaseTemplet.LoadFromLua, "LUA_PHASE_TEMPLET", "PHASE_TEMPLET", textKey: static phase => phase.StrId);
        ZVMPhaseGroupTemplet.LoadFromLua();
        ZVMKillCountTemplet.LoadFromLua();
        ZVMUnitMissionTemplet.LoadFromLua();
        ZVMPotentialOptionGroupTemplet.LoadFromLua();
        Rows(ZVMRaidSeasonTemplet.LoadFromLua, "LUA_RAID_SEASON_TEMPLET", "RAID_SEASON_TEMPLET");
        // The table inside a script needn't be named after the file: this file holds
        // REWARD_BOARD_TEMPLET. Copy both names from the script rather than deriving one from the
        // other.
        Rows(ZVMRaidSeasonRewardTemplet.LoadFromLua, "LUA_RAID_SEASON_REWARD_TEMPLET", "REWARD_BOARD_TEMPLET");
        Rows(ZVMADTemplet.LoadFromLua, "LUA_AD_TEMPLET", "AD_TEMPLET");
        TrimTables.Load();
        ZVMEventCollectionTemplet.LoadFromLua();
        ZVMEventCollectionMergeTemplet.LoadFromLua();
        Rows(ZVMEventCollectionIndexTemplet.LoadFromLua, "LUA_EVENT_COLLECTION_INDEX_TEMPLET", "EVENT_COLLECTION_INDEX_TEMPLET");
    }

    static void LoadShipModules()
    {
        Rows(ZVMShipLimitBreakTemplet.LoadFromLUA, "LUA_SHIP_LIMITBREAK_TEMPLET", "SHIP_LIMITBREAK_TEMPLET");
        ZVMShipModuleGroupTemplet.LoadFromLua();
        // Module groups are loaded just before the command modules, and the limit break rows
        // before both.
        Rows(ZVMShipCommandModuleTemplet.LoadFromLUA, "LUA_COMMANDMODULE_TEMPLET", "COMMANDMODULE_TEMPLET");
        Rows(ZVMUnitStatusTemplet.LoadFromLua, "LUA_UNIT_STATUS_TEMPLET", "UNIT_STATUS_TEMPLET");
    }

    static void LoadCollection()
    {
        Rows(ZVMCollectionUnitTemplet.LoadFromLUA, "LUA_COLLECTION_UNIT_TEMPLET", "COLLECTION_UNIT_TEMPLET");
        Rows(ZVMCollectionTagTemplet.LoadFromLUA, "LUA_COLLECTION_TAG_TEMPLET", "COLLECTION_TAG_TEMPLET");
    }

    static void LoadRearmament()
    {
        ZVMUnitExtractBonuseTemplet.LoadFromLua();
        Rows(ZVMUnitRearmamentTemplet.LoadFromLua, "LUA_REARMAMENT_TEMPLET", "REARMAMENT_TEMPLET");
    }

    /// <summary>
    /// Both files go into one container, keyed by m_UnitStrID, and are read under the same table
    /// name. The method is public, so the unit bases can also be loaded without the rest of the
    /// sequence.
    /// </summary>
    public static void LoadUnitBases() =>
        ZVMTempletContainer<ZVMUnitTempletBase>.Load(
            UnitScripts,
            ["LUA_UNIT_TEMPLET_BASE", "LUA_UNIT_TEMPLET_BASE2"],
            "m_dicZVMUnitTempletBaseByStrID",
            ZVMUnitTempletBase.LoadFromLUA,
            static templet => templet.m_UnitStrID
        );

    /// <summary>
    /// Gives the bare name and the same name with 2 to 6 appended, since Range takes a start and a
    /// count: LUA_DAMAGE_TEMPLET, LUA_DAMAGE_TEMPLET2 and so on up to LUA_DAMAGE_TEMPLET6. A
    /// seventh file would need a count of 6.
    /// </summary>
    static IEnumerable<string> Numbered(string fileName) => [fileName, .. Enumerable.Range(2, 5).Select(number => fileName + number)];
}
