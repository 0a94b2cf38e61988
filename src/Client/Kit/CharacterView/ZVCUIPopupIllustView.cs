using System.Numerics;

namespace Veltrane.Client;

/// <summary>An illustration alone on the screen, to be moved and zoomed.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_info", "ZVM_UI_POPUP_ILLUST_VIEW_PC", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupIllustView : Popup<ZVCUIPopupIllustView>
{
    public ZVCUICharacterView m_characterView = null!;
    public Animator m_animator = null!;
    public SceneObject m_unitRoot = null!;
    public SceneObject m_content = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public Vector2 m_vecPositionShip;
    public Vector2 m_vecPositionUnit;

    public override string MenuName => "ILLUST VIEW";

    public void Open(ZVMUnitData? unit) => Open(ZVMUnitManager.GetUnitTempletBase(unit), view => view.SetCharacterIllust(unit));

    public void Open(ZVMOperator? operatorData) =>
        Open(ZVMUnitTempletBase.Find(operatorData?.id ?? 0), view => view.SetCharacterIllust(operatorData));

    public void Open(ZVMUnitTempletBase? unitTempletBase) => Open(unitTempletBase, view => view.SetCharacterIllust(unitTempletBase));

    public void Open(ZVMSkinTemplet skinTemplet) => Open(isShip: false, view => view.SetCharacterIllust(skinTemplet));

    public override void CloseInternal()
    {
        m_characterView.CleanUp();
        Object.Hide();
    }

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        ZoomKeys.ShowHints(hotkey, Object);
        return false;
    }

    public override void OnHotkeyHold(HotkeyEventType hotkey) =>
        ZoomKeys.Hold(hotkey, pinch => m_characterView.OnPinchZoom(Vector2.Zero, pinch));

    protected override void InitUI()
    {
        m_characterView.Init();
        m_characterView.SetMode(ZVCUICharacterView.eMode.CharacterView, bAnimate: false);
        // The outro's last event closes the popup.
        ZVCUtil.SetBindFunction(m_btnClose, () => m_animator.Play("ZVM_UI_POPUP_ILLUST_VIEW_OUTRO"));
    }

    void Open(ZVMUnitTempletBase? templet, Action<ZVCUICharacterView> show)
    {
        if (templet is not null)
        {
            Open(templet.IsShip(), show);
        }
    }

    void Open(bool isShip, Action<ZVCUICharacterView> show)
    {
        Object.Show();
        m_unitRoot.AnchoredPosition = isShip ? m_vecPositionShip : m_vecPositionUnit;
        show(m_characterView);
        (m_content.AnchoredPosition, m_content.LocalScale) = (Vector2.Zero, Vector3.One);
        UIOpened();
    }
}
