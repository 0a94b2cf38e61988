namespace Veltrane.Client;

/// <summary>A door of the home screen. It is locked until its content opens, and says whether something waits behind it.</summary>
public abstract class ZVCUILobbyMenuButtonBase : Component
{
    public delegate void OnNotify();

    OnNotify? dOnNotify;

    /// <summary>Covers the button while it is locked.</summary>
    public SceneObject? m_objLock;

    public Label? m_lbLock;

    /// <summary>What has to be open; none: it is always open.</summary>
    public ContentsType m_ContentsType = ContentsType.None;

    public bool m_bHasNotify { get; private set; }

    protected bool m_bLocked { get; set; } = true;

    public void SetOnNotify(OnNotify? onNotify) => dOnNotify = onNotify;

    public bool HasNotify() => m_bHasNotify;

    /// <summary>The refresh that owners call. A locked button keeps what it showed last.</summary>
    public void UpdateData(ZVMUserData? userData)
    {
        UpdateLock();
        if (m_bLocked)
        {
            SetNotify(false);
        }
        else
        {
            ContentsUpdate(userData);
        }
    }

    /// <param name="bActive">Its tab comes to the front.</param>
    public virtual void PlayAnimation(bool bActive) { }

    public virtual void CleanUp() { }

    protected abstract void ContentsUpdate(ZVMUserData? userData);

    protected virtual void UpdateLock() =>
        ShowLock(!ZVCContentManager.IsContentsUnlocked(m_ContentsType), ZVCContentManager.GetLockedMessage(m_ContentsType));

    protected virtual void SetNotify(bool value)
    {
        m_bHasNotify = value;
        dOnNotify?.Invoke();
    }

    protected void ShowLock(bool isLocked, string message)
    {
        m_bLocked = isLocked;
        ZVCUtil.SetLabelText(m_lbLock, message);
        ZVCUtil.SetGameobjectActive(m_objLock, isLocked);
    }

    /// <summary>Whether the button is locked. If so, tells the player what is missing.</summary>
    protected bool RefuseWhileLocked()
    {
        if (m_bLocked)
        {
            ZVCContentManager.ShowLockedMessagePopup(m_ContentsType);
        }

        return m_bLocked;
    }
}
