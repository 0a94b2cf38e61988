/*
 * Shows how much mail the player has and hides the counter when there is none. The owner's refresh
 * and the mail manager's event both end in OnMailFlagChange, so the count also changes between
 * refreshes.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>The player's mail, with how much of it waits.</summary>
public sealed class ZVCUILobbyMenuMail : ZVCUILobbyMenuButtonBase
{
    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotifyRoot;
    public Label? m_lbMailCount;

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnMenu, ZVCUIMail.OpenFromButton);
        // The event belongs to a static member and would keep calling this button, so CleanUp has
        // to take the handler off again.
        ZVCMailManager.dOnMailFlagChange += OnMailFlagChange;
    }

    public override void CleanUp() => ZVCMailManager.dOnMailFlagChange -= OnMailFlagChange;

    protected override void ContentsUpdate(ZVMUserData? userData) => OnMailFlagChange(ZVCMailManager.HasNewMail());

    /// <summary>
    /// May follow a CleanUp by the owner; removing a handler that is already gone does nothing.
    /// </summary>
    protected override void OnDestroyed() => CleanUp();

    /// <summary>
    /// The flag is ignored: the total decides, so mail that is not new keeps the counter lit.
    /// </summary>
    void OnMailFlagChange(bool bHasNewMail)
    {
        var count = ZVCMailManager.GetTotalMailCount();
        ZVCUtil.SetGameobjectActive(m_objNotifyRoot, count > 0);
        if (count > 0)
        {
            ZVCUtil.SetLabelText(m_lbMailCount, count.ToString(CultureInfo.CurrentCulture));
        }

        SetNotify(count > 0);
    }
}
