namespace Veltrane.Client;

/// <summary>Where a unit's battle figure is found. Of a unit with several bodies, all but the first may have another.</summary>
readonly record struct FigureName(string Bundle, string Asset, string Material)
{
    public static FigureName? Of(ZVMUnitData? unit, bool isSub) =>
        Of(ZVMSkinManager.GetSkinTemplet(unit), isSub) ?? Of(ZVMUnitManager.GetUnitTempletBase(unit), isSub);

    public static FigureName? Of(ZVMUnitTempletBase? unit, bool isSub) =>
        unit is null ? null
        : isSub && unit.m_SpriteNameSub.Length > 0 ? new(unit.m_SpriteBundleNameSub, unit.m_SpriteNameSub, unit.m_SpriteMaterialNameSub)
        : new(unit.m_SpriteBundleName, unit.m_SpriteName, unit.m_SpriteMaterialName);

    public static FigureName? Of(ZVMSkinTemplet? skin, bool isSub) =>
        skin is null ? null
        : isSub && skin.m_SpriteNameSub.Length > 0 ? new(skin.m_SpriteBundleNameSub, skin.m_SpriteNameSub, skin.m_SpriteMaterialNameSub)
        : new(skin.m_SpriteBundleName, skin.m_SpriteName, skin.m_SpriteMaterialName);

    public ZVCASUnitSpineSprite? Open(ZVM_OBJECT_POOL_TYPE kind, bool isAsync)
    {
        var sprite = BattleStage.Pool?.OpenObj(kind, Bundle, Asset, isAsync) as ZVCASUnitSpineSprite;
        sprite?.SetReplaceMatResource(Bundle, Material, isAsync);
        sprite?.SetOverrideMaterial();
        return sprite;
    }
}
