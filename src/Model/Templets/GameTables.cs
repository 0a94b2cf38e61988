namespace Veltrane.Model;

/// <summary>
/// All tables that client and server share: loaded, joined and dropped as one. Whoever adds a table adds its line where its
/// predecessors are: some read others while they load.
/// </summary>
public static class GameTables
{
    const string Scripts = "AB_SCRIPT";
    const string UnitScripts = "AB_SCRIPT_UNIT_DATA";
    const string ItemScripts = "AB_SCRIPT_ITEM_TEMPLET";

    static readonly string[] manyFiles = ["", "2", "3", "4", "5", "6"];

    /// <summary>The versions and constants that decide how everything else is read.</summary>
    public static void LoadFoundation()
    {
        ZVMDataVersion.LoadFromLUA();
        ZVMContentsVersionManager.LoadDefaultVersion();
    }

    public static void Load()
    {
        ZVMShipSkillManager.LoadFromLUA("LUA_SHIP_SKILL_TEMPLET");
        ZVMItemManager.LoadFromLUA_ITEM_MISC("LUA_ITEM_MISC_TEMPLET");
        LoadBattleRules();
        LoadUnits();
        LoadShips();
        LoadOperators();
        LoadItems();
        LoadPlayer();
        LoadCollection();
        LoadDungeons();
    }

    /// <summary>Resolves what tables say of each other.</summary>
    public static void Join()
    {
        ZVCTempletContainerUtil.InvokeJoin();
        // Of the common constants only the office waits: its interiors have no table yet.
        ZVMCommonConst.Negotiation.Join();
        ZVMCommonConst.Guild.Join();
        ZVMUnitExtractBonuseTemplet.Instance?.Join();
        ZVMShipModuleGroupTemplet.Join();
    }

    /// <summary>Reports what is wrong with them. Only once the open tags are known: closed rows are left alone.</summary>
    public static void Validate()
    {
        ZVCTempletContainerUtil.InvokeValidate();
        ZVMEquipTuningManager.Validate();
        ZVMShipModuleGroupTemplet.Validate();
    }

    /// <summary>For the return to the patch scene: nothing of the old data may survive, side lists included.</summary>
    public static void Drop()
    {
        ZVCTempletContainerUtil.InvokeDrop();
        BattleRules.Drop();
        ZVMUnitExpTableContainer.Drop();
        ZVMUnitMissionStepTemplet.Drop();
        ZVMUnitSkillManager.Drop();
        ZVMItemManager.Drop();
        ZVMEquipTuningManager.Drop();
        ZVMPotentialOptionTemplet.Drop();
        ZVMShipModuleGroupTemplet.Drop();
        ZVMRandomGradeManager.Drop();
        ZVMOpenTagManager.Drop();
        ZVMDungeonManager.Drop();
    }

    /// <summary>Ships and their command modules; their skills come first of all.</summary>
    public static void LoadShips()
    {
        ZVMTempletContainer<ZVMShipBuildTemplet>.Load(
            Scripts,
            "LUA_SHIP_BUILD_TEMPLET",
            "SHIP_BUILD_TEMPLET",
            ZVMShipBuildTemplet.LoadFromLUA
        );
        ZVMShipLevelUpTemplet.LoadFromLua("LUA_SHIP_LEVELUP_TEMPLET", "SHIP_LEVELUP_TEMPLET");
        ZVMTempletContainer<ZVMShipLimitBreakTemplet>.Load(
            Scripts,
            "LUA_SHIP_LIMITBREAK_TEMPLET",
            "SHIP_LIMITBREAK_TEMPLET",
            ZVMShipLimitBreakTemplet.LoadFromLUA
        );
        ZVMShipModuleGroupTemplet.LoadFromLua();
        ZVMTempletContainer<ZVMShipCommandModuleTemplet>.Load(
            Scripts,
            "LUA_COMMANDMODULE_TEMPLET",
            "COMMANDMODULE_TEMPLET",
            ZVMShipCommandModuleTemplet.LoadFromLUA
        );
    }

