namespace Veltrane.Client;

// The row of one of the player's mentees.
public sealed partial class ZVCUIFriendSlot
{
    public SceneObject? m_ZVM_UI_FRIEND_LIST_SLOT_MENTORING_DELETE;
    public ZVCUIComStateButton? m_ZVM_UI_FRIEND_LIST_SLOT_BUTTON_DELETE;
    public Label? m_MENTORING_PROCEEDING;
    public SceneObject? m_MENTORING_COMPLETE;

    /// <param name="missions">How many the season has.</param>
    public void SetDataForMentor(MenteeInfo mentee, int missions)
    {
        SetData(FRIEND_SLOT_TYPE.FST_MENTORING_LIST, mentee.data ?? new(), isSelected: false);
        var isLearning = mentee.missionCount < missions;
        m_MENTORING_COMPLETE?.SetActive(!isLearning);
        m_ZVM_UI_FRIEND_LIST_SLOT_MENTORING_DELETE?.SetActive(isLearning);
        // The last one is to have done all others, which the mentee's own list does not count.
        m_MENTORING_PROCEEDING?.Text = ZVCStringTable.GetString(
            "SI_DP_FRIEND_MENTORING_MENTEE_PROCESSING_MISSION",
            Math.Min(mentee.missionCount, missions - 1),
            missions - 1
        );
        ZVCUtil.SetBindFunction(m_ZVM_UI_FRIEND_LIST_SLOT_BUTTON_DELETE, OnClickDeleteMentee);
    }

    /// <summary>A mentee who has been here lately cannot be let go.</summary>
    void OnClickDeleteMentee()
    {
        var away = ZVCSynchronizedTime.GetServerUTCTime() - m_friendListData.lastLoginDate;
        if (away.Days < ZVMMentoringConst.MenteeDeletionAfterDays)
        {
            Prompts.TellText(
                ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_CAN_NOT_DELETE_MENTEE", ZVMMentoringConst.MenteeDeletionAfterDays)
            );
            return;
        }

        var (uid, name) = (m_friendListData.commonProfile.userUid, m_friendListData.commonProfile.nickname);
        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_POPUP_DELETE_MENTEE_TITLE"),
            ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_POPUP_DELETE_MENTEE", name, name),
            () => ZVCPacketSender.Send_ZVMPacket_MENTORING_DELETE_MENTEE_REQ(uid),
            null,
            "",
            bUseRed: true
        );
    }
}
