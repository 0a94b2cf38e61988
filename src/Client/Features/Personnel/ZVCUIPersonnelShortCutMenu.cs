/*
 * Draws the office's three tabs and moves between their screens. A screen calls SetData with its
 * own tab, which sets lock, selection and callback of each toggle. A press then goes through
 * OnToggle, which explains a lock or closes the current screen and goes to the chosen one.
 */
using static Veltrane.Client.ZVC_SCEN_BASE;

namespace Veltrane.Client;

/// <summary>The three tabs of the personnel office. Each is a screen of its own.</summary>
public sealed class ZVCUIPersonnelShortCutMenu : Component
{
    public ZVCUIComToggle m_tglNegotiate = null!;
    public ZVCUIComToggle m_tglLifetime = null!;
    public ZVCUIComToggle m_tglScout = null!;
    public SceneObject m_objNegotiateEvent = null!;

    public void SetData(eUIOpenReserve selected)
    {
        Offer(m_tglNegotiate, eUIOpenReserve.Personnel_Negotiate, ContentsType.PERSONNAL_NEGO);
        Offer(m_tglLifetime, eUIOpenReserve.Personnel_Lifetime, ContentsType.PERSONNAL_LIFETIME);
        Offer(m_tglScout, eUIOpenReserve.Personnel_Scout, ContentsType.PERSONNAL_SCOUT);
        m_objNegotiateEvent.SetActive(ZVCUIBaseSceneMenu.IsEventEnabled(eUIOpenReserve.Personnel_Negotiate));

        // The gate serves both the lock and its message: while BASE_PERSONNAL is locked, all three
        // tabs are locked and name the office, not their own page.
        void Offer(ZVCUIComToggle toggle, eUIOpenReserve tab, ContentsType content)
        {
            // The office itself may be closed, or only this page of it.
            var gate = ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_PERSONNAL) ? content : ContentsType.BASE_PERSONNAL;
            // Without this a locked tab could not show why it is locked.
            toggle.m_bGetCallbackWhileLocked = true;
            toggle.SetLock(!ZVCContentManager.IsContentsUnlocked(gate));
            toggle.Select(tab == selected, bForce: true);
            // Choosing the current tab counts as no choice, so forcing its selection above or
            // pressing it again does not close and reopen the screen.
            ZVCUtil.SetToggleValueChangedDelegate(toggle, bSet => OnToggle(toggle, bSet && tab != selected, tab, gate));
        }
    }

    void OnToggle(ZVCUIComToggle toggle, bool isChosen, eUIOpenReserve tab, ContentsType gate)
    {
        if (toggle.m_bLock)
        {
            ZVCContentManager.ShowLockedMessagePopup(gate);
        }
        else if (isChosen)
        {
            ZVCUIManager.FindRootUIBase(Object)?.Close();
            GoTo(tab);
        }
    }
}