    public static void LoadOperators()
    {
        ZVMOperatorExpTemplet.LoadFromLua();
        ZVMTempletContainer<ZVMOperatorSkillTemplet>.Load(
            UnitScripts,
            "LUA_OPERATOR_SKILL_TEMPLET",
            "m_OperatorSkillTable",
            ZVMOperatorSkillTemplet.LoadFromLUA,
            static skill => skill.m_OperSkillStrID
        );
        ZVMOperatorRandomPassiveGroupTemplet.LoadFromLua();
    }

    /// <summary>Equipment and what is made of it. The items that are only counted come first of all.</summary>
    public static void LoadItems()
    {
        ZVMEquipTuningManager.LoadFromLUA_EquipRandomStat("LUA_ITEM_EQUIP_RANDOM_STAT");
        ZVMItemManager.LoadFromLUA_EquipSetOption("LUA_ITEM_EQUIP_SET_OPTION");
        ZVMItemManager.LoadFromLUA_Item_Equip("LUA_ITEM_EQUIP_TEMPLET");
        ZVMItemManager.LoadFromLUA_EquipEnchantExp("LUA_EQUIP_ENCHANT_EXP_TABLE");
        ZVMPotentialOptionGroupTemplet.LoadFromLua();
        ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Load(
            Scripts,
            "LUA_ITEM_EQUIP_UPGRADE",
            "ITEM_EQUIP_UPGRADE",
            ZVMItemEquipUpgradeTemplet.LoadFromLua
        );
        ZVMItemManager.LoadFromLua_Item_Mold("LUA_ITEM_MOLD_TEMPLET");
        ZVMItemManager.LoadFromLua_Random_Mold_Box("LUA_RANDOM_MOLD_BOX_CL");
        ZVMItemManager.LoadFromLua_Item_AutoWeight("LUA_EQUIP_AUTO_WEIGHT_CL");
        ZVMRandomGradeManager.LoadFromLUA("LUA_RANDOM_GRADE");
        ZVMTempletContainer<ZVMPieceTemplet>.Load(ItemScripts, "LUA_PIECE_TEMPLET", "PIECE_TEMPLET", ZVMPieceTemplet.LoadFromLUA);
        ZVMEmoticonTemplet.LoadFromLua();
    }

