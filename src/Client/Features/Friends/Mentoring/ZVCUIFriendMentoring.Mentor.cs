/*
 * Draws the mentor's half of the mentoring panel, with one tab for his mentees and one for players
 * to invite. InitMentor binds the controls once, and ShowMentor fills them from the user data at
 * each Refresh. Choosing a tab shows what is known at once and then sends a request, whose reply
 * leads back to a redraw.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIFriendMentoring
{
    /// <summary>
    /// Read by the list cells by index; replaced whenever ShowMentor runs, with an empty list
    /// standing in for null.
    /// </summary>
    List<MenteeInfo> m_lstMyMentee = [];
    /// <summary>
    /// Number of missions in the season for a mentee, passed to each row beside the mentee's own
    /// data.
    /// </summary>
    int missions;

    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_LIST = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_INVITE = null!;
    public Label m_MENTORING_COUNT_TEXT = null!;
    public SceneObject m_objMyMentees = null!;
    public LoopingList m_ZVM_UI_FRIEND_LIST_ScrollView = null!;
    public ZVCUIFriendSlot m_pfbMentee = null!;
    public SceneObject m_objNoMentee = null!;
    public MentoringCandidates m_candidates = null!;

    /// <summary>Whoever stands for the player, beside his mentees and those whom he might invite.</summary>
    public ZVCUICharacterView m_ZVM_UI_FRIEND_MENTORING_INVITE_ILLUST_VIEW = null!;
    public ZVCUIComStateButton m_ZVM_UI_FRIEND_MENTORING_REFRESH_BUTTON = null!;
    public ZVCUIComStateButton m_ZVM_UI_FRIEND_MENTORING_INVITE_REWARD_BUTTON = null!;
    public SceneObject m_objRewardDot = null!;

    void InitMentor()
    {
        // This is the player's own role, so the candidates here are possible mentees; the search
        // popup sets up its own list with Mentee.
        m_candidates.Init(MentoringIdentity.Mentor);
        _ = new CellPool<ZVCUIFriendSlot>(
            m_ZVM_UI_FRIEND_LIST_ScrollView,
            m_pfbMentee,
            (row, index) => row.SetDataForMentor(m_lstMyMentee[index], missions),
            static row => row.Init()
        );
        ZVCUtil.SetScrollHotKey(m_ZVM_UI_FRIEND_LIST_ScrollView);
        ZVCUtil.SetToggleValueChangedDelegate(m_ZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_LIST, ChooseMentees);
        ZVCUtil.SetToggleValueChangedDelegate(m_ZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_INVITE, ChooseInviting);
        // Forced, unlike the request made on choosing the tab. If the server finds it too early,
        // the handler keeps the present list.
        ZVCUtil.SetBindFunction(
            m_ZVM_UI_FRIEND_MENTORING_REFRESH_BUTTON,
            static () => ZVCPacketSender.Send_ZVMPacket_MENTORING_MATCH_LIST_REQ(bForce: true)
        );
        ZVCUtil.SetBindFunction(
            m_ZVM_UI_FRIEND_MENTORING_INVITE_REWARD_BUTTON,
            ZVCPacketSender.Send_ZVMPacket_MENTORING_INVITE_REWARD_LIST_REQ
        );
    }

    void ShowMentor(ZVMUserData user, ZVMMentoringTemplet season)
    {
        (m_lstMyMentee, missions) = (user.MentoringData.lstMenteeMatch ?? [], ZVCMentoringUtil.GetMenteeMissionMaxCount(season));
        m_MENTORING_COUNT_TEXT.Text = ZVCStringTable.GetString(
            "SI_DP_FRIEND_MENTORING_MENTEE_COUNT",
            m_lstMyMentee.Count,
            ZVMMentoringConst.MenteeLimitBelongCount
        );
        m_objRewardDot.SetActive(user.MentoringData.bMentoringNotify);
        m_objNoMentee.SetActive(m_lstMyMentee.Count == 0);
        // Follows the toggle, so that a redraw after a reply leaves the player on the tab he has
        // chosen.
        ShowTab(m_ZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_INVITE.m_bChecked);
        // The count comes from the list assigned above, so no cell is asked for an index beyond
        // its end.
        m_ZVM_UI_FRIEND_LIST_ScrollView.TotalCount = m_lstMyMentee.Count;
        m_ZVM_UI_FRIEND_LIST_ScrollView.PrepareCells();
    }

    /// <summary>Asks for the list anew, since somebody may have accepted meanwhile.</summary>
    void ChooseMentees(bool isOn)
    {
        // The call with false, for a tab being left, must do nothing, or it would undo the choice
        // of the other.
        if (isOn)
        {
            ShowTab(isInviting: false);
            ZVCPacketSender.Send_ZVMPacket_MENTORING_MATCH_LIST_REQ(bForce: false);
        }
    }

    void ChooseInviting(bool isOn)
    {
        if (isOn)
        {
            // Shown before the request, so that the tab changes without waiting for the server.
            ShowTab(isInviting: true);
            m_candidates.Request(bForce: false);
        }
    }

    void ShowTab(bool isInviting)
    {
        m_objMyMentees.SetActive(!isInviting);
        m_candidates.Object.SetActive(isInviting);
        // The picture is shown on both tabs, but only once the friend screen has the player's
        // profile, which names the unit and skin to draw.
        m_ZVM_UI_FRIEND_MENTORING_INVITE_ILLUST_VIEW.Object.SetActive(Profile is not null);
        if (Profile is { } profile)
        {
            m_ZVM_UI_FRIEND_MENTORING_INVITE_ILLUST_VIEW.SetCharacterIllust(
                profile.mainUnitId,
                profile.mainUnitSkinId,
                bEnableBackground: false
            );
        }
    }
}
