namespace Veltrane.Client;

/// <summary>Mentoring: a mentee sees his mentor and the season's missions, a mentor his mentees and those whom he might invite.</summary>
public sealed partial class ZVCUIFriendMentoring : Component
{
    /// <summary>The mentees that the client knows are those of the last season.</summary>
    bool m_bHasOldMentees;

    public SceneObject m_objMentee = null!;
    public SceneObject m_objMentor = null!;
    public SceneObject m_objSeasonEnd = null!;
    public Label m_MENTORIG_REWARD_TIME = null!;

    /// <summary>Runs when there is nothing to see here: the season is being settled.</summary>
    [NotInLayout]
    public Action? Leave { get; set; }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static ZVMCommonProfile? Profile => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData?.commonProfile;

    static DateTime? SeasonEnd =>
        ZVMMissionManager.GetMissionTabTemplet(ZVCMentoringUtil.GetCurrentTempet()?.MissionTabId ?? 0)?.m_endTime is { } end
            ? ZVMTime.LocalToUTC(end)
            : null;

    public void Init()
    {
        InitMentee();
        InitMentor();
        Object.Hide();
    }

    /// <summary>What is known is shown at once; the server is asked for the rest.</summary>
    public void Open()
    {
        Object.Show();
        m_candidates.ForgetAsked();
        if (User?.MentoringData.SeasonId == 0)
        {
            ZVCPacketSender.Send_ZVMPacket_MENTORING_SEASON_ID_REQ();
            return;
        }

        switch (ZVCMentoringUtil.CheckMentoringSeason())
        {
            case ZVCMentoringUtil.MENTORING_STATS.MS_ACTIVE:
                ZVCPacketSender.Send_ZVMPacket_MENTORING_DATA_REQ();
                break;
            case ZVCMentoringUtil.MENTORING_STATS.MS_SEASON_ID_REQ:
                break;
            default:
                SayOutOfSeason();
                return;
        }

        Refresh();
    }

    public void Close()
    {
        Object.Hide();
        ZVCPopupFriendMentoringSearch.CheckInstanceAndClose();
        ZVCPopupFriendMentoringInviteReward.CheckInstanceAndClose();
    }

    public void Refresh()
    {
        if (!Object.IsActive || User is not { } user || ZVCMentoringUtil.GetCurrentTempet() is not { } season)
        {
            return;
        }

        var isMentor = ZVCMentoringUtil.GetMentoringIdentity(user) == MentoringIdentity.Mentor;
        m_objMentor.SetActive(isMentor);
        m_objMentee.SetActive(!isMentor);
        m_objSeasonEnd.SetActive(SeasonEnd < ZVCSynchronizedTime.GetServerUTCTime().AddYears(1));
        if (isMentor)
        {
            ShowMentor(user, season);
        }
        else
        {
            ShowMentee(user, season);
        }
    }

    public void OnRecv(ZVMPacket_MENTORING_DATA_ACK sPacket)
    {
        if (!Object.IsActive)
        {
            return;
        }

        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_MENTORING_SEASON_OUT)
        {
            SayOutOfSeason();
            return;
        }

        Refresh();
        if (ZVCMentoringUtil.GetMentoringIdentity(User) == MentoringIdentity.Mentor)
        {
            ZVCPacketSender.Send_ZVMPacket_MENTORING_MATCH_LIST_REQ(
                m_bHasOldMentees || User is { MentoringData: { lstMenteeMatch: not null, bMentoringNotify: true } }
            );
            m_bHasOldMentees = false;
        }
    }

    /// <summary>
    /// The server has said which season it is. That may still be the one that has just ended, so its times are not looked at again: they
    /// would have the server asked once more, and so on until the next begins.
    /// </summary>
    public void OnSeason(bool isNew)
    {
        m_bHasOldMentees |= isNew;
        if (!Object.IsActive)
        {
            return;
        }

        if (ZVCMentoringUtil.GetCurrentTempet() is null)
        {
            SayOutOfSeason();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_MENTORING_DATA_REQ();
            Refresh();
        }
    }

    /// <summary>Candidates have come: for a mentor into his list, for a mentee into a popup.</summary>
    public void OnCandidates()
    {
        if (!Object.IsActive)
        {
            return;
        }

        if (ZVCMentoringUtil.GetMentoringIdentity(User) == MentoringIdentity.Mentor)
        {
            m_candidates.Refresh();
        }
        else
        {
            ZVCPopupFriendMentoringSearch.Instance?.Open();
        }
    }

    protected override void OnFrame()
    {
        if (m_objSeasonEnd.ActiveSelf && SeasonEnd is { } end)
        {
            m_MENTORIG_REWARD_TIME.Text = ZVCSynchronizedTime.GetTimeLeftString(end);
        }
    }

    void SayOutOfSeason() => Prompts.Tell("SI_DP_FRIEND_MENTORING_SEASON_CALCULATE", () => Leave?.Invoke());
}