    /// <summary>Units and their growth; their skills come first.</summary>
    public static void LoadUnits()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.Load(
            UnitScripts,
            ["LUA_UNIT_TEMPLET_BASE", "LUA_UNIT_TEMPLET_BASE2"],
            "m_dicZVMUnitTempletBaseByStrID",
            ZVMUnitTempletBase.LoadFromLUA,
            static templet => templet.m_UnitStrID
        );
        ZVMUnitManager.LoadFromLUA(["LUA_UNIT_STAT_TEMPLET", "LUA_UNIT_STAT_TEMPLET2"], "", bFullLoad: false);
        ZVMSkinManager.LoadFromLua();
        ZVMUnitExpTableContainer.LoadFromLua(server: false);
        ZVMUnitLimitBreakManager.LoadFromLua("LUA_LIMITBREAK_INFO", "LUA_LIMITBREAK_SUBSTITUTE_ITEM");
        ZVMUnitStatManager.LoadFromLua();
        ZVMTempletContainer<ZVMUnitStatusTemplet>.Load(
            Scripts,
            "LUA_UNIT_STATUS_TEMPLET",
            "UNIT_STATUS_TEMPLET",
            ZVMUnitStatusTemplet.LoadFromLua
        );
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Load(
            Scripts,
            "LUA_REARMAMENT_TEMPLET",
            "REARMAMENT_TEMPLET",
            ZVMUnitRearmamentTemplet.LoadFromLua
        );
        ZVMUnitExtractBonuseTemplet.LoadFromLua();
    }

    /// <summary>What belongs to the player's progress.</summary>
    public static void LoadPlayer()
    {
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Load(
            Scripts,
            "LUA_COMPANY_BUFF_TEMPLET",
            "COMPANY_BUFF_TEMPLET",
            ZVMCompanyBuffTemplet.LoadFromLua
        );
        ZVMTempletContainer<ZVMUserExpTemplet>.Load(Scripts, "LUA_PLAYER_EXP_TABLE", "m_PlayerExpTable", ZVMUserExpTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMContentUnlockTemplet>.Load(
            Scripts,
            "LUA_CONTENTS_UNLOCK_TEMPLET",
            "CONTENTS_UNLOCK_TEMPLET",
            ZVMContentUnlockTemplet.LoadFromLUA
        );
        ZVMEventPassTemplet.LoadFromLua();
        ZVMTempletContainer<ZVMLobbyFaceTemplet>.Load(
            Scripts,
            "LUA_LOBBY_FACE_TEMPLET",
            "m_LobbyFaceTemplet",
            ZVMLobbyFaceTemplet.LoadFromLUA
        );
    }

    /// <summary>The collection and what can be recalled from it.</summary>
    public static void LoadCollection()
    {
        ZVMUnitMissionTemplet.LoadFromLua();
        ZVMCollectionTeamUpGroupTemplet.LoadFromLua();
        ZVMTempletContainer<ZVMCollectionUnitTemplet>.Load(
            Scripts,
            "LUA_COLLECTION_UNIT_TEMPLET",
            "COLLECTION_UNIT_TEMPLET",
            ZVMCollectionUnitTemplet.LoadFromLUA
        );
        ZVMTempletContainer<ZVMCollectionTagTemplet>.Load(
            Scripts,
            "LUA_COLLECTION_TAG_TEMPLET",
            "COLLECTION_TAG_TEMPLET",
            ZVMCollectionTagTemplet.LoadFromLUA
        );
        ZVMTempletContainer<ZVMCollectionStoryTemplet>.Load(
            Scripts,
            "LUA_COLLECTION_CUTSCENE_TEMPLET",
            "COLLECTION_CUTSCENE_TEMPLET",
            ZVMCollectionStoryTemplet.LoadFromLUA
        );
        ZVMTempletContainer<ZVMRecallTemplet>.Load(Scripts, "LUA_RECALL_TEMPLET", "RECALL_UNIT_TEMPLET", ZVMRecallTemplet.LoadFromLUA);
        ZVMTempletContainer<ZVMRecallUnitExchangeTemplet>.Load(
            Scripts,
            "LUA_RECALL_EXCHANGE_UNIT_LIST",
            "RECALL_EXCHANGE_UNIT_LIST",
            ZVMRecallUnitExchangeTemplet.LoadFromLUA
        );
    }

    static void LoadBattleRules()
    {
        ZVMAnimDataManager.LoadFromLUA("LUA_ANIM_DATA");
        ZVMUnitSkillManager.LoadFromLUA("LUA_UNIT_SKILL_TEMPLET");
        ZVMTacticalCommandManager.LoadFromLUA("LUA_TACTICAL_COMMAND_TEMPLET");
        ZVMDETempletManager.LoadFromLUA(Numbered("LUA_DAMAGE_EFFECT_TEMPLET"), bReload: true);
        ZVMCommonUnitEvent.LoadFromLUA("LUA_COMMON_UNIT_EVENT_HEAL", bReload: true);
        ZVMMapManager.LoadFromLUA("LUA_MAP_TEMPLET", bReload: false);
        ZVMDamageManager.LoadFromLUA(Numbered("LUA_DAMAGE_TEMPLET_BASE"), Numbered("LUA_DAMAGE_TEMPLET"));
        ZVMBuffManager.LoadFromLUA();
        ZVMBattleConditionManager.LoadFromLua();
    }

    static void LoadDungeons()
    {
        ZVMDungeonManager.LoadFromLUA_EventDeckInfo();
        ZVMDungeonManager.LoadFromLUA("LUA_DUNGEON_TEMPLET_BASE", "", bFullLoad: false);
    }

    static IEnumerable<string> Numbered(string fileName) => manyFiles.Select(number => fileName + number);
}
