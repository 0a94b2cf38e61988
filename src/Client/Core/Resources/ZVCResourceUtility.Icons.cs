/*
 * Turns items, equipment, molds, buffs, emoticons, artifacts and rewards into sprites by working
 * out a bundle and an asset name for them. Small helpers such as MiscItemIconOf and EquipIconOf
 * build the name, so that preloading, looking up and loading agree on it. The Preload methods fill
 * a cache, the GetAssetResource methods read the present scene's cache without loading, and the
 * GetOrLoad methods load at once when that cache has no entry. GetRewardInvenIcon sits on top and
 * picks the loader by reward type. A picture preloaded asynchronously cannot be looked up until
 * SwapResource has run.
 */
namespace Veltrane.Client;

/// <remarks>Pictures of items, rewards and marks. Null where there is none.</remarks>
public static partial class ZVCResourceUtility
{
    const string MISC_ITEM_ICON_BUNDLE_NAME = "AB_INVEN_ICON_ITEM_MISC";
    const string MISC_SMALL_ITEM_ICON_BUNDLE_NAME = "AB_INVEN_ICON_ITEM_MISC_SMALL";
    const string EQUIP_ICON_BUNDLE_NAME = "AB_INVEN_ICON_ITEM_EQUIP";
    const string ARTIFACT_ICON_BUNDLE_NAME = "AB_UI_ZVM_UI_WORLD_MAP_DIVE_ARTIFACT";
    const string ARTIFACT_BIG_ICON_BUNDLE_NAME = "AB_UI_ZVM_UI_WORLD_MAP_DIVE_ARTIFACT_BIG";
    const string EMOTICON_ICON_BUNDLE_NAME = "AB_UI_ZVM_UI_EMOTICON_ICON";
    const string InvenPrefix = "AB_INVEN_";

    /// <summary>
    /// The item's type picks the bundle; a type without a case here, or a null templet, gives the
    /// ordinary misc bundle. Small icons do not pass through here, as they share one bundle
    /// whatever the type.
    /// </summary>
    public static string GetMiscItemIconBundleName(ZVMItemMiscTemplet? itemMiscTemplet) =>
        itemMiscTemplet?.m_ItemMiscType switch
        {
            ZVM_ITEM_MISC_TYPE.IMT_EMBLEM or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK => "AB_INVEN_ICON_EMBLEM",
            ZVM_ITEM_MISC_TYPE.IMT_PIECE => "AB_INVEN_ICON_UNIT_PIECE",
            ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND => "AB_INVEN_ICON_BG",
            ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME => "AB_INVEN_ICON_BORDER",
            ZVM_ITEM_MISC_TYPE.IMT_INTERIOR => "AB_INVEN_ICON_FNC",
            _ => MISC_ITEM_ICON_BUNDLE_NAME,
        };

    public static void PreloadMiscItemIcon(ZVMItemMiscTemplet? itemMiscTemplet, bool bAsync = true) =>
        Preload(MiscItemIconOf(itemMiscTemplet));

    public static ZVCAssetResourceData? GetAssetResourceMiscItemIcon(ZVMItemMiscTemplet? itemMiscTemplet) =>
        Kept(MiscItemIconOf(itemMiscTemplet));

    public static Sprite? GetOrLoadMiscItemIcon(int miscItemID) => GetOrLoadMiscItemIcon(ZVMItemManager.GetItemMiscTempletByID(miscItemID));

    public static Sprite? GetOrLoadMiscItemIcon(ZVMItemMiscTemplet? itemMiscTemplet) => LoadSprite(MiscItemIconOf(itemMiscTemplet));

    public static void PreloadMiscItemSmallIcon(ZVMItemMiscTemplet? itemMiscTemplet, bool bAsync = true) =>
        Preload(MiscItemSmallIconOf(itemMiscTemplet));

    public static ZVCAssetResourceData? GetAssetResourceMiscItemSmallIcon(ZVMItemMiscTemplet? itemMiscTemplet) =>
        Kept(MiscItemSmallIconOf(itemMiscTemplet));

    public static Sprite? GetOrLoadMiscItemSmallIcon(int miscItemID) =>
        GetOrLoadMiscItemSmallIcon(ZVMItemManager.GetItemMiscTempletByID(miscItemID));

