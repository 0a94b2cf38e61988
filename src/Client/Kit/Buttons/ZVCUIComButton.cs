namespace Veltrane.Client;

/// <summary>
/// The older button: it has looks for its selection and its lock that go together, tells its clicks even when locked, and may press
/// other buttons along with itself. New screens take <see cref="ZVCUIComStateButton"/>.
/// </summary>
public sealed class ZVCUIComButton : ZVCUIComStateButton
{
    public SceneObject? m_ButtonBG_On;
    public SceneObject? m_ButtonBG_Off;
    public SceneObject? m_ButtonBG_Lock;
    public SceneObject? m_ButtonBG_UnLock;

    /// <summary>Pressed and clicked along with this one. The chain must not come back to a button that is in it.</summary>
    public ZVCUIComButton? m_LinkButton;

    public ZVCUIComButton()
    {
        m_fSelectSize = 1.05f;
        m_bSelectByClick = true;
    }

    public void SetLinkButton(ZVCUIComButton? linkButton) => m_LinkButton = linkButton;

    public override void OnPointerClick(PointerEventData eventData)
    {
        if (GetButtonState() == ButtonState.Locked)
        {
            OnPointerClickEvent(eventData);
        }
        else
        {
            base.OnPointerClick(eventData);
        }
    }

    protected override void ShowState()
    {
        ZVCUtil.SetGameobjectActive(m_ButtonBG_On, m_bSelect && !m_bLock);
        ZVCUtil.SetGameobjectActive(m_ButtonBG_Off, !m_bSelect && !m_bLock);
        ZVCUtil.SetGameobjectActive(m_ButtonBG_Lock, m_bLock);
        ZVCUtil.SetGameobjectActive(m_ButtonBG_UnLock, !m_bLock);
        base.ShowState();
    }

    protected override void OnPointerDownEvent(PointerEventData eventData)
    {
        base.OnPointerDownEvent(eventData);
        (m_LinkButton as IPointerDown)?.OnPointerDown(eventData);
    }

    protected override void OnPointerUpEvent(PointerEventData eventData)
    {
        base.OnPointerUpEvent(eventData);
        (m_LinkButton as IPointerUp)?.OnPointerUp(eventData);
    }

    /// <summary>Passes the click on to the linked button. One whose press was taken back ends the chain.</summary>
    protected override void OnPointerClickEvent(PointerEventData eventData)
    {
        base.OnPointerClickEvent(eventData);
        m_LinkButton?.OnPointerClick(eventData);
    }
}
