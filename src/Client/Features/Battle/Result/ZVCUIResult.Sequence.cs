/*
 * Runs the screen as one coroutine, ProcessResultUI. It shows the title, then contracts, world map
 * and middle page, level-up, recruits and the later pages, and at last plays the title's outro and
 * closes. Pages are driven through ProcessSubUI, which waits for their end. The waits share two
 * flags: m_bPause holds them back and m_bHadUserInput cuts them short, so the latter is cleared
 * before each wait that listens to it. The fields about recruits must be set before the run
 * starts.
 */
using System.Collections;

namespace Veltrane.Client;

// The title, then the pages one after another, then the title's way out.
public sealed partial class ZVCUIResult
{
    /// <summary>
    /// In seconds. Applies when no page is left and the title stands alone.
    /// </summary>
    const float EmptyScreenTime = 5;
    const float RepeatCountDown = 5;

    /// <summary>Seconds until it looks again whether the player has chosen a network.</summary>
    const float ShareMenuTime = 3;

    /// <summary>
    /// True exactly while ProcessCountDown is counting.
    /// </summary>
    bool m_bProcessingCountDown;
    List<ZVMRewardData?> m_lstUnitGainRewardData = [];
    bool m_bSkipDuplicateUnitGain;
    bool m_bDefaultSort;

    public float UI_TITLE_ANI_END_DELAY = 0.5f;
    /// <summary>
    /// A short wait at the end that no touch can cut.
    /// </summary>
    public float NoSkipSecond = 0.1f;

    /// <summary>The player has left the next step to the game: nothing waits for a touch.</summary>
    public static bool IsRunAutomatic =>
        ZVCRepeatOperaion.IsRunning
        || (ZVCScenManager.GetScenManager()?.GetNowScenID(), ZVCScenManager.CurrentUserData()?.m_UserOption) switch
        {
            (ZVM_SCEN_ID.NSI_DIVE, var options) => options is { m_bAutoDive: true },
            (ZVM_SCEN_ID.NSI_WARFARE_GAME, var options) => options is { m_bAutoWarfare: true },
            (ZVM_SCEN_ID.NSI_GAME_RESULT, _) => ZVC_SCEN_GAME.CheckAutoGame(),
            _ => false,
        };

    /// <summary>
    /// Depends on the data the pages have been given, so asking before they are set gives a wrong
    /// answer.
    /// </summary>
    bool HasPageToShow => GetSubUIEnumerator().Any(static page => page.ProcessRequired);

    /// <summary>Whether recruits come first. The title would stand between the open door and them.</summary>
    bool BeginsWithRecruits =>
        !m_bSkipDuplicateUnitGain
        && m_lstUnitGainRewardData.Exists(static reward => reward?.unitDataList.Count + reward?.operatorList.Count > 0);

    /// <summary>
    /// Waits for the popup's callback, except in the episode scene. If the callback comes at once,
    /// no frame is lost.
    /// </summary>
    static IEnumerator AnnounceLevelUp()
    {
        if (ZVCScenManager.GetScenManager()?.GetNowScenID() != ZVM_SCEN_ID.NSI_EPISODE)
        {
            var isAnnounced = false;
            ZVCPopupUserLevelUp.OpenIfLevelChanged(() => isAnnounced = true);
            while (!isAnnounced)
            {
                yield return null;
            }
        }
    }

    /// <summary>
    /// Null for a type without a title; callers then show and animate nothing.
    /// </summary>
    Animator? TitleOf(eTitleType type) =>
        type switch
        {
            eTitleType.Win => m_aniTitleWin,
            eTitleType.Lose => m_aniTitleLose,
            eTitleType.Get => m_aniTitleGet,
            eTitleType.Replay => m_aniTitleReplay,
            eTitleType.WinPrivate => m_aniTitleWinPrivate,
            eTitleType.LosePrivate => m_aniTitleLosePrivate,
            eTitleType.DrawPrivate => m_aniTitleDrawPrivate,
            _ => null,
        };

