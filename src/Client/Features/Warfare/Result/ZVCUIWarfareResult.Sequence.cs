using System.Collections;
using static Veltrane.Client.ZVCUIWRRewardSlot;

namespace Veltrane.Client;

// The film, the result, the rewards, then one thing after another that there is to tell.
public sealed partial class ZVCUIWarfareResult
{
    const float REWARD_SLOT_MAKE_START_TIME = 2.1833334f;

    /// <summary>Seconds that the result's animation takes.</summary>
    const float AnimationTime = 3.4666669f;

    const float AUTO_PROCESS_WAIT_TIME = 5;
    const float AUTO_PROCESS_WAIT_TIME_WITH_SPECIAL_EVENT = 10;

    /// <summary>Since the result is shown; it stands still while a popup or a button's action goes on.</summary>
    float m_fElapsedTime;
    bool m_bPause;
    float m_fFinalAutoProcessWaitTime;

    /// <summary>When the rewards have been seen: whatever is told next covers them.</summary>
    float RewardsSeenAt => REWARD_SLOT_MAKE_START_TIME + (m_lstZVCUIWRRewardSlot.Count * REWARD_SLOT_ANI_INTERVAL_TIME) + WHITE_IN_ANI_TIME;

    public IEnumerator UntilItGoesOn()
    {
        yield return Until(AnimationTime + m_fFinalAutoProcessWaitTime);
    }

    public IEnumerator WhilePaused(IEnumerator steps)
    {
        yield return Wait.Until(() => !m_bPause);
        m_bPause = true;
        yield return steps;
        m_bPause = false;
    }

    protected override void OnFrame()
    {
        m_fElapsedTime += m_bPause ? 0 : Time.Delta;
        m_lstZVCUIWRRewardSlot.ForEach(static slot => slot.ManualUpdate());
        LeaveRoomForSquad();
        if (ZVCRepeatOperaion.IsRunning)
        {
            m_Repeat.ShowCountDown(Math.Max(0, m_fFinalAutoProcessWaitTime + AnimationTime - m_fElapsedTime));
        }
    }

    static IEnumerator TellLevelUp()
    {
        var isTold = false;
        ZVCPopupUserLevelUp.OpenIfLevelChanged(() => isTold = true);
        yield return Wait.Until(() => isTold);
    }

    static IEnumerator TellUnlocked(STAGE_UNLOCK_REQ_TYPE? kind)
    {
        var isTold = kind is null;
        if (kind is { } wanted)
        {
            ZVCContentManager.ShowContentUnlockPopup(() => isTold = true, wanted);
        }

        yield return Wait.Until(() => isTold);
    }

    IWait Until(float time) => Wait.Until(() => m_fElapsedTime > time);

    /// <summary>The more there is to read, the longer the screen waits before it goes on by itself.</summary>
    void SetAutoProcessWaitTime()
    {
        var hasMoreToTell =
            ZVCContentManager.CheckLevelChanged()
            || (run?.Unlocks is { } kind && ZVCContentManager.HasUnlockedContent(kind))
            || ZVCRepeatOperaion.Current is { m_bAlarmRepeatOperationQuitByDefeat: true } or { m_bAlarmRepeatOperationSuccess: true };
        m_fFinalAutoProcessWaitTime = hasMoreToTell ? AUTO_PROCESS_WAIT_TIME_WITH_SPECIAL_EVENT : AUTO_PROCESS_WAIT_TIME;
    }

    IEnumerator Play(RunResult result)
    {
        if (result.IsWin)
        {
            yield return PlayIntro();
        }

        Present(result);
        yield return Until(REWARD_SLOT_MAKE_START_TIME);
        ShowRewards(result);
        yield return PresentNewcomers(result);
        yield return Until(Math.Max(AnimationTime - 1, RewardsSeenAt));
        yield return result.Report(this);
        yield return TellLevelUp();
        yield return TellUnlocked(result.Unlocks);
        yield return result.GoOn(this);
    }

    /// <summary>The animation stands still until they have been seen.</summary>
    IEnumerator PresentNewcomers(RunResult result)
    {
        var (rewards, slotsBefore) = result.Newcomers;
        if (rewards.Count == 0)
        {
            yield break;
        }

        m_Animtor.Speed = 0;
        yield return Until(REWARD_SLOT_MAKE_START_TIME + ((slotsBefore - 1) * REWARD_SLOT_ANI_INTERVAL_TIME) + WHITE_IN_ANI_TIME);
        m_PARTICLEOBJECT.Hide();
        var isSeen = false;
        ZVCUIGameResultGetUnit.ShowNewUnitGetUI(rewards, () => isSeen = true, result.IsAutomatic, bSkipDuplicateNormalUnit: true);
        yield return Wait.Until(() => isSeen);
        m_Animtor.Speed = 1;
    }
}
