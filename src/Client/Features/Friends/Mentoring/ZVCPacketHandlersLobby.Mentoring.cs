/*
 * Stores the server's mentoring replies and notices in the user data, then has the friend screen
 * and its popups redraw. The order matters, because the views read the user data rather than the
 * packet. A reply with an error code must pass Check before its content is taken; the list replies
 * do so through TakeUnlessTooEarly, and the data reply lets one code past. TakeMentor,
 * MarkMentoring and ShowMentorReward hold the steps that several replies share.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    static ZVCUIFriendMentoring? MentoringPanel => FriendScreen?.m_ZVCUIFriendMentoring;

    public static void OnRecv(ZVMPacket_MENTORING_DATA_ACK sPacket)
    {
        // Being out of season is let past Check, so that the data is still stored and the panel
        // still gets the packet, from which it tells the player. Other failures end here.
        var isOutOfSeason = sPacket.errorCode == NEC_FAIL_MENTORING_SEASON_OUT;
        if (!isOutOfSeason && !Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.UpdateMyMentor(sPacket.mentorData, sPacket.isGraduated);
        // Works from the user data, so it has to follow the update above.
        MarkMentoring();
        if (!isOutOfSeason)
        {
            ScenManager.Get_SCEN_HOME()?.SetMentoringRewardAlarm();
        }

        MentoringPanel?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_MENTORING_SEASON_ID_ACK sPacket)
    {
        UserData?.UpdateMentoringSeasonID(sPacket.seasonId);
        // This answers the client's own question, so the known mentees are not marked as old ones;
        // a mark set earlier stays.
        MentoringPanel?.OnSeason(isNew: false);
    }

    public static void OnRecv(ZVMPacket_MENTORING_SEASON_ID_NOT sPacket)
    {
        // Compared before the update, which would make both ids equal. With season 3 stored and 4
        // in the packet this is true; with no user data it is true as well, since null differs
        // from any id.
        var isNew = UserData?.MentoringData.SeasonId != sPacket.seasonId;
        UserData?.UpdateMentoringSeasonID(sPacket.seasonId);
        if (isNew)
        {
            MentoringPanel?.OnSeason(isNew: true);
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_MATCH_LIST_ACK sPacket)
    {
        // The lambda runs only on success. A request that came too early also gives true, so the
        // panel then redraws the list it already has.
        if (TakeUnlessTooEarly(sPacket.errorCode, () => UserData?.UpdateMyMenteeMatchList(sPacket.matchList)))
        {
            MentoringPanel?.Refresh();
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_RECEIVE_LIST_ACK sPacket)
    {
        if (TakeUnlessTooEarly(sPacket.errorCode, () => UserData?.UpdateReceiveList(sPacket.recommendList, sPacket.invitedList)))
        {
            MentoringPanel?.OnCandidates();
        }
    }

    /// <summary>The people found take the place of those recommended and inviting.</summary>
    public static void OnRecv(ZVMPacket_MENTORING_SEARCH_LIST_ACK sPacket)
    {
        if (TakeUnlessTooEarly(sPacket.errorCode, () => UserData?.UpdateReceiveList(sPacket.searchList, null)))
        {
            MentoringPanel?.OnCandidates();
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_DELETE_MENTEE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.DeleteMentee(sPacket.menteeUid);
            MentoringPanel?.Refresh();
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_ADD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        // The identity is the role asked of the other person, not the player's own. Mentor means
        // that the player has just gained a mentor; otherwise he has invited a mentee, who must
        // still accept, so only the invitation is reported.
        if (sPacket.identity == MentoringIdentity.Mentor)
        {
            TakeMentor(sPacket.mentoringData);
        }
        else
        {
            Prompts.ReportText(
                ZVCStringTable.GetString("SI_MENTORING_HAS_BEEN_INVITED", sPacket.mentoringData.commonProfile.nickname)
            );
            MentoringPanel?.OnCandidates();
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_ACCEPT_MENTOR_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeMentor(sPacket.mentorData);
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_DISACCEPT_MENTOR_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.DeleteInvitedMentor(sPacket.mentorUid);
            // On a popup that is already open, Open only refreshes the candidates, so the refused
            // mentor's row is redrawn from the changed data.
            ZVCPopupFriendMentoringSearch.OpenedInstance?.Open();
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_INVITE_REWARD_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && FriendScreen is { } screen)
        {
            // The popup keeps the screen's method and calls it whenever it finds no reward left to
            // take, which may be during this very call.
            ZVCPopupFriendMentoringInviteReward.Instance?.Open(sPacket.rewardHistories, screen.RefreshMentoring);
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // One step is wrapped in a list, so that single and collective claims go the same way.
            ShowMentorReward(sPacket.rewardData, [sPacket.inviteRequireCount]);
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ShowMentorReward(sPacket.rewardData, sPacket.inviteRequireCountList);
        }
    }

    public static void OnRecv(ZVMPacket_MENTORING_MENTOR_REWARD_NOT sPacket)
    {
        UserData?.SetMentorReward(true);
        RefreshFriends();
        FriendScreen?.RefreshMentoring();
    }

    /// <summary>A list that is asked for too soon again stays as it is, and nobody needs to be told.</summary>
    /// <returns>Whether there is a list to show.</returns>
    static bool TakeUnlessTooEarly(ZVM_ERROR_CODE errorCode, Action take)
    {
        // Tested ahead of Check, so that this code counts as success. The take action is skipped,
        // and what was stored before remains.
        if (errorCode == NEC_FAIL_MENTORING_RESET_INTVERAL_TIME_REST)
        {
            return true;
        }

        if (!Check(errorCode))
        {
            return false;
        }

        take();
        return true;
    }

    /// <summary>
    /// Reached both when the player accepts an invitation and when he adds a mentor himself. The
    /// mentor is stored first, since the mark and the redrawn screen depend on him.
    /// </summary>
    static void TakeMentor(FriendListData mentor)
    {
        UserData?.UpdateMyMentor(mentor, bGraduate: false);
        ZVCPopupFriendMentoringSearch.CheckInstanceAndClose();
        MarkMentoring();
        FriendScreen?.RefreshMentoring();
    }

    /// <summary>
    /// Something waits for a mentee as long as he has no mentor, or a reward to take. That is nothing to the mentor that he becomes, for whom
    /// the server says when something does.
    /// </summary>
    static void MarkMentoring()
    {
        if (UserData is { } user)
        {
            // For a mentor the mark copies bMentorReward. For a mentee it needs a current season
            // and one of the two reasons: without a mentor it is on during a season, but off when
            // GetCurrentTempet gives null.
            user.SetMentoringNotify(
                ZVCMentoringUtil.GetMentoringIdentity(user) == MentoringIdentity.Mentor
                    ? user.MentoringData.bMentorReward
                    : ZVCMentoringUtil.GetCurrentTempet() is not null
                        && (ZVCMentoringUtil.IsDontHaveMentor(user) || ZVCMentoringUtil.IsCanReceiveMenteeMissionReward(user))
            );
            FriendScreen?.RefreshMentoring();
        }
    }

    static void ShowMentorReward(ZVMRewardData? reward, List<int> steps)
    {
        // Without a reward or a user nothing is granted or shown, yet the steps are still passed
        // to the popup below.
        if (reward is not null && UserData is { } user)
        {
            user.GetReward(reward);
            ZVCUIResult.Instance?.OpenRewardGain(
                reward,
                null,
                ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTOR_INVITE_REWARD_TITLE"),
                ZVCGameEventManager.IsWaiting() ? ZVCGameEventManager.WaitFinished : null
            );
        }

        ZVCPopupFriendMentoringInviteReward.OpenedInstance?.ResetUI(steps);
    }
}
