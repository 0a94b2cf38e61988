/*
 * Fills a confirmation popup with a preset's title, description and picture, and fits the picture
 * into the limit area without distorting it. Open does all of it in one pass and calls UIOpened
 * last, when texts, buttons and sizes are set.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows a preset before it is loaded or written over.</summary>
[ScreenLayout("ab_ui_zvm_ui_user_info", "ZVM_UI_USER_INFO_LOBBY_CHANGE_PREVIEW", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupChangeLobbyPreview : Popup<ZVCUIPopupChangeLobbyPreview>
{
    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_rtPreviewLimit = null!;
    public SceneObject m_rtPreviewBG = null!;
    public Image m_imgPreview = null!;
    public SceneObject m_objPreviewNotExist = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public float m_fPadding = 27.5f;

    public override string MenuName => "Preset preview";

    public void Open(int index, string title, string picturePath, string description, Action<int> onConfirm)
    {
        Object.Show();
        (m_lbTitle.Text, m_lbDesc.Text) = (title, description);
        Bind(m_csbtnOK, () => CloseThen(() => onConfirm(index)), HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
        // A missing file gives null, and the checks below then show the "not exist" object instead
        // of the framed picture.
        var picture = m_imgPreview.Sprite = File.Exists(picturePath) ? ZVCResourceUtility.LoadNewSprite(picturePath) : null;
        m_rtPreviewBG.SetActive(picture is not null);
        m_objPreviewNotExist.SetActive(picture is null);
        if (picture is not null)
        {
            // The padding counts on both sides of each axis, so 27.5 takes 55 from width and
            // height.
            var border = new Vector2(2 * m_fPadding);
            // The smaller scale wins, so both sides fit. With a limit of 855 x 505, 800 x 450
            // remain inside the border; a 1600 x 1200 picture has scales 0.5 and 0.375, becomes
            // 600 x 450, and its frame 655 x 505.
            var scales = (m_rtPreviewLimit.Size - border) / picture.Size;
            m_rtPreviewBG.SizeDelta = (picture.Size * Math.Min(scales.X, scales.Y)) + border;
        }

        UIOpened();
    }
}
