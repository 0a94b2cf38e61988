/*
 * Chooses the marks for a unit's role, style and kind of attack, and preloads, looks up or loads
 * them. The Get...AssetName methods turn an enum value and the awaken and small flags into an
 * asset name; the other methods pair that name with the common or the in-game bundle and pass it
 * to the shared cache helpers. Several names are cut from the enum member's own name or chosen by
 * its numeric place, so renaming or reordering members changes which picture is sought.
 */
namespace Veltrane.Client;

/// <remarks>The marks of what a unit is and does. An empty name shows nothing.</remarks>
public static partial class ZVCResourceUtility
{
    const string COMMON_ICON_BUNDLE_NAME = "ab_ui_zvm_ui_common_icon";
    const string INGAME_ICON_BUNDLE_NAME = "AB_UNIT_GAME_ZVM_UNIT_SPRITE";

    /// <summary>
    /// The flags become part of the asset name, so a later lookup must use the same bAwaken and
    /// bSmall: a mark preloaded in its large form is not found when the small one is asked for.
    /// </summary>
    public static void PreloadUnitRoleIcon(ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken, bool bSmall = false, bool bAsync = true) =>
        Preload(new(COMMON_ICON_BUNDLE_NAME, GetUnitRoleIconAssetName(roleType, bAwaken, bSmall)), bAsync);

    /// <summary>
    /// Finds just what the present cache holds. After an asynchronous preload that means after
    /// SwapResource; before it the result is null.
    /// </summary>
    public static ZVCAssetResourceData? GetAssetResourceUnitRoleIcon(ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken, bool bSmall = false) =>
        Kept(new(COMMON_ICON_BUNDLE_NAME, GetUnitRoleIconAssetName(roleType, bAwaken, bSmall)));

    public static void PreloadUnitStyleIcon(ZVM_UNIT_STYLE_TYPE StyleType, bool bSmall = false, bool bAsync = true) =>
        Preload(new(COMMON_ICON_BUNDLE_NAME, GetUnitStyleIconAssetName(StyleType, bSmall)), bAsync);

    public static ZVCAssetResourceData? GetAssetResourceUnitStyleIcon(ZVM_UNIT_STYLE_TYPE StyleType, bool bSmall = false) =>
        Kept(new(COMMON_ICON_BUNDLE_NAME, GetUnitStyleIconAssetName(StyleType, bSmall)));

    public static void PreloadUnitAttackTypeIcon(ZVM_FIND_TARGET_TYPE attackType, bool bSmall = false, bool bAsync = true) =>
        Preload(new(COMMON_ICON_BUNDLE_NAME, GetUnitAttackTypeIconAssetName(attackType, bSmall)), bAsync);

    public static ZVCAssetResourceData? GetAssetResourceUnitAttackTypeIcon(ZVM_FIND_TARGET_TYPE attackType, bool bSmall = false) =>
        Kept(new(COMMON_ICON_BUNDLE_NAME, GetUnitAttackTypeIconAssetName(attackType, bSmall)));

    public static Sprite? GetOrLoadUnitRoleIcon(ZVMUnitTempletBase? templetBase, bool bSmall = false) =>
        templetBase is null ? null : GetOrLoadUnitRoleIcon(templetBase.m_ZVM_UNIT_ROLE_TYPE, templetBase.m_bAwaken, bSmall);

    public static Sprite? GetOrLoadUnitRoleIcon(ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken, bool bSmall = false) =>
        LoadSprite(COMMON_ICON_BUNDLE_NAME, GetUnitRoleIconAssetName(roleType, bAwaken, bSmall));

    public static Sprite? GetOrLoadUnitStyleIcon(ZVM_UNIT_STYLE_TYPE StyleType, bool bSmall = false) =>
        LoadSprite(COMMON_ICON_BUNDLE_NAME, GetUnitStyleIconAssetName(StyleType, bSmall));

    /// <summary>
    /// The unit's data serves to find its templet, and the kind of attack is then read from there.
    /// </summary>
    public static Sprite? GetOrLoadUnitAttackTypeIcon(ZVMUnitData? unitData, bool bSmall = false) =>
        GetOrLoadUnitAttackTypeIcon(ZVMUnitManager.GetUnitTempletBase(unitData), bSmall);