    /// <summary>An item without a small picture shows its ordinary one.</summary>
    public static Sprite? GetOrLoadMiscItemSmallIcon(ZVMItemMiscTemplet? itemMiscTemplet)
    {
        if (itemMiscTemplet is null || MiscItemSmallIconOf(itemMiscTemplet) is not { } name)
        {
            return null;
        }

        // The existence check comes first, so a missing small picture goes to the fallback without
        // a load attempt. The second test covers a picture that passes the check but yields no
        // sprite.
        if (ZVCAssetResourceManager.IsAssetExists(name.m_BundleName, name.m_AssetName, true) && LoadSprite(name) is { } small)
        {
            return small;
        }

        // The fallback chooses its bundle by item type again: an IMT_PIECE item is now looked for
        // in AB_INVEN_ICON_UNIT_PIECE.
        Log.Warn($"ItemID {itemMiscTemplet.m_ItemMiscID} : Small icon does not exist. defaulting to normal icon");
        return GetOrLoadMiscItemIcon(itemMiscTemplet);
    }

    public static void PreloadEquipIcon(ZVMEquipTemplet? equipTemplet, bool bAsync = true) =>
        Preload(EquipIconOf(equipTemplet?.m_ItemEquipIconName));

    public static ZVCAssetResourceData? GetAssetResourceEquipIcon(ZVMEquipTemplet? equipTemplet) =>
        Kept(EquipIconOf(equipTemplet?.m_ItemEquipIconName));

    public static Sprite? GetOrLoadEquipIcon(ZVMEquipTemplet? equipTemplet) =>
        equipTemplet is null ? null : GetOrLoadEquipIcon(equipTemplet.m_ItemEquipIconName);

    public static Sprite? GetOrLoadEquipIcon(string equipIconName) => LoadSprite(EquipIconOf(equipIconName));

    public static Sprite? GetOrLoadMoldIcon(ZVMItemMoldTemplet? moldTemplet) =>
        moldTemplet is null ? null : GetOrLoadMoldIcon(moldTemplet.m_MoldIconName);

    /// <summary>
    /// Molds have no bundle of their own: their pictures lie among the misc items, so a mold icon
    /// named "ICON_X" is loaded as "AB_INVEN_ICON_X".
    /// </summary>
    public static Sprite? GetOrLoadMoldIcon(string moldIconName) => LoadSprite(MISC_ITEM_ICON_BUNDLE_NAME, InvenPrefix + moldIconName);

    public static Sprite? GetOrLoadBuffIconForItemPopup(ZVMCompanyBuffTemplet? buffTemplet) =>
        buffTemplet is null ? null : GetOrLoadBuffIconForItemPopup(buffTemplet.m_CompanyBuffItemIcon);

    /// <summary>
    /// A null or empty name gets the basic credit picture, loaded as
    /// "AB_INVEN_ICON_IMI_MISC_BUFF_BASIC_CREDIT". A null templet, by contrast, gives null in the
    /// overload above and does not reach this default.
    /// </summary>
    public static Sprite? GetOrLoadBuffIconForItemPopup(string? buffIconName) =>
        LoadSprite(
            MISC_ITEM_ICON_BUNDLE_NAME,
            InvenPrefix + (string.IsNullOrEmpty(buffIconName) ? "ICON_IMI_MISC_BUFF_BASIC_CREDIT" : buffIconName)
        );

    public static Sprite? GetOrLoadEmoticonIcon(ZVMEmoticonTemplet? cZVMEmoticonTemplet) =>
        cZVMEmoticonTemplet is null ? null : GetOrLoadEmoticonIcon(cZVMEmoticonTemplet.m_EmoticonaIconName);

    /// <summary>
    /// The asset name is the bundle's name, an underscore and the icon name, so "X" becomes
    /// "AB_UI_ZVM_UI_EMOTICON_ICON_X".
    /// </summary>
    public static Sprite? GetOrLoadEmoticonIcon(string iconName) =>
        LoadSprite(EMOTICON_ICON_BUNDLE_NAME, "AB_UI_ZVM_UI_EMOTICON_ICON_" + iconName);

    public static Sprite? GetOrLoadDiveArtifactIcon(string artifactMiscIconName) =>
        LoadSprite(ARTIFACT_ICON_BUNDLE_NAME, artifactMiscIconName);

    public static Sprite? GetOrLoadDiveArtifactIconBig(string artifactMiscIconName) =>
        LoadSprite(ARTIFACT_BIG_ICON_BUNDLE_NAME, artifactMiscIconName);

    /// <summary>
    /// Guild artifacts share the bundles of the dive artifacts, so the same icon name gives the
    /// same picture in both.
    /// </summary>
    public static Sprite? GetOrLoadGuildArtifactIcon(string iconName) => LoadSprite(ARTIFACT_ICON_BUNDLE_NAME, iconName);

    public static Sprite? GetOrLoadGuildArtifactIconBig(string iconName) => LoadSprite(ARTIFACT_BIG_ICON_BUNDLE_NAME, iconName);

    public static Sprite? GetRewardInvenIcon(ZVMRewardInfo? rewardInfo, bool bSmall = false) =>
        rewardInfo is null ? null : GetRewardInvenIcon(rewardInfo.rewardType, rewardInfo.ID, bSmall);

