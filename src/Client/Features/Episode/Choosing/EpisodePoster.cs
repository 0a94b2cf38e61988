namespace Veltrane.Client;

/// <summary>
/// What all cards of episodes share: picture, names, the lock with its reason, and the time until it opens or ends. It keeps lock and
/// time up to date, and sends the player home when the episode ends before his eyes.
/// </summary>
public sealed class EpisodePoster : Component
{
    readonly FrameTimer everySecond = new();

    public ZVCUIComStateButton m_Button = null!;
    public Image m_imgBG = null!;
    public IllustrationFrame m_Cover = null!;
    public Label m_lbEPTitle = null!;
    public Label m_lbEPName = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_goLock = null!;
    public Label m_lbLockMessage = null!;
    public SceneObject m_ZVM_UI_OPERATION_EPISODE_TIME = null!;
    public Label m_TIME_TEXT = null!;
    public SceneObject m_EventBadge = null!;

    public ZVMEpisodeTemplet? Episode { get; private set; }

    public bool IsLocked => m_goLock.ActiveSelf;

    ContentsType Gate { get; set; }

    /// <param name="gate">What has to be open besides the episode itself.</param>
    public void SetData(ZVMEpisodeTemplet? episode, ContentsType gate = ContentsType.None)
    {
        (Episode, Gate) = (episode, gate);
        Object.SetActive(episode is not null);
        if (episode is null)
        {
            m_Cover.Clear();
            return;
        }

        m_imgBG.Sprite = episode.Thumbnail;
        m_lbEPTitle.Text = episode.GetEpisodeTitle();
        m_lbEPName.Text = episode.GetEpisodeName();
        m_lbDesc.Text = episode.subTemplet?.GetEpisodeDesc() ?? "";
        m_EventBadge.SetActive(ZVMEpisodeMgr.CheckEpisodeHasEventDrop(episode));
        ShowState(episode);
    }

    protected override void OnFrame()
    {
        if (!everySecond.IsDue() || Episode is not { } episode)
        {
            return;
        }

        var wasOpen = !IsLocked;
        ShowState(episode);
        if (wasOpen && episode.subTemplet is { IsOpen: false })
        {
            Operations.LeaveExpiredEvent();
        }
    }

    void ShowState(ZVMEpisodeTemplet episode)
    {
        var condition = episode.GetUnlockInfo(EPISODE_DIFFICULTY.NORMAL);
        var reason = ReasonOfLock(episode, condition);
        var tint = reason is null ? Color.White : EpisodePictures.Dimmed;
        m_goLock.SetActive(reason is not null);
        m_lbLockMessage.Text = reason ?? "";
        m_imgBG.Color = tint;
        m_Cover.Show(episode.subTemplet?.CoverIllust ?? "", tint);
        m_TIME_TEXT.Text =
            IsLocked && !ZVMContentUnlockManager.IsStarted(condition)
                ? ZVCStringTable.GetString(
                    "SI_DP_TIME_TO_OPEN",
                    ZVCUtilString.GetRemainTimeString(ZVMContentUnlockManager.GetConditionStartTime(condition), 2)
                )
            : episode.subTemplet is { HasEventTimeLimit: true } sub ? ZVCUtilString.GetRemainTimeStringEx(sub.EpisodeDateEndUtc)
            : "";
        m_ZVM_UI_OPERATION_EPISODE_TIME.SetActive(m_TIME_TEXT.Text.Length > 0);
    }

    string? ReasonOfLock(ZVMEpisodeTemplet episode, in UnlockInfo condition) =>
        !ZVCContentManager.IsContentsUnlocked(Gate) ? ZVCContentManager.GetLockedMessage(Gate)
        : !ZVMEpisodeMgr.IsPossibleEpisode(Operations.User, episode) ? ZVCUtilString.GetUnlockConditionRequireDesc(condition)
        : episode.subTemplet is { IsOpen: false } ? ZVCStringTable.GetString("SI_MENU_EXCEPTION_EVENT_EXPIRED_SIMPLE")
        : !episode.IsOpenedDayOfWeek() ? ZVCStringTable.GetString("SI_DP_DAILY_CHECK_DAY")
        : null;
}
