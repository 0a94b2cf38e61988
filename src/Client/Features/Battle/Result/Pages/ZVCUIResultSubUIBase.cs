using System.Collections;

namespace Veltrane.Client;

/// <summary>A page of the result screen. It reveals its content by itself; a touch takes it to its end.</summary>
public abstract class ZVCUIResultSubUIBase : Component
{
    const string LIST_OUT_SOUND_ASSET_NAME = "FX_UI_TITLE_OUT_TEST";
    const float SKIP_DELAY = 0.1f;
    const float MAX_ANI_WAIT_TIME = 5;

    /// <summary>The page was filled with something to show.</summary>
    public bool ProcessRequired { get; set; }

    /// <summary>From the top of the pages; what lies below may be used by others.</summary>
    public virtual float FilledHeight => Object.Size.Y;

    protected bool m_bIgnoreAutoClose { get; set; }

    protected bool m_bPause { get; private set; }

    /// <summary>The page is the last of an automatic run, and stays for the count-down.</summary>
    protected bool m_bWillPlayCountdown { get; private set; }

    protected bool m_bHadUserInput { get; set; }

    protected bool m_bFinished { get; set; }

    /// <summary>Without a limit for a time below zero. The time stands still in a pause.</summary>
    public static IEnumerator WaitTimeOr(float waitTime, Func<bool> isCutShort, Func<bool> isPaused)
    {
        for (var elapsed = 0f; (waitTime < 0 || elapsed < waitTime) && !isCutShort(); elapsed += isPaused() ? 0 : Time.Delta)
        {
            yield return Wait.NextFrame;
        }
    }

    public IEnumerator Process(bool bAutoSkip)
    {
        if (!Object.IsActive)
        {
            yield break;
        }

        (m_bFinished, m_bPause, m_bHadUserInput) = (false, false, false);
        StartRoutine(InnerProcess(bAutoSkip));
        yield return Wait.Until(() => IsProcessFinished() || m_bHadUserInput);
        if (!IsProcessFinished())
        {
            FinishProcess();
        }
    }

    public virtual bool IsProcessFinished() => m_bFinished;

    public virtual void FinishProcess()
    {
        m_bFinished = true;
        StopAllRoutines();
    }

    public virtual void Close() => Object.Hide();

    public virtual void OnUserInput() => m_bHadUserInput = true;

    public void SetPause(bool bValue) => m_bPause = bValue;

    public void SetReserveCountdown(bool bValue) => m_bWillPlayCountdown = bValue;

    protected abstract IEnumerator InnerProcess(bool bAutoSkip);

    protected void PlaySound(string name) => ZVCSoundManager.PlaySound(name, 1, Object.Position.X, 0);

    protected IEnumerator WaitTimeOrUserInput(float waitTime)
    {
        m_bHadUserInput = false;
        return WaitTimeOr(waitTime, () => m_bHadUserInput, () => m_bPause);
    }

    protected IEnumerator WaitAniOrInput(Animator? animator)
    {
        m_bHadUserInput = false;
        yield return animator is null ? Wait.Seconds(SKIP_DELAY) : Wait.NextFrame;
        yield return WaitTimeOr(
            m_bIgnoreAutoClose ? -1 : MAX_ANI_WAIT_TIME,
            () => m_bHadUserInput || animator is { Current.HasEnded: true },
            () => m_bPause
        );
    }

    protected IEnumerator WaitWhilePaused()
    {
        yield return Wait.Until(() => !m_bPause);
    }

    protected IEnumerator PlayCloseAnimation(Animator animator)
    {
        PlaySound(LIST_OUT_SOUND_ASSET_NAME);
        animator.Play("OUTRO");
        return WaitAniOrInput(animator);
    }

    /// <summary>The whole run of a page that only stands there: for the limit in an automatic run, else as long as any wait.</summary>
    protected IEnumerator Stand(bool bAutoSkip, float limit, Animator? awaited = null)
    {
        yield return WaitWhilePaused();
        yield return bAutoSkip ? WaitTimeOrUserInput(limit) : WaitAniOrInput(awaited);
        FinishProcess();
    }
}