    /// <summary>The table may name another kind of attack for show.</summary>
    public static Sprite? GetOrLoadUnitAttackTypeIcon(ZVMUnitTempletBase? unitTempletBase, bool bSmall = false) =>
        unitTempletBase is null
            ? null
            : GetOrLoadUnitAttackTypeIcon(
                unitTempletBase.m_ZVM_FIND_TARGET_TYPE_Desc != ZVM_FIND_TARGET_TYPE.NFTT_INVALID
                    ? unitTempletBase.m_ZVM_FIND_TARGET_TYPE_Desc
                    : unitTempletBase.m_ZVM_FIND_TARGET_TYPE,
                bSmall
            );

    /// <summary>
    /// Shows exactly the type given. The preference for m_ZVM_FIND_TARGET_TYPE_Desc is applied in
    /// the templet overload, so a caller with a templet should pass that instead.
    /// </summary>
    public static Sprite? GetOrLoadUnitAttackTypeIcon(ZVM_FIND_TARGET_TYPE attackType, bool bSmall = false) =>
        LoadSprite(COMMON_ICON_BUNDLE_NAME, GetUnitAttackTypeIconAssetName(attackType, bSmall));

    /// <summary>The role; ships and others without one show their style.</summary>
    public static Sprite? GetOrLoadUnitTypeIcon(ZVMUnitTempletBase? templetBase, bool bSmall = false) =>
        templetBase
            is { m_ZVM_UNIT_ROLE_TYPE: ZVM_UNIT_ROLE_TYPE.NURT_INVALID, m_ZVM_UNIT_STYLE_TYPE: not ZVM_UNIT_STYLE_TYPE.NUST_INVALID }
            ? GetOrLoadUnitStyleIcon(templetBase.m_ZVM_UNIT_STYLE_TYPE, bSmall)
            : GetOrLoadUnitRoleIcon(templetBase, bSmall);

    public static Sprite? GetOrLoadUnitRoleIconInGame(ZVMUnitTempletBase? unitTempletBase) =>
        unitTempletBase is null ? null : GetOrLoadUnitRoleIconInGame(unitTempletBase.m_ZVM_UNIT_ROLE_TYPE, unitTempletBase.m_bAwaken);

    /// <summary>
    /// Uses a bundle and a name prefix of its own, so preloading the common role icon does not
    /// cover the one shown in battle.
    /// </summary>
    public static Sprite? GetOrLoadUnitRoleIconInGame(ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken) =>
        LoadSprite(INGAME_ICON_BUNDLE_NAME, GetUnitRoleIconForInGameAssetName(roleType, bAwaken));

    public static string GetUnitRoleIconAssetName(ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken, bool bSmall) =>
        RoleIconName("ZVM_UI_COMMON_UNIT_CLASS_ICON_", roleType, bAwaken, bSmall);

    /// <summary>
    /// The in-game marks come in the small form: an awakened NURT_TOWER gives
    /// "AB_UNIT_GAME_COMMON_UNIT_CLASS_ICON_TOWER_AWAKEN_SMALL".
    /// </summary>
    public static string GetUnitRoleIconForInGameAssetName(ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken) =>
        RoleIconName("AB_UNIT_GAME_COMMON_UNIT_CLASS_ICON_", roleType, bAwaken, bSmall: true);

