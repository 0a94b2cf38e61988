/*
 * Lists the substitutions for a purchase and continues with it once the player agrees. Open takes
 * the pairs and the action to continue with; the pooled rows then read m_lstSubstituteData by
 * index. Cancelling closes the window without running the action.
 */
namespace Veltrane.Client;

/// <summary>Before a purchase: what the player has already, and what would come in its place.</summary>
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BUY_PACKAGE_SUBSTITUDE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopCustomPackageSubstitude : Popup<ZVCPopupShopCustomPackageSubstitude>
{
    List<ZVCShopManager.ShopRewardSubstituteData> m_lstSubstituteData = [];

    public ZVCPopupShopCustomPackageSubstitudeSlot m_pfbSlot = null!;
    public LoopingList m_srContent = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;

    public void Open(List<ZVCShopManager.ShopRewardSubstituteData> substitutes, Action onConfirm)
    {
        // With nothing to substitute there is nothing to ask, so the action runs at once and no
        // window opens.
        if (substitutes.Count == 0)
        {
            onConfirm();
            return;
        }

        m_lstSubstituteData = substitutes;
        // Bound on each opening rather than in InitUI, because the action differs from one
        // purchase to the next.
        Bind(m_csbtnConfirm, () => CloseThen(onConfirm), HotkeyEventType.Confirm);
        UIOpened();
        m_srContent.TotalCount = substitutes.Count;
        m_srContent.PrepareCells();
        m_srContent.JumpTo(0);
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCPopupShopCustomPackageSubstitudeSlot>(
            m_srContent,
            m_pfbSlot,
            (row, index) => row.SetData(m_lstSubstituteData[index])
        );
        ZVCUtil.SetScrollHotKey(m_srContent);
        Bind(m_csbtnCancel, Close);
    }
}
