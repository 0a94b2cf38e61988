namespace Veltrane.Client;

public abstract partial class ZVCUIComStateButtonBase
{
    /// <summary>From press to release. A list that begins to scroll takes the finger away, and no click follows.</summary>
    bool hasFinger;

    SceneObject? deselected;

    /// <summary>The press has ended the field's edit, and its click must not begin the next.</summary>
    public bool HasEnded(InputField field) => ReferenceEquals(deselected, field.Object);

    void IPointerDown.OnPointerDown(PointerEventData eventData)
    {
        hasFinger = true;
        deselected = eventData.DeselectedObject;
        body.Press(m_fTouchSize, m_fTrackingTime);
        SetButtonState(ButtonState.Pressed);
        BeginHold(eventData.Position);
        OnPointerDownEvent(eventData);
    }

    void IPointerUp.OnPointerUp(PointerEventData eventData)
    {
        hasFinger = false;
        body.Release(m_bSelect ? m_fSelectSize : 1, m_fTrackingTime);
        OnPointerUpEvent(eventData);
        ClearHolding();
    }

    void IPointerClick.OnPointerClick(PointerEventData eventData) => OnPointerClick(eventData);

    /// <summary>Leaving the button while it is pressed takes the click back.</summary>
    void IPointerExit.OnPointerExit(PointerEventData eventData)
    {
        CancelPress();
        ClearHolding();
        OnPointerExitEvent(eventData);
    }

    protected abstract void OnPointerDownEvent(PointerEventData eventData);

    protected abstract void OnPointerUpEvent(PointerEventData eventData);

    protected abstract void OnPointerClickEvent(PointerEventData eventData);

    protected virtual void OnPointerExitEvent(PointerEventData eventData) { }

    public virtual void OnPointerClick(PointerEventData eventData)
    {
        switch (m_eCurrentState)
        {
            case ButtonState.Locked when m_bGetCallbackWhileLocked:
                OnPointerClickEvent(eventData);
                break;
            case ButtonState.Pressed:
                // One that is selected already refuses; left as pressed it would go on repeating without a finger.
                if (!m_bSelectByClick || !Select(true))
                {
                    SetButtonState(RestState);
                }

                PlayClickSound();
                OnPointerClickEvent(eventData);
                break;
        }
    }

    protected void PlayClickSound()
    {
        // The patcher's buttons are there before any sound is.
        if (!string.IsNullOrEmpty(m_SoundForPointClick) && ZVCAssetResourceManager.dicFileList.Count > 0)
        {
            ZVCSoundManager.PlaySound(m_SoundForPointClick, 1, 0, 0);
        }
    }

    void CancelPress()
    {
        if (m_eCurrentState == ButtonState.Pressed)
        {
            SetButtonState(RestState);
        }
    }
}
