using static Veltrane.Client.ZVC_SCEN_BASE;

namespace Veltrane.Client;

/// <summary>A door from a facility to one of its screens.</summary>
public sealed class BaseSceneMenuSubBtn : Component
{
    /// <summary>Nothing for a door that the scene does not open.</summary>
    public eUIOpenReserve Type;

    public ContentsType Gate = ContentsType.None;
    public ZVCUIComStateButton Btn = null!;
    public Label m_lbLocked = null!;
    public SceneObject m_objEvent = null!;
    public SceneObject m_objRedDot = null!;

    public void Bind(Action enter)
    {
        Btn.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(Btn, Press);

        void Press()
        {
            if (ZVCContentManager.IsContentsUnlocked(Gate))
            {
                enter();
            }
            else
            {
                ZVCContentManager.ShowLockedMessagePopup(Gate);
            }
        }
    }

    public void Refresh(bool hasEvent, bool hasNews)
    {
        Btn.SetLock(!ZVCContentManager.IsContentsUnlocked(Gate));
        m_lbLocked.Text = Btn.m_bLock ? ZVCContentManager.GetLockedMessage(Gate) : "";
        m_objEvent.SetActive(hasEvent);
        m_objRedDot.SetActive(hasNews);
    }
}
