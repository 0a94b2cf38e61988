namespace Veltrane.Client;

/// <summary>The house with its floors, from which one enters the rooms.</summary>
// TODO(ZVCUIOfficeMapFront): a first version, which only leads into the lounge
[ScreenLayout("ab_ui_office", "AB_UI_OFFICE_MAP_UI_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIOfficeMapFront : SingleScreen<ZVCUIOfficeMapFront>
{
    const int Lounge = 1;

    public ZVCUIComStateButton m_btnLounge = null!;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "사옥 미니맵";

    public void Open() => UIOpened();

    protected override void InitUI()
    {
        ZVCUtil.SetButtonClickDelegate(m_btnLounge, static () => ZVCUIOffice.Instance?.Open(Lounge));
        Object.Hide();
    }
}
