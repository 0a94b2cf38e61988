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
        if (cZVMUnitTempletBase is null || IsSkeleton(type))
        {
            return null;
        }

        var name = SpriteOf(type, cZVMUnitTempletBase.m_FaceCardName, cZVMUnitTempletBase.m_InvenIconName);
        var sprite = LoadSprite(name);
        if (sprite is null && type != eUnitResourceType.FACE_CARD)
        {
            Log.Error($"UnitIconSprite {name.m_AssetName}(From UnitStrID {cZVMUnitTempletBase.m_UnitStrID}) not found");
        }

        return sprite;
    }

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMSkinTemplet? cZVMSkinTemplet) =>
        cZVMSkinTemplet is null || IsSkeleton(type)
            ? null
            : LoadSprite(SpriteOf(type, cZVMSkinTemplet.m_FaceCardName, cZVMSkinTemplet.m_InvenIconName));

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMOperator? cZVMOperator) =>
        GetorLoadUnitSprite(type, ZVMUnitManager.GetUnitTempletBase(cZVMOperator));

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMUnitData? cZVMUnitData) =>
        WithSkin(type, ZVMSkinManager.GetSkinTemplet(cZVMUnitData), ZVMUnitManager.GetUnitTempletBase(cZVMUnitData));

    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, int unitID, int skinID) =>
        GetorLoadUnitSprite(type, ZVMUnitTempletBase.Find(unitID), skinID);

    /// <summary>Only a skin made for exactly this unit counts.</summary>
    public static Sprite? GetorLoadUnitSprite(eUnitResourceType type, ZVMUnitTempletBase? cZVMUnitTempletBase, int skinID) =>
        WithSkin(
            type,
            ZVMSkinManager.GetSkinTemplet(skinID) is { } skin && skin.m_SkinEquipUnitID == cZVMUnitTempletBase?.m_UnitID ? skin : null,
            cZVMUnitTempletBase
        );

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

    public static void PreloadUnitResource(eUnitResourceType type, ZVMSkinTemplet? cZVMSkinTemplet, bool bAsync = true)
    {
        if (cZVMSkinTemplet is { } skin)
        {
            Preload(type, skin.m_FaceCardName, skin.m_InvenIconName, skin.m_SpineIllustName, skin.m_SpineSDName, bAsync);
        }
    }

    public static void PreloadUnitResource(eUnitResourceType type, ZVMUnitTempletBase? cZVMUnitTempletBase, bool bAsync = true)
    {
        if (cZVMUnitTempletBase is { } unit)
        {
            Preload(type, unit.m_FaceCardName, unit.m_InvenIconName, unit.m_SpineIllustName, unit.m_SpineSDName, bAsync);
        }
    }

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

    public static Sprite? GetOrLoadMinimapFaceIcon(string minimapFaceName) => LoadSprite(UNIT_MINI_MAP_FACE_BUNDLE_NAME, minimapFaceName);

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

    static bool IsSkeleton(eUnitResourceType type)
    {
        if (type is not (eUnitResourceType.SPINE_ILLUST or eUnitResourceType.SPINE_SD))
        {
            return false;
        }

        Log.Warn("Wrong type");
        return true;
    }

    static ZVMAssetName SpriteOf(eUnitResourceType type, string faceCard, string invenIcon) =>
        type switch
        {
            eUnitResourceType.FACE_CARD => new(UNIT_FACE_CARD_BUNDLE_NAME, faceCard),
            eUnitResourceType.INVEN_ICON_GRAY => new(UNIT_INVEN_ICON_BUNDLE_NAME, invenIcon + "_GRAY"),
            _ => new(UNIT_INVEN_ICON_BUNDLE_NAME, invenIcon),
        };

    static void Preload(eUnitResourceType type, string faceCard, string invenIcon, string illustration, string figure, bool bAsync)
    {
        switch (type)
        {
            case eUnitResourceType.SPINE_ILLUST:
                LoadAssetResourceTemp<Layout>(illustration, illustration);
                break;
            case eUnitResourceType.SPINE_SD:
                LoadAssetResourceTemp<Layout>(figure, figure);
                break;
            default:
                LoadAssetResourceTemp<Sprite>(SpriteOf(type, faceCard, invenIcon), bAsync);
                break;
        }
    }
}
