/*
 * Opens or refreshes the candidate list for a player who is a mentee; the list itself is kept and
 * drawn by m_candidates.
 */
namespace Veltrane.Client;

/// <summary>Mentors for a mentee: those who invite him, and others.</summary>
[ScreenLayout("ab_ui_zvm_ui_friend", "ZVM_UI_POPUP_FRIEND_MENTORING_SEARCH", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupFriendMentoringSearch : Popup<ZVCPopupFriendMentoringSearch>
{
    public MentoringCandidates m_candidates = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public PointerTriggers m_etBG = null!;

    public void Open()
    {
        // May be called while open, as after refusing a mentor; then only the list is refreshed.
        if (!IsOpen)
        {
            UIOpened();
        }

        m_candidates.Refresh();
    }

    protected override void InitUI()
    {
        m_candidates.Init(MentoringIdentity.Mentee);
        Bind(m_btnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }
}
