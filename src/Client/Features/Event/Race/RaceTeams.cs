/*
 * Finds the figure name, face card or illustration that goes with an image type and an id from the
 * race's table. Each public method tries SkinOf first and falls back to UnitOf; as both compare
 * the type with "SKIN", an id is looked up in one table only.
 */
namespace Veltrane.Client;

/// <summary>The runners, as the race's table names them: the image type says whether the id is a skin's or a unit's.</summary>
static class RaceTeams
{
    const string Skin = "SKIN";

    public static string GetSDUnitName(string imageType, int id) =>
        (SkinOf(imageType, id)?.m_SpineSDName ?? UnitOf(imageType, id)?.m_SpineSDName) ?? "";

    public static Sprite? GetFaceCard(string imageType, int id) =>
        SkinOf(imageType, id) is { } skin
            ? ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, skin)
            : ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, UnitOf(imageType, id));

    public static ZVCASUIUnitIllust? OpenIllust(string imageType, int id) =>
        SkinOf(imageType, id) is { } skin
            ? ZVCResourceUtility.OpenSpineIllust(skin)
            : ZVCResourceUtility.OpenSpineIllust(UnitOf(imageType, id));

    public static void ShowIn(ZVCUICharacterView view, string imageType, int id)
    {
        if (SkinOf(imageType, id) is { } skin)
        {
            view.SetCharacterIllust(skin, bEnableBackground: false);
        }
        else
        {
            view.SetCharacterIllust(UnitOf(imageType, id), bEnableBackground: false);
        }
    }

    static ZVMSkinTemplet? SkinOf(string imageType, int id) => imageType == Skin ? ZVMSkinManager.GetSkinTemplet(id) : null;

    /// <summary>
    /// Null for the skin type, so an unknown skin id is not taken for a unit with the same number;
    /// GetSDUnitName then gives an empty name.
    /// </summary>
    static ZVMUnitTempletBase? UnitOf(string imageType, int id) => imageType == Skin ? null : ZVMUnitManager.GetUnitTempletBase(id);
}