    /// <summary>
    /// What the id refers to depends on the type: a unit, a misc item, a skin and so on.
    /// RT_USER_EXP ignores it and shows the misc item IMI_USER_EXP. bSmall matters just to the
    /// types that end in MiscItemPicture. A skin reward uses the skin's own icon with no fallback
    /// to the unit's, and a type without a case gives null.
    /// </summary>
    public static Sprite? GetRewardInvenIcon(ZVM_REWARD_TYPE rewardType, int id, bool bSmall = false) =>
        rewardType switch
        {
            ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP or ZVM_REWARD_TYPE.RT_OPERATOR => GetorLoadUnitSprite(
                eUnitResourceType.INVEN_ICON,
                ZVMUnitTempletBase.Find(id)
            ),
            ZVM_REWARD_TYPE.RT_MISC or ZVM_REWARD_TYPE.RT_MISSION_POINT or ZVM_REWARD_TYPE.RT_PASS_EXP => MiscItemPicture(id, bSmall),
            ZVM_REWARD_TYPE.RT_USER_EXP => MiscItemPicture(ZVMMain.IMI_USER_EXP, bSmall),
            ZVM_REWARD_TYPE.RT_EQUIP => GetOrLoadEquipIcon(ZVMItemManager.GetEquipTemplet(id)),
            ZVM_REWARD_TYPE.RT_MOLD => GetOrLoadMoldIcon(ZVMItemMoldTemplet.Find(id)),
            ZVM_REWARD_TYPE.RT_SKIN => GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, ZVMSkinManager.GetSkinTemplet(id)),
            ZVM_REWARD_TYPE.RT_BUFF => GetOrLoadBuffIconForItemPopup(ZVMCompanyBuffTemplet.Find(id)),
            ZVM_REWARD_TYPE.RT_EMOTICON => GetOrLoadEmoticonIcon(ZVMEmoticonTemplet.Find(id)),
            _ => null,
        };

    /// <summary>
    /// Even with small set, the result can be the ordinary picture, through the fallback in
    /// GetOrLoadMiscItemSmallIcon.
    /// </summary>
    static Sprite? MiscItemPicture(int id, bool small) => small ? GetOrLoadMiscItemSmallIcon(id) : GetOrLoadMiscItemIcon(id);

    /// <summary>
    /// Preloading, lookup and loading of misc icons share this name; if one of them built its own,
    /// it could miss the cache entry of the others.
    /// </summary>
    static ZVMAssetName? MiscItemIconOf(ZVMItemMiscTemplet? item) =>
        item is null ? null : ZVMAssetName.ParseBundleName(GetMiscItemIconBundleName(item), item.m_ItemMiscIconName, InvenPrefix);

    static ZVMAssetName? MiscItemSmallIconOf(ZVMItemMiscTemplet? item) =>
        item is null ? null : ZVMAssetName.ParseBundleName(MISC_SMALL_ITEM_ICON_BUNDLE_NAME, item.m_ItemMiscIconName, InvenPrefix);

    /// <summary>
    /// Null alone means no icon here. A name "X" becomes "AB_INVEN_ICON_IQI_EQUIP_X" in the
    /// equipment bundle.
    /// </summary>
    static ZVMAssetName? EquipIconOf(string? iconName) =>
        iconName is null ? null : new(EQUIP_ICON_BUNDLE_NAME, "AB_INVEN_ICON_IQI_EQUIP_" + iconName);

    /// <summary>
    /// Null and empty names are skipped, so callers may pass the empty name that stands for no
    /// mark. With bAsync true the picture goes to the coming scene's cache, where Kept does not
    /// look before SwapResource; with false it goes straight to the present one.
    /// </summary>
    static void Preload(ZVMAssetName? name, bool bAsync = true)
    {
        if (name is { m_AssetName.Length: > 0 })
        {
            LoadAssetResourceTemp<Sprite>(name, bAsync);
        }
    }

    /// <summary>
    /// Reads the present cache and starts no load, so null can mean either that there is no name or
    /// that the picture has not been loaded yet.
    /// </summary>
    static ZVCAssetResourceData? Kept(ZVMAssetName? name) => name is null ? null : GetAssetResource(name);

    /// <summary>
    /// Loads into the present cache on the first request and takes later ones from there. The cache
    /// holds the entry until ClearResource or SwapResource closes it.
    /// </summary>
    static Sprite? LoadSprite(ZVMAssetName? name) => name is null ? null : GetOrLoadAssetResource<Sprite>(name);

    /// <summary>
    /// An empty bundle or asset name gives null without a load attempt, which is how an empty mark
    /// name ends up showing nothing.
    /// </summary>
    static Sprite? LoadSprite(string bundleName, string assetName) => GetOrLoadAssetResource<Sprite>(bundleName, assetName);
}
