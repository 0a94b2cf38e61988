/*
 * Draws the mentee's half of the mentoring panel: both profiles, and below them an introduction,
 * the mission list or a completion notice. InitMentee binds the buttons and list cells once;
 * Refresh then calls ShowMentee, which fills the mission part only if there is a mentor and the
 * player has not graduated. Clicks on a mission go through Follow and Claim, which first check
 * that it has not expired.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIFriendMentoring
{
    List<ZVMMissionTemplet> m_lstMenteeMission = [];

    public ZVCUIFriendMentoringSlot m_MenteeSlot = null!;
    public ZVCUIFriendMentoringSlot m_MentorSlot = null!;

    /// <summary>Says what a mentor is good for, while there are no missions to show.</summary>
    public SceneObject m_ZVM_UI_FRIEND_MENTORING_INFO = null!;
    public ZVCUIComStateButton m_ZVM_UI_FRIEND_MENTORING_INFO_ADD_BUTTON = null!;

    /// <summary>Mentors teach from a certain level on: says which.</summary>
    public ZVCUIComStateButton m_sbtnZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_INVITE = null!;
    public SceneObject m_ZVM_UI_FRIEND_MENTORING_MISSION_LIST = null!;
    public SceneObject m_ZVM_UI_FRIEND_MENTORING_MISSION_COMPLETE = null!;
    public LoopingList m_MISSION_LIST_ScrollRect = null!;
    public ZVCUIMissionAchieveSlot m_pfbMission = null!;
    public ZVCUISlot m_MenteeMissionAllClearSlot = null!;
    public Label m_ZVM_UI_FRIEND_MENTORING_MISSION_LIST_COUNT_TEXT = null!;
    public Slider m_MENTORING_MISSION_LIST_PROGRESS_SLIDER = null!;

    void InitMentee()
    {
        m_MenteeMissionAllClearSlot.Init();
        // The cells read m_lstMenteeMission by index whenever they are filled, so a list put in
        // its place later is picked up without binding anew.
        _ = new CellPool<ZVCUIMissionAchieveSlot>(
            m_MISSION_LIST_ScrollRect,
            m_pfbMission,
            (row, index) =>
                row.SetData(
                    m_lstMenteeMission[index],
                    static row => Follow(row.GetZVMMissionTemplet()),
                    static row => Claim(row.GetZVMMissionTemplet())
                )
        );
        ZVCUtil.SetScrollHotKey(m_MISSION_LIST_ScrollRect);
        // Only asks for mentors; the search popup opens when the reply reaches OnCandidates.
        ZVCUtil.SetBindFunction(
            m_ZVM_UI_FRIEND_MENTORING_INFO_ADD_BUTTON,
            static () => ZVCPacketSender.Send_kZVMPacket_MENTORING_RECEIVE_LIST_REQ(MentoringIdentity.Mentee, bForce: false)
        );
        ZVCUtil.SetBindFunction(m_sbtnZVM_UI_FRIEND_TOP_SUBMENU_MENTORING_INVITE, SayWhenMentor);
    }

    static void Follow(ZVMMissionTemplet? mission)
    {
        if (mission is not null && !SayIfExpired(mission))
        {
            mission.Follow();
        }
    }

    static void Claim(ZVMMissionTemplet? mission)
    {
        // A mentor is needed before any mission reward can be claimed. A missing user ends in the
        // same message.
        if (User?.MentoringData.MyMentor is null)
        {
            Prompts.Tell("SI_DP_FRIEND_MENTORING_MENTEE_MISSION_REQ");
        }
        else if (mission is not null && !SayIfExpired(mission))
        {
            mission.Claim();
        }
    }

    /// <summary>
    /// Tells the player as well as returning the result, so callers need only stop.
    /// </summary>
    static bool SayIfExpired(ZVMMissionTemplet mission)
    {
        var isExpired = ZVMMissionManager.IsMissionTabExpired(mission.m_MissionTabId, User);
        if (isExpired)
        {
            Prompts.Tell("SI_DP_MISSION_EXPIRED");
        }

        return isExpired;
    }

    static void SayWhenMentor()
    {
        // The limit itself is still too low: with a limit of 49, a player of level 49 is told that
        // 50 is needed. One who is past it but has not graduated hears about the missions instead.
        // Without a user both comparisons are false and nothing is said.
        if (User?.m_UserLevel <= ZVMMentoringConst.MentorAddLimitLevel)
        {
            ZVCPopupMessageManager.AddPopupMessage(
                ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTOR_UNLOCK_LEVEL", ZVMMentoringConst.MentorAddLimitLevel + 1)
            );
        }
        else if (User?.MentoringData.bMenteeGraduate == false)
        {
            Prompts.Say("SI_DP_FRIEND_MENTORING_MENTOR_UNLOCK_MISSION");
        }
    }

    void ShowMentee(ZVMUserData user, ZVMMentoringTemplet season)
    {
        var (mentor, graduated) = (user.MentoringData.MyMentor, user.MentoringData.bMenteeGraduate);
        // Writes the current name into the friend screen's own profile object; without a profile
        // nothing is written, and the slot shows its empty place.
        Profile?.nickname = user.m_UserNickName;
        m_MenteeSlot.SetData(Profile, ZVCGuildManager.HasGuild() ? ZVCGuildManager.GetMyGuildSimpleData() : null);
        m_MentorSlot.SetData(mentor?.commonProfile, mentor?.guildData);
        var last = ZVMMissionManager.GetMissionTemplet(season.AllClearMissionId);
        // Exactly one of the three areas is shown unless a graduate is concerned with none but the
        // completion notice: no mentor gives the introduction, a mentor gives the missions, and
        // graduation overrides both. If the final mission cannot be found, the introduction is
        // shown too.
        var showsMissions = mentor is not null && !graduated && last is not null;
        m_ZVM_UI_FRIEND_MENTORING_MISSION_LIST.SetActive(showsMissions);
        m_ZVM_UI_FRIEND_MENTORING_MISSION_COMPLETE.SetActive(graduated);
        m_ZVM_UI_FRIEND_MENTORING_INFO.SetActive(!showsMissions && !graduated);
        if (showsMissions)
        {
            ShowMissions(user, last!);
        }
    }

    void ShowMissions(ZVMUserData user, ZVMMissionTemplet last)
    {
        // The final mission's condition holds the ids of the missions that lead to it. Ids without
        // a templet drop out here and so do not count towards the total.
        m_lstMenteeMission = ZVMMissionManager.Sorted(
            last.m_MissionCond.value1.Select(ZVMMissionManager.GetMissionTemplet).OfType<ZVMMissionTemplet>()
        );
        // Set after the list is replaced, because the cells index into it.
        m_MISSION_LIST_ScrollRect.TotalCount = m_lstMenteeMission.Count;
        m_MISSION_LIST_ScrollRect.JumpTo(0);
        var done = m_lstMenteeMission.Count(mission => ZVMMissionManager.GetMissionStateData(mission, user).IsMissionCompleted);
        // Three of four missions give 0.75. The lower bound of 1 keeps an empty list from dividing
        // by zero.
        m_MENTORING_MISSION_LIST_PROGRESS_SLIDER.Value = (float)done / Math.Max(m_lstMenteeMission.Count, 1);

        // The server says only at the next opening that the player has graduated.
        var isTaken = ZVMMissionManager.GetMissionStateData(last, user).IsMissionCompleted;
        // The final reward can be claimed once all listed missions are completed and the final one
        // is not.
        var isDue = done == m_lstMenteeMission.Count && !isTaken;
        m_ZVM_UI_FRIEND_MENTORING_MISSION_LIST_COUNT_TEXT.Text = isTaken
            ? ZVCStringTable.GetString("SI_MENTORING_FINISHED")
            : $"{done} / {m_lstMenteeMission.Count}";
        m_MenteeMissionAllClearSlot.Object.SetActive(last.m_MissionReward.Count > 0);
        // Only the first reward of the final mission has a slot.
        if (last.m_MissionReward is [var reward, ..])
        {
            m_MenteeMissionAllClearSlot.SetData(
                ZVCUISlot.SlotData.MakeRewardTypeData(reward.reward_type, reward.reward_id, reward.reward_value),
                bEnableLayoutElement: false,
                isDue ? (_, _) => Claim(last) : null
            );
            m_MenteeMissionAllClearSlot.SetRewardFx(isDue);
            m_MenteeMissionAllClearSlot.SetDisable(isTaken);
            m_MenteeMissionAllClearSlot.SetCompleteMark(isTaken);
        }
    }
}