    void SelectTitle(eTitleType type)
    {
        // A replay overrides whatever title was asked for.
        m_eCurrentTitleType = ZVCReplayMgr.IsPlayingReplay() ? eTitleType.Replay : type;
        m_uiCurrentPlayingTitleAni = TitleOf(m_eCurrentTitleType);
    }

    void OpenTitleAndBackground()
    {
        // All are hidden first, or the title of an earlier result could stay beside the new one.
        foreach (var type in Enum.GetValues<eTitleType>())
        {
            TitleOf(type)?.Object.Hide();
        }

        if (m_uiCurrentPlayingTitleAni?.Object is { } title)
        {
            PutBehindWord(title, m_Squad.Object);
            PutBehindWord(title, m_LeaderView.Object);
            title.Show();
        }
    }

    /// <summary>But in front of the sky: what some people hold up would cover the first letter.</summary>
    static void PutBehindWord(SceneObject title, SceneObject people)
    {
        // Done once per title. With the word at index 2, the people take 2 and the word moves to
        // 3; doing it again would give them 3 and put them in front of the word.
        if (people.Parent != title && title.Find("Place") is { } word)
        {
            people.SetParent(title, keepWorld: false);
            people.SiblingIndex = word.SiblingIndex;
        }
    }

    IEnumerator ProcessResultUI(bool bAutoSkip)
    {
        // With the screen dark during repeated battles, pages, level-up and recruits are all
        // passed over.
        if (ZVCRepeatOperaion.IsRunning && ZVCPowerSaveMode.IsOn)
        {
            yield return Wait.NextFrame;
            Close();
            yield break;
        }

        // A pause left on would hold up every wait that follows.
        SetPause(false);
        m_uiReward.JoinTo(m_uiSubUIMiddle);
        // The reward pages have the screen to themselves only under the Get title, with no middle
        // page and no squad in view.
        m_uiReward.IsAlone = m_uiMiscContract.IsAlone =
            m_eCurrentTitleType == eTitleType.Get && !m_uiSubUIMiddle.ProcessRequired && !m_Squad.Object.ActiveSelf;
        OpenTitleAndBackground();
        // No wait if recruits come first. Missing rewards count as having none.
        yield return WaitTimeOrUserInput(BeginsWithRecruits ? 0 : UI_TITLE_ANI_END_DELAY);
        m_objBottomButton.Show();

        // The contract page may have several rounds, and it is closed after each.
        while (m_uiMiscContract.ProcessRequired && m_uiMiscContract.WillProcess())
        {
            yield return ProcessSubUI(m_uiMiscContract, bAutoSkip);
            m_uiMiscContract.Close();
        }

        // Chosen before the first one runs, so what a page does can't change the selection.
        foreach (var page in Array.FindAll<ZVCUIResultSubUIBase>([m_uiWorldmap, m_uiSubUIMiddle], static page => page.ProcessRequired))
        {
            yield return ProcessSubUI(page, bAutoSkip);
            // The page that the rewards were joined to stays open, so that both can be seen
            // together.
            if (page != m_uiReward.PageAbove)
            {
                page.Close();
            }
        }

        yield return AnnounceLevelUp();
        yield return ProcessUnitGain(bAutoSkip);
        yield return ProcessLaterPages(bAutoSkip);
        if (!HasPageToShow)
        {
            yield return WaitTimeOrUserInput(bAutoSkip ? 0 : EmptyScreenTime);
        }

        // A pause holds the screen open even after the last page.
        yield return Wait.Until(() => !m_bPause);
        yield return Wait.Seconds(NoSkipSecond);
        // Looked at every three seconds, so the screen may stay that long after the menu has
        // closed.
        while (ZVCPopupSnsShareMenu.IsInstanceOpen)
        {
            yield return Wait.Seconds(ShareMenuTime);
        }

        yield return CloseTitleAndBackground();
        // If the player hasn't touched anything for a while, the screen leaves by itself, and a
        // touch meant for it could land on what comes next. Unscaled time keeps this independent
        // of the game's speed.
        if (Time.UnscaledNow - lastInput > LeavingTime)
        {
            ZVCUIManager.SwallowLateInput();
        }

        Close();
    }

