using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>Asks for a number of items on the way to a target, such as a delivery.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_ITEM_SLIDER", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupItemSlider : Popup<ZVCPopupItemSlider>, IScroll
{
    int m_minValue;
    int m_maxValue = 1;
    int m_destMax;
    int m_currentValue;
    bool m_bShowCount;
    Action<int>? dOnConfirm;
    SlotData m_originalSlotData = new();

    public Label m_lbTitle = null!;
    public Label m_lbDescription = null!;
    public ZVCUISlot m_Slot = null!;
    public Label m_lbHaveCount = null!;
    public Label m_lbCurrentCount = null!;
    public Slider m_Slider = null!;
    public SceneObject m_objGauge = null!;
    public ZVCUIComStateButton m_csbtnPlus = null!;
    public ZVCUIComStateButton m_csbtnMinus = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;

    /// <param name="itemSlotData">With the count that one step stands for.</param>
    public void Open(
        string title,
        string desc,
        SlotData itemSlotData,
        int minValue,
        int maxValue,
        int destMax,
        bool bShowHaveCount,
        Action<int>? onConfirm,
        int currentValue = 1
    )
    {
        (m_lbTitle.Text, m_lbDescription.Text) = (title, desc);
        (m_minValue, m_maxValue, m_destMax) = (minValue, Math.Max(minValue, maxValue), destMax);
        (dOnConfirm, m_originalSlotData) = (onConfirm, itemSlotData);
        m_bShowCount = bShowHaveCount && itemSlotData.eType == eSlotMode.ItemMisc;
        m_lbHaveCount.Object.SetActive(bShowHaveCount);
        m_lbHaveCount.Text = ZVCStringTable.GetString("SI_DP_TOOLTIP_QUANTITY_ONE_PARAM", Holdings.Count(itemSlotData.ID));
        (m_Slider.WholeNumbers, m_Slider.Max, m_Slider.Min) = (true, m_maxValue, m_minValue);
        m_objGauge.SetActive(maxValue > 1);
        UpdateValue(currentValue);
        UIOpened();
    }

    public void OnScroll(PointerEventData eventData) => UpdateValue(m_currentValue + Input.WheelStep);

    protected override void InitUI()
    {
        m_Slot.Init();
        Bind(m_csbtnPlus, () => UpdateValue(m_currentValue + 1), HotkeyEventType.Plus);
        Bind(m_csbtnMinus, () => UpdateValue(m_currentValue - 1), HotkeyEventType.Minus);
        Bind(m_csbtnConfirm, () => CloseThen(() => dOnConfirm?.Invoke(m_currentValue)), HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
        Bind(m_csbtnClose, Close);
        ZVCUtil.SetSliderValueChangedDelegate(m_Slider, value => UpdateValue((int)value));
    }

    void UpdateValue(int value)
    {
        m_currentValue = Math.Clamp(value, m_minValue, m_maxValue);
        var shown = m_originalSlotData with { Count = m_originalSlotData.Count * m_currentValue };
        m_Slot.SetMiscItemData(shown, bShowName: false, m_bShowCount, bEnableLayoutElement: false, null);
        m_Slot.SetOnClickAction(SlotClickType.Tooltip);
        m_lbCurrentCount.Text = $"{m_currentValue:N0}/{m_destMax:N0}";
        m_Slider.Value = m_currentValue;
    }
}
