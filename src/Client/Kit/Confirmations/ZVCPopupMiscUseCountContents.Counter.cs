namespace Veltrane.Client;

public sealed partial class ZVCPopupMiscUseCountContents : IScroll
{
    // Seconds between two steps of a held button; each gap is the last one times the damping.
    const float PRESS_GAP_MAX = 0.35f;
    const float PRESS_GAP_MIN = 0.01f;
    const float DAMPING = 0.8f;
    const int FastStep = 5;

    float m_fDelay;
    float m_fHoldTime;

    /// <summary>The direction of the held button; 0: none is held.</summary>
    int m_iChangeValue;
    bool m_bWasHold;

    public ZVCUIComStateButton? m_btnCountMinus;
    public ZVCUIComStateButton? m_btnCountPlus;
    public ZVCUIComStateButton? m_btnCountMax;

    public void Init()
    {
        BindStep(m_btnCountMinus, -1, HotkeyEventType.Minus);
        BindStep(m_btnCountPlus, 1, HotkeyEventType.Plus);
        ZVCUtil.SetBindFunction(m_btnCountMax, () => SetCount(m_maxCount));
        m_ZVCUIItemSlot.Init();
    }

    public void OnScroll(PointerEventData eventData) => SetCount(m_useCount + Input.WheelStep);

    protected override void OnDeactivated() => m_iChangeValue = 0;

    protected override void OnFrame()
    {
        m_fHoldTime += Time.Delta;
        if (m_iChangeValue == 0 || m_fHoldTime < m_fDelay)
        {
            return;
        }

        var gap = m_fDelay * DAMPING;
        (m_fHoldTime, m_fDelay, m_bWasHold) = (0, Math.Max(gap, PRESS_GAP_MIN), true);
        SetCount(m_useCount + (m_iChangeValue * (gap < PRESS_GAP_MIN ? FastStep : 1)));
    }

    void BindStep(ZVCUIComStateButton? button, int direction, HotkeyEventType hotkey)
    {
        button?.PointerDown.Add(_ => (m_fDelay, m_fHoldTime, m_iChangeValue, m_bWasHold) = (PRESS_GAP_MAX, 0, direction, false));
        button?.PointerUp.Add(() => m_iChangeValue = 0);
        ZVCUtil.SetHotkey(button, hotkey, bUpDownEvent: true);
        ZVCUtil.SetBindFunction(button, () => OnChangeCount(direction));
    }

    /// <summary>Less than one is all. Letting go of a button that has repeated is no further step.</summary>
    void OnChangeCount(int direction)
    {
        if (!m_bWasHold)
        {
            SetCount(m_useCount + direction < 1 ? m_maxCount : m_useCount + direction);
        }

        m_bWasHold = false;
    }
}
