/*
 * Maps grades, tiers, button colours, skills and boards to a bundle and an asset name, then loads
 * the sprite. Nearly all lookups end in the private Find, which asks ZVCResourceUtility and logs a
 * miss only when the caller has passed a complaint. GetEquipTypeIconIMGName and GradeLetters
 * return text instead, and the event point methods put the sprite straight on an image. Names are
 * built as strings, so a renamed asset shows up only at run time. Values that have no picture are
 * handled before the lookup in some methods and by a substitute name in others, so check which
 * applies before changing one.
 */
namespace Veltrane.Client;

/// <remarks>Which picture stands for a value. Null where there is none.</remarks>
public static partial class ZVCUtil
{
    const string CommonIcons = "AB_UI_ZVM_UI_COMMON_ICON";
    const string PopupSprites = "AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX_SPRITE";
    const string EventPoints = "AB_UI_ZVM_UI_WORLD_MAP_RENEWAL_EVENT_THUMBNAIL";
    const string LeaderBoardSprites = "AB_UI_ZVM_UI_LEADER_BOARD_SPRITE";

    /// <summary>
    /// GetTierIcon reads this at tier - 1, so the order is the ranking: tier 3 takes index 2, GOLD,
    /// and asks for "AB_UI_ZVM_UI_COMMON_GAUNTLET_TIER_GOLD_SIMPLE". Tiers outside the list find no
    /// name, and the lookup gets an empty one.
    /// </summary>
    static readonly string[] TierNames = ["BRONZE", "SILVER", "GOLD", "PLATINUM", "DIAMOND", "MASTER", "GRANDMASTER", "CHALLENGER"];

    /// <summary>
    /// Numbering starts at -1, so BC_GRAY is 0 and BC_COMMON_DISABLE is 7; an insertion in the
    /// middle would shift those behind it. A new colour also needs an arm in GetButtonSprite.
    /// </summary>
    public enum ButtonColor
    {
        BC_NONE = -1,
        BC_GRAY,
        BC_YELLOW,
        BC_BLUE,
        BC_RED,
        BC_LOGIN_BLUE,
        BC_LOGIN_YELLOW,
        BC_COMMON_ENABLE,
        BC_COMMON_DISABLE,
    }