    /// <summary>In a run of repeated battles the last page counts down to the next.</summary>
    IEnumerator ProcessLaterPages(bool bAutoSkip)
    {
        // The order here is the order on screen.
        ZVCUIResultSubUIBase[] later =
        [
            m_uiReward,
            m_uiTip,
            m_uiShadowTime,
            m_uiShadowLife,
            m_uiTrim,
            m_ui_FierceBattle,
            m_uiKillCount,
            m_ui_RearmExtract,
        ];
        // Collected beforehand, so the loop knows which page is the last. With none, the loop and
        // its look at pages[^1] don't run.
        var pages = Array.FindAll(later, static page => page.ProcessRequired);
        foreach (var page in pages)
        {
            var countsDown = bAutoSkip && page == pages[^1];
            // The page must know before it starts that a countdown will follow.
            page.SetReserveCountdown(countsDown);
            yield return ProcessSubUI(page, bAutoSkip);
            // Counts before the page is closed, so it stays readable meanwhile.
            if (countsDown)
            {
                yield return ProcessCountDown();
            }

            page.Close();
        }
    }

    IEnumerator ProcessUnitGain(bool bAutoSkip)
    {
        var isOver = false;
        ZVCUIGameResultGetUnit.ShowNewUnitGetUI(
            m_lstUnitGainRewardData,
            () => isOver = true,
            bAutoSkip,
            m_bDefaultSort,
            m_bSkipDuplicateUnitGain
        );
        // The callback ends the wait, also if it came during the call above.
        while (!isOver)
        {
            yield return Wait.NextFrame;
        }
    }

    IEnumerator ProcessSubUI(ZVCUIResultSubUIBase subUI, bool bAutoSkip)
    {
        yield return Wait.Until(() => !m_bPause);
        // Cleared after the pause, so a touch meant for the page before doesn't skip this one.
        m_bHadUserInput = false;
        subUI.Object.Show();
        yield return subUI.Process(bAutoSkip);
        // Process may return while the page is still busy, so its own word is awaited too.
        yield return Wait.Until(() => !m_bPause && subUI.IsProcessFinished());
    }

    IEnumerator WaitTimeOrUserInput(float waitTime)
    {
        // This method isn't an iterator itself, so the flag is cleared at the call. Both
        // conditions are passed as functions because they must be read anew during the wait.
        m_bHadUserInput = false;
        return ZVCUIResultSubUIBase.WaitTimeOr(waitTime, () => m_bHadUserInput, () => m_bPause);
    }

    /// <summary>The last moment of an automatic run. Each touch or key takes a second off it.</summary>
    IEnumerator ProcessCountDown()
    {
        m_bProcessingCountDown = true;
        // Starts at 5 seconds between repeated battles and at 1 otherwise. Untouched, 5 takes five
        // seconds; with two touches, about three. A pause stops the time, but touches still count.
        for (
            var left = ZVCRepeatOperaion.IsRunning ? RepeatCountDown : 1;
            left > 0;
            left -= (m_bPause ? 0 : Time.Delta) + (m_bHadUserInput ? 1 : 0)
        )
        {
            // Cleared before the frame passes, so input within that frame takes off one second,
            // however many touches it held.
            m_bHadUserInput = false;
            m_RepeatBadge.ShowCountDown(left);
            yield return Wait.NextFrame;
        }

        m_bProcessingCountDown = false;
        if (m_amtorRepeatOperation.Object.IsActive)
        {
            m_amtorRepeatOperation.Play("ZVM_UI_RESULT_REPEAT_OUTRO");
        }
    }

    IEnumerator CloseTitleAndBackground()
    {
        HideCommonObjects();
        if (m_uiCurrentPlayingTitleAni is { } title)
        {
            title.Play("OUTRO");
            // The animator needs a frame to enter OUTRO; before that, Current would still describe
            // the old state.
            yield return Wait.NextFrame;
            // Length by speed gives the real time: 1.2 seconds at speed 2 lasts 0.6. A touch ends
            // it sooner.
            yield return WaitTimeOrUserInput(title.Current.Length / title.Current.Speed);
        }
    }
}
