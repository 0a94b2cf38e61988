/*
 * Builds a skin from its Lua row in two passes. LoadRequired reads the fields that a skin cannot
 * do without, and a single failed read drops the row. LoadOptional then fills the remaining
 * fields, and nothing it finds or misses can make the load fail.
 */
namespace Veltrane.Model;

public sealed partial class ZVMSkinTemplet
{
    /// <summary>
    /// The overload that ZVMSkinManager hands to the templet container as its row loader; it keeps
    /// the contents version check on.
    /// </summary>
    public static ZVMSkinTemplet? LoadFromLUA(ZVMLua cZVMLua) => LoadFromLUA(cZVMLua, bIgnoreContentVersion: false);

    /// <summary>
    /// Ignoring the contents version lifts that one check only. The required fields must still be
    /// complete.
    /// </summary>
    public static ZVMSkinTemplet? LoadFromLUA(ZVMLua cZVMLua, bool bIgnoreContentVersion)
    {
        if (!bIgnoreContentVersion && !ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMSkinTemplet();
        if (!templet.LoadRequired(cZVMLua))
        {
            return null;
        }

        templet.LoadOptional(cZVMLua);
        return templet;
    }

    /// <summary>
    /// Joined with &amp; so that each field is read even after a failure. A failed load can leave
    /// the object partly filled, which is why the caller drops it instead of going on to the
    /// optional fields.
    /// </summary>
    bool LoadRequired(ZVMLua lua) =>
        lua.GetData("m_SkinID", ref m_SkinID)
        & lua.GetData("m_SkinEquipUnitID", ref m_SkinEquipUnitID)
        & lua.GetData("m_SkinDesc", ref m_SkinDesc)
        & lua.GetData("m_Title", ref m_Title)
        & lua.GetData("m_SkinStrID", ref m_SkinStrID)
        & lua.GetData("m_SkinGrade", out m_SkinGrade)
        & lua.GetData("m_bLimited", ref m_bLimited)
        & lua.GetData("m_bEffect", ref m_bEffect)
        & lua.GetData("m_SkinSkillCutIn", out m_SkinSkillCutIn)
        & lua.GetData("m_SpriteBundleName", ref m_SpriteBundleName)
        & lua.GetData("m_SpriteName", ref m_SpriteName)
        & lua.GetData("m_FaceCardName", ref m_FaceCardName)
        & lua.GetData("m_SpineIllustName", ref m_SpineIllustName)
        & lua.GetData("m_SpineSDName", ref m_SpineSDName)
        & lua.GetData("m_InvenIconName", ref m_InvenIconName);

    void LoadOptional(ZVMLua lua)
    {
        // The results are ignored on purpose here: the last argument is the value for a field that
        // the row lacks, such as no return item or not excluded.
        lua.GetData("m_ReturnItemID", out m_ReturnItemId, 0);
        lua.GetData("m_ReturnItemCount", out m_ReturnItemCount, 0);
        lua.GetData("m_OpenTag", out m_OpenTag, "");
        lua.GetData("m_VoiceBundleName", out m_VoiceBundleName, "");
        lua.GetData("m_SpriteMaterialName", out m_SpriteMaterialName, "");
        lua.GetData("m_SpriteBundleNameSub", out m_SpriteBundleNameSub, "");
        lua.GetData("m_SpriteNameSub", out m_SpriteNameSub, "");
        lua.GetData("m_SpriteMaterialNameSub", out m_SpriteMaterialNameSub, "");
        lua.GetData("m_HyperSkillCutin", out m_HyperSkillCutin, "");
        lua.GetData("m_CutscenePurchase", out m_CutscenePurchase, "");
        lua.GetData("m_CutsceneLifetime_start", out m_CutsceneLifetime_start, "");
        lua.GetData("m_CutsceneLifetime_end", out m_CutsceneLifetime_end, "");
        lua.GetData("m_CutsceneLifetime_BG", out m_CutsceneLifetime_BG, "");
        lua.GetData("m_bExclude", out m_bExclude, false);
    }
}
