namespace Veltrane.Client;

/// <summary>Asks by how many steps to raise a capacity, and names their price. The caller sends the request.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_INVENTORY_ADD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupInventoryAdd : Popup<ZVCPopupInventoryAdd>, IScroll
{
    public delegate void OnClickOK(int steps);

    /// <summary>A capacity; of no kind where it is not an inventory's.</summary>
    public record struct SliderInfo(ZVM_INVENTORY_EXPAND_TYPE inventoryType, int increaseCount, int maxCount, int currentCount);

    SliderInfo capacity;
    int steps;

    /// <summary>The price of one step.</summary>
    int m_iRequiredResourceCount;
    bool m_bShowResource;
    OnClickOK? m_dOnClickOK;

    public Label m_lbTopText = null!;
    public Label m_lbInfoText = null!;
    public Label m_lbCurrentCount = null!;
    public Label m_lbNextCount = null!;
    public Label m_lbAddCount = null!;
    public Label m_lbPlusText = null!;
    public Label m_lbMinusText = null!;
    public Slider m_sliderGauge = null!;
    public ZVCUIItemCostSlot m_ItemCostSlot = null!;
    public ZVCUIComStateButton m_sbtnPlusButton = null!;
    public ZVCUIComStateButton m_sbtnMinusButton = null!;
    public ZVCUIComStateButton m_sbtnOkButton = null!;
    public ZVCUIComStateButton m_sbtnCancleButton = null!;
    public ZVCUIComStateButton m_sbtnCloseButton = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => m_bShowResource ? ZVCUIUpsideMenu.eMode.ResourceOnly : base.eUpsideMenuMode;

    int StepsThatFit => capacity.increaseCount > 0 ? (capacity.maxCount - capacity.currentCount) / capacity.increaseCount : 0;

    public void Open(
        string title,
        string description,
        SliderInfo sliderInfo,
        int requiredItemCount,
        int requiredItemID,
        OnClickOK? onClickOK,
        bool showResource = false
    )
    {
        if (ZVCScenManager.CurrentUserData() is null)
        {
            return;
        }

        (capacity, m_dOnClickOK, m_bShowResource) = (sliderInfo, onClickOK, showResource);
        m_iRequiredResourceCount = capacity.currentCount < capacity.maxCount ? requiredItemCount : 0;
        (m_lbTopText.Text, m_lbInfoText.Text, m_lbCurrentCount.Text) = (title, description, $"{capacity.currentCount}");
        (m_lbMinusText.Text, m_lbPlusText.Text) = ($"-{capacity.increaseCount}", $"+{capacity.increaseCount}");
        m_ItemCostSlot.SetData(requiredItemID, m_iRequiredResourceCount);
        (m_sliderGauge.WholeNumbers, m_sliderGauge.Max, m_sliderGauge.Min) = (true, Math.Max(StepsThatFit, 1), 1);
        SetSteps(1);
        SetAdButtonState();
        SetMoveButtonState();
        m_sbtnOkButton.SetLock(StepsThatFit < 1);
        UIOpened();
    }

    public void OnScroll(PointerEventData eventData) => SetSteps(steps + Input.WheelStep);

    protected override void InitUI()
    {
        Bind(m_sbtnPlusButton, () => SetSteps(steps + 1), HotkeyEventType.Plus);
        Bind(m_sbtnMinusButton, () => SetSteps(steps - 1), HotkeyEventType.Minus);
        Bind(m_sbtnOkButton, OnOk, HotkeyEventType.Confirm);
        Bind(m_sbtnCancleButton, Close);
        Bind(m_sbtnCloseButton, Close);
        Bind(m_sbtnAdOnButton, () => CloseThen(() => ZVCAdManager.WatchInventoryRewardAd(capacity.inventoryType)));
        Bind(m_sbtnMoveButton, OnClickMove);
        ZVCUtil.SetSliderValueChangedDelegate(m_sliderGauge, value => SetSteps((int)MathF.Round(value)));
    }

    void SetSteps(int wanted)
    {
        steps = Math.Clamp(wanted, 1, Math.Max(StepsThatFit, 1));
        var raised = Math.Min(capacity.maxCount, capacity.currentCount + (steps * capacity.increaseCount));
        var next = Math.Max(raised, capacity.currentCount);
        (m_lbNextCount.Text, m_lbAddCount.Text) = ($"{next}", $"+{next - capacity.currentCount}");
        m_sliderGauge.Value = steps;
        m_ItemCostSlot.SetCount(steps * m_iRequiredResourceCount, Holdings.Count(m_ItemCostSlot.ItemID));
    }

    void OnOk()
    {
        var price = (m_ItemCostSlot.ItemID, steps * m_iRequiredResourceCount);
        if (!Bill.CanPay(price))
        {
            CloseThen(() => Bill.OfferMissing(price));
        }
        else if (StepsThatFit > 0)
        {
            CloseThen(() => m_dOnClickOK?.Invoke(steps));
        }
    }
}
