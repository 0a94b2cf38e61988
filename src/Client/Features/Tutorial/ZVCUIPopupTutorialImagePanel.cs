namespace Veltrane.Client;

/// <summary>The pages of one article of the handbook, without the rest of it.</summary>
[ScreenLayout("ab_ui_zvm_ui_tutorial", "ZVM_UI_POPUP_IMAGE_TUTORIAL", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupTutorialImagePanel : Popup<ZVCUIPopupTutorialImagePanel>
{
    GuidePages? pages;
    Action? dOnClose;

    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComDragSelectablePanel m_UIComDragPanel = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_TUTORIAL_IMAGE");

    public void Open(int guideID, Action? onClose = null) => Open(ZVCGuideTemplet.Find(guideID), onClose);

    public void Open(ZVCGuideTemplet? guide, Action? onClose = null) => Open(guide, "GuideTemplet not found", onClose);

    public void Open(string guideStrID, Action? onClose = null) =>
        Open(ZVCGuideTemplet.Find(guideStrID), $"GuideTemplet {guideStrID} not found", onClose);

    public override void CloseInternal()
    {
        pages?.ClearBannerData();
        base.CloseInternal();
        (var closed, dOnClose) = (dOnClose, null);
        closed?.Invoke();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        pages = new GuidePages(m_UIComDragPanel);
    }

    void Open(ZVCGuideTemplet? guide, string whereMissing, Action? onClose)
    {
        if (guide is null)
        {
            Log.Error(whereMissing);
            onClose?.Invoke();
            return;
        }

        dOnClose = onClose;
        UIOpened();
        pages?.Show(guide.lstImages, 0);
    }
}
