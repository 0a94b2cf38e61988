namespace Veltrane.Client;

/// <summary>Where somebody's story takes place: behind their profile and their lifetime contract.</summary>
static class StoryPlaces
{
    /// <summary>The bundle of names that come without one.</summary>
    const string Bundle = "ab_ui_zvm_ui_personnel_lifetime_sprite";

    /// <summary>A skin may have a place of its own.</summary>
    public static Sprite? Of(int unitID, int skinID)
    {
        var name = ZVMSkinManager.GetSkinTemplet(skinID) is { m_CutsceneLifetime_BG: { Length: > 0 } ofSkin }
            ? ofSkin
            : ZVCCollectionManager.GetUnitTemplet(unitID)?.m_CutsceneLifetime_BG;
        return name?.Split('@') switch
        {
            [var bundle, var picture] => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(bundle, picture),
            [{ Length: > 0 } picture] => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(Bundle, picture),
            _ => null,
        };
    }
}
