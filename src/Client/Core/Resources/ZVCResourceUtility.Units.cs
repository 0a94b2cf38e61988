/*
 * Finds face cards, inventory icons and minimap faces of units, skins and operators, and preloads
 * these cards and icons as well as skeletons. ResourceOf maps a resource type and a templet's
 * names to a bundle and asset, and the loading, preloading and lookup methods share it.
 * GetorLoadUnitSprite loads at once and returns a sprite, so it refuses the skeleton types;
 * PreloadUnitResource accepts them, and GetUnitResource later reads the result from the present
 * cache. WithSkin holds the fallback from skin to unit for sprites, while GetUnitResource has its
 * own for preloaded entries.
 */
namespace Veltrane.Client;

/// <remarks>A skin's own picture goes first; where it is missing, the unit's has to do.</remarks>
public static partial class ZVCResourceUtility
{
    const string UNIT_FACE_CARD_BUNDLE_NAME = "AB_UNIT_FACE_CARD";
    const string UNIT_INVEN_ICON_BUNDLE_NAME = "AB_INVEN_ICON_UNIT";
    const string UNIT_INVEN_ICON_ZVM_UNIT_EMPTY = "AB_INVEN_ICON_ZVM_UNIT_EMPTY";
    const string UNIT_MINI_MAP_FACE_BUNDLE_NAME = "AB_UNIT_MINI_MAP_FACE";

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMUnitTempletBase? cZVMUnitTempletBase)
    {
        // The null test stands first so that a missing templet does not also log the "Wrong type"
        // warning.
        if (cZVMUnitTempletBase is null || IsSkeleton(type))
        {
            return null;
        }

        // ResourceOf gives null just for a null templet, which has been ruled out above.
        var name = ResourceOf(type, cZVMUnitTempletBase)!;
        var sprite = LoadSprite(name);
        // A missing face card is passed over in silence, while a missing icon is logged with the
        // unit it belongs to. Callers get null in both cases.
        if (sprite is null && type != eUnitResourceType.FACE_CARD)
        {
            Log.Error($"UnitIconSprite {name.m_AssetName}(From UnitStrID {cZVMUnitTempletBase.m_UnitStrID}) not found");
        }

        return sprite;
    }

    /// <summary>
    /// Fails quietly, without trying the unit's picture; WithSkin does the logging and the
    /// fallback. Callers that come here directly, as skin rewards do, must cope with null.
    /// </summary>
    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMSkinTemplet? cZVMSkinTemplet) =>
        cZVMSkinTemplet is null || IsSkeleton(type) ? null : LoadSprite(ResourceOf(type, cZVMSkinTemplet));

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMOperator? cZVMOperator) =>
        GetorLoadUnitSprite(type, ZVMUnitManager.GetUnitTempletBase(cZVMOperator));

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMUnitData? cZVMUnitData) =>
        WithSkin(type, ZVMSkinManager.GetSkinTemplet(cZVMUnitData), ZVMUnitManager.GetUnitTempletBase(cZVMUnitData));

    /// <summary>
    /// A skin of another unit is ignored by the overload this calls, so a mismatched pair shows the
    /// unit's own picture.
    /// </summary>
    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, int unitID, int skinID) =>
        GetorLoadUnitSprite(type, ZVMUnitTempletBase.Find(unitID), skinID);

    /// <summary>Only a skin made for exactly this unit counts.</summary>
    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMUnitTempletBase? cZVMUnitTempletBase, int skinID) =>
        WithSkin(
            type,
            ZVMSkinManager.GetSkinTemplet(skinID) is { } skin && skin.m_SkinEquipUnitID == cZVMUnitTempletBase?.m_UnitID ? skin : null,
            cZVMUnitTempletBase
        );

    /// <summary>
    /// One picture is preloaded, not both: when the unit wears a skin, the unit's own is not
    /// requested here.
    /// </summary>
    public static void PreloadUnitResource(eUnitResourceType type, ZVMUnitData? cZVMUnitData, bool bAsync = true)
    {
        if (ZVMSkinManager.GetSkinTemplet(cZVMUnitData) is { } skin)
        {
            PreloadUnitResource(type, skin, bAsync);
        }
        else
        {
            PreloadUnitResource(type, ZVMUnitManager.GetUnitTempletBase(cZVMUnitData), bAsync);
        }
    }

    public static void PreloadUnitResource(eUnitResourceType type, ZVMSkinTemplet? cZVMSkinTemplet, bool bAsync = true) =>
        Preload(type, ResourceOf(type, cZVMSkinTemplet), bAsync);

    public static void PreloadUnitResource(eUnitResourceType type, ZVMUnitTempletBase? cZVMUnitTempletBase, bool bAsync = true) =>
        Preload(type, ResourceOf(type, cZVMUnitTempletBase), bAsync);

    /// <summary>The unit's picture, if it has been preloaded.</summary>
    public static ZVCAssetResourceData? GetUnitResource(eUnitResourceType type, ZVMUnitData? cZVMUnitData)
    {
        if (ZVMSkinManager.GetSkinTemplet(cZVMUnitData) is { } skin)
        {
            // Looks in the present cache and loads nothing. A skin picture that was preloaded
            // asynchronously is therefore missing until SwapResource, and asking earlier logs the
            // error below and tries the unit's entry.
            if (GetUnitResource(type, skin) is { } resource)
            {
                return resource;
            }

            Log.Error("Skin Unitresource get failed. fallback to base resource");
        }

        return GetUnitResource(type, ZVMUnitManager.GetUnitTempletBase(cZVMUnitData));
    }

    public static ZVCAssetResourceData? GetUnitResource(eUnitResourceType type, ZVMSkinTemplet? cZVMSkinTemplet) =>
        Kept(ResourceOf(type, cZVMSkinTemplet));

    public static ZVCAssetResourceData? GetUnitResource(eUnitResourceType type, ZVMUnitTempletBase? cZVMUnitTempletBase) =>
        Kept(ResourceOf(type, cZVMUnitTempletBase));

    /// <summary>
    /// Loads asynchronously by default, into the coming scene's cache, so
    /// GetAssetResourceUnitInvenIconEmpty finds it once SwapResource has run.
    /// </summary>
    public static void PreloadUnitInvenIconEmpty() =>
        LoadAssetResourceTemp<Sprite>(UNIT_INVEN_ICON_BUNDLE_NAME, UNIT_INVEN_ICON_ZVM_UNIT_EMPTY);

    public static ZVCAssetResourceData? GetAssetResourceUnitInvenIconEmpty() =>
        GetAssetResource(UNIT_INVEN_ICON_BUNDLE_NAME, UNIT_INVEN_ICON_ZVM_UNIT_EMPTY);

    /// <param name="bSub">The face of a unit that stands in for another.</param>
    public static Sprite? GetOrLoadMinimapFaceIcon(ZVMUnitTempletBase? cZVMUnitTempletBase, bool bSub = false) =>
        cZVMUnitTempletBase is null
            ? null
            : GetOrLoadMinimapFaceIcon(
                bSub && cZVMUnitTempletBase.m_MiniMapFaceNameSub.Length > 0
                    ? cZVMUnitTempletBase.m_MiniMapFaceNameSub
                    : cZVMUnitTempletBase.m_MiniMapFaceName
            );

    /// <summary>The unit's figure for maps of tiles, found by the name of its minimap face.</summary>
    public static Sprite? GetOrLoadMapFigure(string minimapFaceName) =>
        LoadSprite("AB_UNIT_MAP_FIGURE", minimapFaceName.Replace("MINI_MAP_FACE_", "MAP_FIGURE_", StringComparison.Ordinal));

    public static Sprite? GetOrLoadMinimapFaceIcon(string minimapFaceName) => LoadSprite(UNIT_MINI_MAP_FACE_BUNDLE_NAME, minimapFaceName);

    /// <summary>
    /// A null skin is the normal case and goes straight to the unit without a log entry. The error
    /// is for a skin that exists but gave no sprite; the unit's picture is then tried, and the
    /// result can still be null.
    /// </summary>
    static Sprite? WithSkin(eUnitResourceType type, ZVMSkinTemplet? skin, ZVMUnitTempletBase? unit)
    {
        if (skin is not null)
        {
            if (GetorLoadUnitSprite(type, skin) is { } sprite)
            {
                return sprite;
            }

            Log.Error("Skin Sprite load failed. fallback to base sprite");
        }

        return GetorLoadUnitSprite(type, unit);
    }

    /// <summary>
    /// Not a pure test: it logs a warning when it answers true, because its callers can return
    /// nothing but sprites and a skeleton is not one. Skeletons are opened with OpenSpineIllust or
    /// OpenSpineSD.
    /// </summary>
    static bool IsSkeleton(eUnitResourceType type)
    {
        if (type is not (eUnitResourceType.SPINE_ILLUST or eUnitResourceType.SPINE_SD))
        {
            return false;
        }

        Log.Warn("Wrong type");
        return true;
    }

    static ZVMAssetName? ResourceOf(eUnitResourceType type, ZVMUnitTempletBase? unit) =>
        unit is null ? null : ResourceOf(type, unit.m_FaceCardName, unit.m_InvenIconName, unit.m_SpineIllustName, unit.m_SpineSDName);

    static ZVMAssetName? ResourceOf(eUnitResourceType type, ZVMSkinTemplet? skin) =>
        skin is null ? null : ResourceOf(type, skin.m_FaceCardName, skin.m_InvenIconName, skin.m_SpineIllustName, skin.m_SpineSDName);

    /// <summary>
    /// Cards and icons lie together in shared bundles, while a skeleton's bundle bears its own
    /// name. The gray icon is a separate asset: an icon "X" becomes "X_GRAY" in AB_INVEN_ICON_UNIT.
    /// A type without a case counts as the ordinary inventory icon.
    /// </summary>
    static ZVMAssetName ResourceOf(eUnitResourceType type, string faceCard, string invenIcon, string illustration, string figure) =>
        type switch
        {
            eUnitResourceType.FACE_CARD => new(UNIT_FACE_CARD_BUNDLE_NAME, faceCard),
            eUnitResourceType.INVEN_ICON_GRAY => new(UNIT_INVEN_ICON_BUNDLE_NAME, invenIcon + "_GRAY"),
            eUnitResourceType.SPINE_ILLUST => new(illustration, illustration),
            eUnitResourceType.SPINE_SD => new(figure, figure),
            _ => new(UNIT_INVEN_ICON_BUNDLE_NAME, invenIcon),
        };

    static void Preload(eUnitResourceType type, ZVMAssetName? name, bool bAsync)
    {
        // The "or" joins two patterns for type, so the null test covers both skeleton types. A
        // null name goes to the other branch, where Preload skips it.
        if (name is not null && type is eUnitResourceType.SPINE_ILLUST or eUnitResourceType.SPINE_SD)
        {
            // Skeletons are opened as Layout, the rest as Sprite. The cache key is bundle and
            // asset without the class, so whichever class opens an entry first decides what it
            // holds.
            LoadAssetResourceTemp<Layout>(name);
        }
        else
        {
            Preload(name, bAsync);
        }
    }
}
