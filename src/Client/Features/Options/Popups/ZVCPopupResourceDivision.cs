namespace Veltrane.Client;

/// <summary>How much of each premium item was paid for, and how much was given.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAME_OPTION", "ZVM_UI_GAME_OPTION_RESOURCE_DIVISION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupResourceDivision : Popup<ZVCPopupResourceDivision>
{
    static readonly int[] items = [ZVMMain.IMI_PACKAGE_MEDAL, ZVMMain.IMI_QUARTZ, ZVMMain.IMI_ITEM_MISC_CONTRACT_DOC_CLASSIFIED];

    public ZVCUIComStateButton m_csbtnBG = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;

    // One of each for every item.
    public Image[] m_Icons = [];
    public Label[] m_PaidCounts = [];
    public Label[] m_FreeCounts = [];

    public override string MenuName => "Resource Division";

    public void Open()
    {
        var inventory = ZVCScenManager.CurrentUserData()?.m_InventoryData;
        foreach (var (row, item) in items.Index())
        {
            m_Icons[row].Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(item);
            m_PaidCounts[row].Text = $"{inventory?.GetCountMiscItem(item, true) ?? 0}";
            m_FreeCounts[row].Text = $"{inventory?.GetCountMiscItem(item, false) ?? 0}";
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnBG, Close);
        Bind(m_csbtnConfirm, Close, HotkeyEventType.Confirm);
    }
}