    /// <summary>
    /// The order of the cases matters. NFTT_NO has one picture, small whatever bSmall says, and
    /// values outside the range up to NFTT_NEAR_MY_TEAM_LOW_HP_AIR have none. The rest go by the
    /// member's name: "_AIR" is tested before "_LAND", and a name with neither counts as attacking
    /// both. NFTT_NEAR_ENEMY_AIR_FIRST is kept out of the air case and, having no "_LAND", gets
    /// "ALL_ATK". A member added beyond the upper bound shows nothing until the bound is moved.
    /// </summary>
    public static string GetUnitAttackTypeIconAssetName(ZVM_FIND_TARGET_TYPE attackType, bool bSmall)
    {
        const string prefix = "ZVM_UI_COMMON_UNIT_BATTLE_TYPE_ICON_";
        var ending = bSmall ? "_SMALL" : "";
        return attackType switch
        {
            ZVM_FIND_TARGET_TYPE.NFTT_NO => prefix + "NONE_SMALL",
            < ZVM_FIND_TARGET_TYPE.NFTT_NO or > ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_AIR => "",
            _ when attackType.ToString().Contains("_AIR", StringComparison.Ordinal)
                    && attackType != ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR_FIRST => prefix + "AIR_ATK" + ending,
            _ when attackType.ToString().Contains("_LAND", StringComparison.Ordinal) => prefix + "GROUND_ATK" + ending,
            _ => prefix + "ALL_ATK" + ending,
        };
    }

    /// <summary>
    /// Styles without a mark give an empty name, which the loaders treat as nothing to show. That
    /// includes values above NUST_OPERATOR, so a style added after it stays blank until it has a
    /// case; one added below it gets the ETC mark.
    /// </summary>
    public static string GetUnitStyleIconAssetName(ZVM_UNIT_STYLE_TYPE styleType, bool bSmall)
    {
        var name = styleType switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_COUNTER => "ZVM_UI_COMMON_UNIT_TYPE_COUNTER",
            ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER => "ZVM_UI_COMMON_UNIT_TYPE_SOLDIER",
            ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC => "ZVM_UI_COMMON_UNIT_TYPE_MECHANIC",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT => "ZVM_UI_COMMON_SHIP_TYPE_ASSAULT",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY => "ZVM_UI_COMMON_SHIP_TYPE_HEAVY",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER => "ZVM_UI_COMMON_SHIP_TYPE_CRUISER",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_SPECIAL => "ZVM_UI_COMMON_SHIP_TYPE_SPECIAL",
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_PATROL => "ZVM_UI_COMMON_SHIP_TYPE_PATROL_VEHCLE",
            ZVM_UNIT_STYLE_TYPE.NUST_OPERATOR => "ZVM_UI_COMMON_UNIT_TYPE_OPERATOR",
            ZVM_UNIT_STYLE_TYPE.NUST_INVALID or ZVM_UNIT_STYLE_TYPE.NUST_ENCHANT or > ZVM_UNIT_STYLE_TYPE.NUST_OPERATOR => "",
            _ => "ZVM_UI_COMMON_UNIT_TYPE_ETC",
        };
        // An empty name must stay empty, as "_SMALL" alone would pass for a real asset name and be
        // loaded. The operator's mark has the same name in both sizes: NUST_SOLDIER with bSmall
        // gives "ZVM_UI_COMMON_UNIT_TYPE_SOLDIER_SMALL", NUST_OPERATOR stays
        // "ZVM_UI_COMMON_UNIT_TYPE_OPERATOR".
        return bSmall && name.Length > 0 && styleType != ZVM_UNIT_STYLE_TYPE.NUST_OPERATOR ? name + "_SMALL" : name;
    }

    /// <summary>
    /// Cuts the five characters of "NURT_" from the member's name and adds the flags in a fixed
    /// order, awaken before small: NURT_TOWER with both gives the prefix and "TOWER_AWAKEN_SMALL".
    /// NURT_INVALID has a single picture and ignores both flags. Values above NURT_TOWER give an
    /// empty name, so a role added after it needs that bound moved.
    /// </summary>
    static string RoleIconName(string prefix, ZVM_UNIT_ROLE_TYPE roleType, bool bAwaken, bool bSmall) =>
        roleType switch
        {
            ZVM_UNIT_ROLE_TYPE.NURT_INVALID => prefix + "NONE_SMALL",
            > ZVM_UNIT_ROLE_TYPE.NURT_TOWER => "",
            _ => $"{prefix}{roleType.ToString()["NURT_".Length..]}{(bAwaken ? "_AWAKEN" : "")}{(bSmall ? "_SMALL" : "")}",
        };
}
