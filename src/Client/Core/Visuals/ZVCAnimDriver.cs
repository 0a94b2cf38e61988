namespace Veltrane.Client;

/// <summary>
/// Steps a movement by hand: its owner decides about pause, speed and slow motion by the time that he passes, and asks which moments fell
/// into the last step.
/// </summary>
public abstract class ZVCAnimDriver
{
    bool m_bUpdateThisFrame;
    float m_fUpdateDeltaTime;

    protected SceneObject? Root { get; set; }

    protected string m_AnimName { get; set; } = "";

    protected bool m_bLoop { get; set; }

    protected float m_fPlaySpeed { get; private set; } = 1;

    /// <summary>Steps in every second frame only, by the time of both.</summary>
    protected bool m_bHalfUpdate { get; set; }

    public bool m_bAnimationEnd { get; protected set; }

    public bool m_bAnimStartThisFrame { get; protected set; }

    public float m_AnimTimeNow { get; protected set; }

    public float m_AnimTimeBefore { get; protected set; }

    public bool m_bShow { get; private set; } = true;

    protected bool WasActive { get; private set; }

    public string GetAnimName() => m_AnimName;

    /// <summary>Whether a moment of the movement, in seconds, fell into the last step. 0 is met once, when it starts.</summary>
    public bool EventTimer(float fTime) => (fTime == 0 && m_bAnimStartThisFrame) || (m_AnimTimeBefore < fTime && fTime <= m_AnimTimeNow);

    public virtual void SetPlaySpeed(float fSpeed) => m_fPlaySpeed = fSpeed;

    public void SetShow(bool bShow)
    {
        if (m_bShow != bShow)
        {
            m_bShow = bShow;
            Root?.SetActive(bShow);
        }
    }

    protected void Forget()
    {
        (Root, m_AnimName, m_bLoop, m_fPlaySpeed, m_bShow, WasActive) = (null, "", false, 1, true, false);
        (m_bAnimationEnd, m_bAnimStartThisFrame, m_AnimTimeNow, m_AnimTimeBefore) = (false, false, 0, 0);
        (m_bUpdateThisFrame, m_fUpdateDeltaTime) = (false, 0);
    }

    protected void NoteStart(string animName, bool bLoop, float fStartTime)
    {
        (m_AnimName, m_bLoop, m_bAnimationEnd, m_bAnimStartThisFrame) = (animName, bLoop, false, true);
        m_AnimTimeNow = m_AnimTimeBefore = fStartTime;
    }

    /// <summary>True when the object has come back since the last look: its movement starts anew.</summary>
    protected bool HasWoken(SceneObject watched)
    {
        var isBack = !WasActive && watched.IsActive;
        WasActive = watched.IsActive;
        return isBack;
    }

    protected void NoteStep(float now)
    {
        m_bAnimStartThisFrame = false;
        (m_AnimTimeBefore, m_AnimTimeNow) = (m_AnimTimeNow, now);
    }

    /// <summary>False: this frame's time is kept for the next one.</summary>
    protected bool TakeStep(float deltaTime, out float step)
    {
        step = deltaTime;
        if (!m_bHalfUpdate)
        {
            return true;
        }

        m_fUpdateDeltaTime += deltaTime;
        m_bUpdateThisFrame = !m_bUpdateThisFrame;
        if (!m_bUpdateThisFrame)
        {
            return false;
        }

        (step, m_fUpdateDeltaTime) = (m_fUpdateDeltaTime, 0);
        return true;
    }
}
