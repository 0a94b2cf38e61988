/*
 * Lists the reward steps of the current season, marks those reached and claimed, and lets the
 * mentor claim all that wait. Open starts with an empty claimed set and draws; each reward reply
 * then calls ResetUI, which adds the newly paid steps and draws again. Steps are identified
 * throughout by their required number of graduates. Once nothing is left, the reward flag is
 * cleared and the callback runs.
 */
namespace Veltrane.Client;

/// <summary>What a mentor gets for so many mentees who have finished their missions.</summary>
[ScreenLayout("ab_ui_zvm_ui_friend", "ZVM_UI_POPUP_FRIEND_MENTORING_INVITE_REWARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupFriendMentoringInviteReward : Popup<ZVCPopupFriendMentoringInviteReward>
{
    /// <summary>
    /// Required counts of the steps already paid, gathered over the replies since the last Open.
    /// </summary>
    HashSet<int> claimed = [];
    Action? m_callBack;

    public List<MentoringRewardStep> m_lstStep = [];
    public Label m_MENTORING_INVITE_COMPLETE_COUNT_TEXT_02 = null!;
    public Slider m_MENTORING_MISSION_LIST_PROGRESS_SLIDER = null!;
    public ZVCUIComStateButton m_BUTTON_ALL = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public PointerTriggers m_etBG = null!;

    /// <param name="history">The steps whose rewards have been taken.</param>
    /// <param name="onNothingLeft">Runs whenever no reward waits.</param>
    public void Open(HashSet<int> history, Action onNothingLeft)
    {
        (claimed, m_callBack) = ([], onNothingLeft);
        UIOpened();
        // The history is merged into the set just made, so the caller's own set is not changed by
        // later claims.
        ResetUI(history);
    }

    /// <summary>A reply names only what it has paid; what was claimed before stays claimed.</summary>
    public void ResetUI(IEnumerable<int> newlyClaimed)
    {
        if (ZVCMentoringUtil.GetCurrentTempet() is not { } season || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        claimed.UnionWith(newlyClaimed);
        var graduates = user.GetMenteeMissionCompletCnt();
        var rows = ZVMMentoringRewardTemplet.GetRewardGroupList(season.RewardGroupId) ?? [];
        if (rows.Count > m_lstStep.Count)
        {
            Log.Error($"{m_lstStep.Count}개 사용하기로 정함");
        }

        // Sorted because Progress needs ascending counts. Steps beyond the number of views in the
        // layout are left out, here and in all that follows.
        var steps = rows.OrderBy(static step => step.InviteSuccessRequireCnt).Take(m_lstStep.Count).ToList();
        foreach (var (place, (view, step)) in m_lstStep.ShowFor(steps).Index())
        {
            // Places the views evenly, the last at the right end: four steps stand at 0.25, 0.5,
            // 0.75 and 1, which matches the slider's scale.
            view.Object.AnchorMin = view.Object.AnchorMax = new((place + 1f) / steps.Count, 0.5f);
            view.Show(step, graduates, claimed.Contains(step.InviteSuccessRequireCnt));
        }

        m_MENTORING_INVITE_COMPLETE_COUNT_TEXT_02.Text = $"{graduates}";
        m_MENTORING_MISSION_LIST_PROGRESS_SLIDER.Value = Progress(
            [.. steps.Select(static step => step.InviteSuccessRequireCnt)],
            graduates
        );
        // With 3 graduates, steps at 1, 3 and 5 and only 1 claimed, the step at 3 still waits.
        var isLeft = steps.Exists(step => step.InviteSuccessRequireCnt <= graduates && !claimed.Contains(step.InviteSuccessRequireCnt));
        m_BUTTON_ALL.SetLock(!isLeft);
        if (!isLeft)
        {
            // Takes back the flag that the server's reward notice has set.
            user.SetMentorReward(false);
            m_callBack?.Invoke();
        }
    }

    /// <summary>The steps stand at equal distances, whatever they ask for.</summary>
    public static float Progress(IReadOnlyList<int> steps, int graduates)
    {
        // Expects ascending steps, since the count of those reached serves as the index of the
        // next one.
        var reached = steps.Count(step => step <= graduates);
        if (reached == steps.Count)
        {
            // Also keeps an empty list from being divided by its length.
            return steps.Count > 0 ? 1 : 0;
        }

        // Within a section the bar grows in proportion. Steps 1, 3, 5 with 2 graduates: one is
        // reached, half the way from 1 to 3 is done, so 1.5 / 3 = 0.5.
        var before = reached > 0 ? steps[reached - 1] : 0;
        return (reached + ((float)(graduates - before) / (steps[reached] - before))) / steps.Count;
    }

    protected override void InitUI()
    {
        m_lstStep.ForEach(static step => step.m_slot.Init());
        Bind(m_BUTTON_ALL, ZVCPacketSender.Send_ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ALL_REQ, HotkeyEventType.Confirm);
        Bind(m_btnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }
}