    /// <summary>The name of the mark for whom and where a piece is made; empty where there is none.</summary>
    public static string GetEquipTypeIconIMGName(ZVMEquipTemplet equipTemplet)
    {
        const string prefix = "AB_UI_ITEM_EQUIP_SLOT_ITEM_TYPE_";
        // Null marks a style that has no mark of its own; the second arm below turns it into an
        // empty name.
        var wearer = equipTemplet.m_EquipUnitStyleType switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_COUNTER => "COUNTER",
            ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER => "SOLDIER",
            ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC => "MECHANIC",
            _ => null,
        };
        // The order of the arms matters. The first two look at the style and not at the position:
        // NUST_ENCHANT has no wearer, so its arm must come before the one that returns an empty
        // name for those. A counter's piece in IEP_ACC2 gives the prefix plus "COUNTER_ACC", the
        // same as in IEP_ACC, while a soldier's piece in IEP_ENCHANT gives the prefix plus
        // "ENCHANT", without the wearer.
        return equipTemplet.m_ItemEquipPosition switch
        {
            _ when equipTemplet.m_EquipUnitStyleType == ZVM_UNIT_STYLE_TYPE.NUST_ENCHANT => prefix + "ENCHANT",
            _ when wearer is null => "",
            ITEM_EQUIP_POSITION.IEP_WEAPON => $"{prefix}{wearer}_WEAPON",
            ITEM_EQUIP_POSITION.IEP_DEFENCE => $"{prefix}{wearer}_DEFENCE",
            ITEM_EQUIP_POSITION.IEP_ACC or ITEM_EQUIP_POSITION.IEP_ACC2 => $"{prefix}{wearer}_ACC",
            ITEM_EQUIP_POSITION.IEP_ENCHANT => prefix + "ENCHANT",
            _ => "",
        };
    }

    public static Sprite? GetButtonSprite(ButtonColor type)
    {
        // An empty bundle stands for "no entry" and is tested just below.
        var (bundle, asset) = type switch
        {
            ButtonColor.BC_GRAY => (PopupSprites, "ZVM_UI_POPUP_BUTTON_02"),
            ButtonColor.BC_YELLOW => (PopupSprites, "ZVM_UI_POPUP_BUTTON_01"),
            ButtonColor.BC_BLUE => (PopupSprites, "ZVM_UI_POPUP_BLUEBUTTON"),
            ButtonColor.BC_RED => (PopupSprites, "ZVM_UI_POPUP_BUTTON_03"),
            ButtonColor.BC_LOGIN_BLUE => ("AB_UI_LOGIN_SPRITE", "AB_UI_LOGIN_BUTTON1"),
            ButtonColor.BC_LOGIN_YELLOW => ("AB_UI_LOGIN_SPRITE", "AB_UI_LOGIN_BUTTON2"),
            ButtonColor.BC_COMMON_ENABLE => (PopupSprites, "ZVM_UI_COMMON_BTN_02"),
            ButtonColor.BC_COMMON_DISABLE => (PopupSprites, "ZVM_UI_COMMON_BTN_01"),
            _ => ("", ""),
        };
        // BC_NONE and undefined numbers stop here, so the loader is not asked for a nameless
        // asset.
        if (bundle.Length == 0)
        {
            Log.Error("unknown GetButtonSprite type");
            return null;
        }

        return Find(bundle, asset, $"UnitSprite {asset}(From ButtonColor_TYPE {type}) not found");
    }

    /// <summary>
    /// A count outside 1 to 6 gives null without a log entry, but a picture missing within that
    /// range is logged.
    /// </summary>
    public static Sprite? GetSpriteCommonIConStar(int starLv) =>
        starLv is >= 1 and <= 6
            ? Find(
                PopupSprites,
                $"ZVM_UI_COMMON_ICON_STAR_{starLv}",
                $"UnitSprite ZVM_UI_COMMON_ICON_STAR_{starLv}(From GetSpriteCommonIConStar {starLv}) not found"
            )
            : null;

    /// <summary>
    /// An unknown grade is shown as N, and a missing picture is not logged. The ship and operator
    /// versions below treat an unknown grade differently.
    /// </summary>
    public static Sprite? GetSpriteUnitGrade(ZVM_UNIT_GRADE unitGrade) =>
        Find(CommonIcons, "ZVM_UI_COMMON_RANK_" + (GradeLetters(unitGrade) ?? "N"));

    public static Sprite? GetShipGradeSprite(ZVM_UNIT_GRADE unitGrade)
    {
        const string bundle = "ab_ui_ship_slot_card_sprite";
        // An unknown grade still goes through Find, with an empty asset name, so that a failed
        // lookup logs the complaint with the grade in it.
        return Find(
            bundle,
            GradeLetters(unitGrade) is { } letters ? "ZVM_UI_SHIP_SELECT_LIST_SHIP_SLOT_" + letters : "",
            $"Fail - Get Ship Grade Sprite, not found {unitGrade} - {bundle}"
        );
    }

    public static Sprite? GetSpriteOperatorBG(ZVM_UNIT_GRADE unitGrade)
    {
        // Unlike the two methods above, this one makes no lookup for an unknown grade; it logs the
        // grade and returns null.
        if (GradeLetters(unitGrade) is { } letters)
        {
            return Find("ab_ui_zvm_ui_operator_deck_sprite", "ZVM_UI_OPERATOR_DECK_SLOT_RARE_" + letters);
        }

        Log.Error($"GetSpriteOperatorBG has no entry for {unitGrade}");
        return null;
    }

    /// <summary>
    /// The null test comes first because the name is read from the templet.
    /// </summary>
    public static Sprite? GetSpriteBattleConditionICon(ZVMBattleConditionTemplet? templet) =>
        templet is null ? null : GetSpriteBattleConditionICon(templet.m_BCondInfoIcon);

    public static Sprite? GetSpriteBattleConditionICon(string name) => Find("AB_UI_ZVM_UI_COMMON_BC", name);

    public static Sprite? GetSpriteFierceBattleBackgroud(bool bNightMareMode = false) =>
        Find("ab_ui_zvm_ui_fierce_battle_bg", bNightMareMode ? "ZVM_UI_FIERCE_BATTLE_BG_2" : "ZVM_UI_FIERCE_BATTLE_BG");

    public static Sprite? GetMoveTypeImg(bool bAirUnit) =>
        Find(CommonIcons, bAirUnit ? "ZVM_UI_COMMON_UNIT_BATTLE_TYPE_ICON_AIR" : "ZVM_UI_COMMON_UNIT_BATTLE_TYPE_ICON_GROUND");

    /// <summary>
    /// No templet means no picture and no log entry. A templet whose picture is missing is logged
    /// with the icon and the skill's StrID, which leads to the faulty data row. The operator and
    /// ship overloads follow the same rule with their own bundles.
    /// </summary>
    public static Sprite? GetSkillIconSprite(ZVMUnitSkillTemplet? unitskillTemplet) =>
        unitskillTemplet is null
            ? null
            : Find(
                "AB_UI_UNIT_SKILL_ICON",
                unitskillTemplet.m_UnitSkillIcon,
                $"SkillSprite {unitskillTemplet.m_UnitSkillIcon}(From UnitSkillTemplet StrID {unitskillTemplet.m_strID}) not found"
            );

    public static Sprite? GetSkillIconSprite(ZVMOperatorSkillTemplet? skillTemplet) =>
        skillTemplet is null
            ? null
            : Find(
                "AB_UI_TACTICAL_COMMAND_ICON",
                skillTemplet.m_OperSkillIcon,
                $"SkillSprite {skillTemplet.m_OperSkillIcon}(From OperatorSkillTemplet StrID {skillTemplet.m_OperSkillNameStrID}) not found"
            );

    public static Sprite? GetSkillIconSprite(ZVMShipSkillTemplet? shipSkillTemplet) =>
        shipSkillTemplet is null
            ? null
            : Find(
                "AB_UI_SHIP_SKILL_ICON",
                shipSkillTemplet.m_ShipSkillIcon,
                $"SkillSprite {shipSkillTemplet.m_ShipSkillIcon}(From ShipSkillTemplet StrID {shipSkillTemplet.m_ShipSkillStrID}) not found"
            );

    /// <summary>
    /// A null templet and a templet with a null icon name both arrive as null in the overload
    /// below, which shows ICON_SET_NONE.
    /// </summary>
    public static Sprite? GetSpriteEquipSetOptionIcon(ZVMItemEquipSetOptionTemplet? templet) =>
        GetSpriteEquipSetOptionIcon(templet?.m_EquipSetIcon);

    /// <summary>
    /// Only null is replaced; an empty name is looked up as it is.
    /// </summary>
    public static Sprite? GetSpriteEquipSetOptionIcon(string? equipSetIcon) =>
        Find("AB_UI_ZVM_UI_COMMON_EQUIP_SET_ICON", equipSetIcon ?? "ICON_SET_NONE");

    public static Sprite? GetCompanyBuffIconSprite(string iconName) => Find("AB_UI_ZVM_UI_COMMON_EVENTBUFF_ICON", iconName);

    /// <summary>
    /// The pattern fails for an unknown buff id, a null icon name and an empty one alike, and each
    /// of these shows the sample icon.
    /// </summary>
    public static Sprite? GetCompanyBuffIconSprite(ZVMCompanyBuffData buff) =>
        GetCompanyBuffIconSprite(
            ZVMCompanyBuffTemplet.Find(buff.companyBuffId) is { m_CompanyBuffIcon: { Length: > 0 } icon } ? icon : "EVENTBUFF_SAMPLE"
        );

    public static Sprite? GetShopSprite(string spritePath) => Find("AB_UI_ZVM_UI_SHOP_SKIN_SPRITE", spritePath);

    /// <param name="tier">1 to 8.</param>
    public static Sprite? GetTierIcon(int tier) =>
        Find(
            "AB_UI_ZVM_UI_COMMON_GAUNTLET_TIER",
            TierNames.ElementAtOrDefault(tier - 1) is { } name ? $"AB_UI_ZVM_UI_COMMON_GAUNTLET_TIER_{name}_SIMPLE" : ""
        );

    /// <summary>What the scores of a board are counted in.</summary>
    /// <param name="criteria">Guilds: 1 by experience.</param>
    public static Sprite? GetLeaderBoardPointIcon(LeaderBoardType boardType, int criteria = 0, int tier = 0) =>
        boardType switch
        {
            LeaderBoardType.BT_ACHIEVE => Find("AB_INVEN_ICON_ITEM_MISC_SMALL", "AB_INVEN_ICON_ITEM_MISC_RESOURCE_ACHIEVE_POINT"),
            LeaderBoardType.BT_PVP_RANK => GetTierIcon(tier),
            LeaderBoardType.BT_SHADOW or LeaderBoardType.BT_TIMEATTACK => Find(LeaderBoardSprites, "AB_UI_ZVM_UI_LEADER_BOARD_TIME_ICON"),
            LeaderBoardType.BT_FIERCE => Find(LeaderBoardSprites, "AB_UI_ZVM_UI_LEADER_BOARD_FIERCE_BATTLE_SUPPORT_REWARD"),
            LeaderBoardType.BT_GUILD when criteria == 1 => Find(LeaderBoardSprites, "AB_UI_ZVM_UI_LEADER_BOARD_MENU_ICON_EXP"),
            LeaderBoardType.BT_GUILD => Find(LeaderBoardSprites, "AB_UI_ZVM_UI_LEADER_BOARD_MENU_ICON_SHADOW"),
            _ => null,
        };

    /// <summary>
    /// Rank 2 asks for "Rank_02". Other ranks have no medal and return null without a lookup, so
    /// the fixed "0" always stands before a single digit.
    /// </summary>
    public static Sprite? GetRankIcon(int rank) => rank is >= 1 and <= 3 ? Find(LeaderBoardSprites, $"Rank_0{rank}") : null;

    /// <summary>The rarer an artifact, the better the grade whose ground it stands on.</summary>
    public static Sprite? GetGuildArtifactBgProbImage(GuildDungeonArtifactTemplet.ArtifactProbType imageName)
    {
        var grade = imageName switch
        {
            GuildDungeonArtifactTemplet.ArtifactProbType.HIGH => "SSR",
            GuildDungeonArtifactTemplet.ArtifactProbType.MIDDLE => "SR",
            GuildDungeonArtifactTemplet.ArtifactProbType.LOW => "R",
            _ => null,
        };
        // Types without a grade must leave here, or the name would end in "BG_" with nothing after
        // it.
        return grade is null ? null : Find("AB_UI_UNIT_SLOT_CARD_SPRITE", $"ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT_BG_{grade}");
    }

    public static void SetRaidEventPoint(Image? img, ZVMRaidTemplet? raidTemplet)
    {
        // Without a templet the image is not touched and keeps the sprite it had. With one, the
        // result of the lookup is passed on even when it is null.
        if (raidTemplet is not null)
        {
            SetImageSprite(img, Find(EventPoints, raidTemplet.EventPointColorName));
        }
    }

    public static void SetDiveEventPoint(Image? img, bool bIsSpecial) =>
        SetImageSprite(img, Find(EventPoints, bIsSpecial ? "EVENT_THUMBNAIL_POINT_DIVE_SPECIAL" : "EVENT_THUMBNAIL_POINT_DIVE"));

    /// <summary>The grade as it is written in the names of pictures.</summary>
    public static string? GradeLetters(ZVM_UNIT_GRADE grade) =>
        grade switch
        {
            ZVM_UNIT_GRADE.NUG_N => "N",
            ZVM_UNIT_GRADE.NUG_R => "R",
            ZVM_UNIT_GRADE.NUG_SR => "SR",
            ZVM_UNIT_GRADE.NUG_SSR => "SSR",
            _ => null,
        };

    /// <summary>
    /// Callers build the complaint before the lookup, so its text is put together even when the
    /// sprite is found. Leave it out where a missing picture is normal.
    /// </summary>
    static Sprite? Find(string bundle, string asset, string? complaint = null)
    {
        var sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(bundle, asset);
        if (sprite is null && complaint is not null)
        {
            Log.Error(complaint);
        }

        return sprite;
    }
}
