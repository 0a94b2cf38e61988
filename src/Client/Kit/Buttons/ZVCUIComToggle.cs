namespace Veltrane.Client;

/// <summary>A button that a click switches on and off. "On" is the button's selection.</summary>
public class ZVCUIComToggle : ZVCUIComStateButtonBase
{
    public delegate void ValueChangedWithData(bool value, int data);

    public ZVCEvent PointerDown { get; } = new();

    public ListenerList<bool> OnValueChanged { get; } = new();

    /// <summary>Called with <see cref="ZVCUIComStateButtonBase.m_DataInt"/> as well.</summary>
    [NotInLayout]
    public ValueChangedWithData? OnValueChangedWithData;

    public ZVCUIComToggleGroup? m_ToggleGroup;

    /// <summary>The group's other toggles go off before the change is told, not after.</summary>
    public bool m_bReverseSeqCallbackCall;

    public bool m_bChecked => m_bSelect;

    /// <summary>Whether the toggle has to stay on until another one of its group takes over.</summary>
    bool StaysOn => m_bSelect && m_ToggleGroup is { IsDestroyed: false, m_bAllowSwitchOff: false };

    public void SetbReverseSeqCallbackCall(bool bSet) => m_bReverseSeqCallbackCall = bSet;

    public void SetToggleGroup(ZVCUIComToggleGroup? group)
    {
        m_ToggleGroup?.DeregisterToggle(this);
        m_ToggleGroup = group;
        m_ToggleGroup?.RegisterToggle(this);
    }

    public override bool Select(bool bSelect, bool bForce = false, bool bImmediate = false)
    {
        if (!base.Select(bSelect, bForce, bImmediate))
        {
            return false;
        }

        if (m_bReverseSeqCallbackCall)
        {
            ApplyGroupRule(bSelect);
        }

        // A forced change comes from code, which knows of it and needs no callback.
        if (!bForce)
        {
            Report();
        }

        if (!m_bReverseSeqCallbackCall)
        {
            ApplyGroupRule(bSelect);
        }

        return true;
    }

    public override void OnPointerClick(PointerEventData eventData)
    {
        if (StaysOn)
        {
            SetButtonState(ButtonState.Selected);
            return;
        }

        switch (GetButtonState())
        {
            case ButtonState.Locked when m_bGetCallbackWhileLocked:
                Report();
                break;
            case ButtonState.Pressed:
                PlayClickSound();
                Select(!m_bSelect);
                break;
        }
    }

    protected override void OnCreated()
    {
        m_ToggleGroup?.RegisterToggle(this);
        base.OnCreated();
    }

    protected override void OnPointerDownEvent(PointerEventData eventData) => PointerDown.Invoke(eventData);

    protected override void OnPointerUpEvent(PointerEventData eventData) { }

    /// <summary>Only keys come this way: a finger's clicks are done with in <see cref="OnPointerClick"/>.</summary>
    protected override void OnPointerClickEvent(PointerEventData eventData)
    {
        if (m_bLock)
        {
            Report();
        }
        else if (!StaysOn)
        {
            Select(!m_bSelect);
        }
    }

    /// <summary>A group that is rebuilt with its screen would keep the old toggles, and its keys would stop at them.</summary>
    protected override void OnDestroyed() => m_ToggleGroup?.DeregisterToggle(this);

    void ApplyGroupRule(bool bSelect)
    {
        if (bSelect)
        {
            m_ToggleGroup?.OnCheckOneToggle(this);
        }
    }

    void Report()
    {
        OnValueChanged.Invoke(m_bSelect);
        OnValueChangedWithData?.Invoke(m_bSelect, m_DataInt);
    }
}
