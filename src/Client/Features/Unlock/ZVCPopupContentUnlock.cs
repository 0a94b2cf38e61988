/*
 * Shows one newly opened content with its picture, texts and icon, and closes once
 * m_fAutoCloseTime has passed. Open stores the callback and has Fill set the widgets; when Fill
 * answers false, because the thing is missing or switched off by tag, the popup is never
 * presented. Either way ends in ForceClose, which runs the callback, so a caller can open the next
 * content from there.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Announces something that has opened, and goes by itself.</summary>
[ScreenLayout("ab_ui_zvm_ui_unlock", "ZVM_UI_POPUP_CONTENT_UNLOCK", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupContentUnlock : Popup<ZVCPopupContentUnlock>
{
    const string TEXTURE_ASSET_BUNDLE_NAME = "AB_UI_ZVM_UI_POPUP_CONTENT_UNLOCK_TEXTURE";
    const string UI_VC_TEXTURE_ASSET_NAME = "ZVM_UI_CONTENTS_UNLOCK_VELTRANECASE";

    public Image m_imgMain = null!;
    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_objVeltraneCaseParent = null!;
    public Image m_imgVeltraneCaseUnit = null!;
    public SceneObject m_objEpisodeParent = null!;
    public Label m_lbEpisodeTitle = null!;
    public Label m_lbEpisodeName = null!;
    public SceneObject m_objActParent = null!;
    public Label m_lbActNum = null!;
    public SceneObject m_objNormalIconParent = null!;
    public SceneObject m_objSpecialIconParent = null!;
    public Image m_imgSpecialIcon = null!;
    /// <summary>
    /// Compared with the sum of Time.Delta and has to be exceeded, so at exactly 3 the popup stays
    /// for another frame.
    /// </summary>
    public float m_fAutoCloseTime = 3;

    Action? dOnClose;
    float m_fDeltaTime;

    /// <param name="onClose">Runs at once for a content that cannot be shown, so that a queue of them never stalls.</param>
    public void Open(ZVCContentManager.ZVCUnlockableContent? content, Action? onClose)
    {
        (dOnClose, m_fDeltaTime) = (onClose, 0);
        // Fill may have changed some widgets before it answers false; ForceClose hides them, and
        // neither UIOpened nor the sound is reached.
        if (content is null || !Fill(content))
        {
            ForceClose();
            return;
        }

        UIOpened();
        ZVCSoundManager.PlaySound("FX_UI_DECK_SLOT_OPEN", 1, 0, 0);
    }

    public override void CloseInternal() => ForceClose();

    public void ForceClose()
    {
        // The callback is taken out of its field before it runs. It may call Open for the next
        // content, which stores a callback of its own, and clearing the field afterwards would
        // lose that one. A second call finds null and runs nothing.
        Object.Hide();
        (var onClose, dOnClose) = (dOnClose, null);
        onClose?.Invoke();
    }

    protected override void OnFrame()
    {
        m_fDeltaTime += Time.Delta;
        // The time counts on after closing; IsOpen keeps the popup from being closed again.
        if (IsOpen && m_fDeltaTime > m_fAutoCloseTime)
        {
            Close();
        }
    }

    /// <summary>
    /// A missing name gives null without a load, and null stands for no picture.
    /// </summary>
    static Sprite? SpriteOf(string bundle, string? name) =>
        string.IsNullOrEmpty(name) ? null : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(bundle, name, tryParseAssetName: true);

    bool Fill(ZVCContentManager.ZVCUnlockableContent content)
    {
        var type = content.m_eContentsType;
        var icon = SpriteOf(content.m_PopupIconAssetBundleName, content.m_PopupIconName);
        m_imgSpecialIcon.Sprite = icon;
        // One of the two icon frames is on: the special one if a sprite was found, else the normal
        // one.
        m_objSpecialIconParent.SetActive(icon is not null);
        m_objNormalIconParent.SetActive(icon is null);
        m_objVeltraneCaseParent.SetActive(type == ContentsType.VELTRANECASE_NEW_CHARACTER);
        m_objEpisodeParent.SetActive(type is ContentsType.ACT or ContentsType.EPISODE or ContentsType.DUNGEON);
        m_objActParent.SetActive(type == ContentsType.ACT);
        if (type == ContentsType.VELTRANECASE_NEW_CHARACTER)
        {
            // The value of a case content is looked up as a unit, and FillCase sets the main
            // picture and both texts itself, so the steps below are skipped.
            return FillCase(ZVMUnitManager.GetUnitTempletBase(content.m_ContentsValue));
        }

        SetImageSprite(m_imgMain, SpriteOf(TEXTURE_ASSET_BUNDLE_NAME, content.m_PopupImageName), bDisableIfSpriteNull: true);
        m_lbTitle.Text = GetString(content.m_PopupTitle);
        m_lbDesc.Text = GetString(content.m_PopupDesc);
        // ActiveSelf repeats the choice made by type above, so this has to come after SetActive.
        // For an act, episode or dungeon the value is looked up as a stage.
        return !m_objEpisodeParent.ActiveSelf || FillEpisode(ZVMStageTemplet.Find(content.m_ContentsValue));
    }

    bool FillEpisode(ZVMStageTemplet? stage)
    {
        // The pattern fails on a null anywhere along the way, so beyond it the stage and its
        // episode exist and are enabled.
        if (stage is not { EnableByTag: true, EpisodeTemplet: { subTemplet.EnableByTag: true } episode })
        {
            return false;
        }

        m_lbEpisodeTitle.Text = episode.GetEpisodeTitle();
        m_lbEpisodeName.Text = episode.GetEpisodeName();
        // An act that is not found leaves the label empty; its parent is shown for
        // ContentsType.ACT alone.
        m_lbActNum.Text = episode.GetActTemplets(stage.m_Difficulty).GetValueOrDefault(stage.ActId)?.GetActName() ?? "";
        return true;
    }

    bool FillCase(ZVMUnitTempletBase? unit)
    {
        if (unit is not { CollectionEnableByTag: true })
        {
            return false;
        }

        // The wording comes from the first general VELTRANECASE row, not from the content passed
        // to Open, and the unit's name is filled into its description. Without such a row the
        // title is the unit's name and the description stays empty.
        var texts = ZVMTempletContainer<ZVMContentUnlockTemplet>.Find(static row => row.m_eContentsType == ContentsType.VELTRANECASE);
        m_imgVeltraneCaseUnit.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, unit);
        SetImageSprite(m_imgMain, SpriteOf(TEXTURE_ASSET_BUNDLE_NAME, UI_VC_TEXTURE_ASSET_NAME), bDisableIfSpriteNull: true);
        m_lbTitle.Text = texts is null ? unit.GetUnitName() : GetString(texts.m_strPopupTitle);
        m_lbDesc.Text = texts is null ? "" : GetString(texts.m_strPopupDesc, unit.GetUnitName());
        return true;
    }
}
