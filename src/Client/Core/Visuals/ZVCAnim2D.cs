/*
 * Drives an Animator by hand, with its own updating switched off. SetAnimObj binds the object,
 * Play starts a state, and Update must then be called each frame to note the time, handle the end
 * and step the animator. At the end of a state Update goes on to the follow-up registered for it,
 * or repeats it if it loops. The base class keeps the name, loop flag and times that EventTimer
 * reads.
 */
namespace Veltrane.Client;

/// <summary>Steps the states of an animator.</summary>
public sealed class ZVCAnim2D : ZVCAnimDriver
{
    readonly Dictionary<string, AnimAutoChange> m_dicAnimAutoChange = [];
    Animator? m_Animator;
    AnimatorStateInfo m_AnimatorStateInfo;
    /// <summary>
    /// Where the state stood, in passes. Update resumes from here when the object becomes active
    /// again.
    /// </summary>
    float m_AnimTimeNormal;

    public void Init()
    {
        Forget();
        (m_Animator, m_AnimatorStateInfo) = (null, default);
        m_dicAnimAutoChange.Clear();
    }

    /// <summary>An object without an animator stays unbound: nothing is stepped.</summary>
    public void SetAnimObj(SceneObject sprite)
    {
        // This also empties the follow-ups, so SetAnimAutoChange has to be called after binding.
        Init();
        if (sprite.GetComponentBelow<Animator>(withInactive: true) is { } animator)
        {
            (Root, m_Animator) = (sprite, animator);
            animator.Enabled = false;
            // Called for its side effect: it records whether the object is active, so the first
            // Update does not take an object that was active all along for one that has just come
            // back.
            HasWoken(animator.Object);
        }
    }

    public void SetAnimAutoChange(string animName, string nextAnimName, bool bLoop, float fAnimSpeed) =>
        m_dicAnimAutoChange[animName] = new AnimAutoChange(nextAnimName, bLoop, fAnimSpeed);

    public bool IsAnimationEnd() => m_AnimatorStateInfo.HasEnded;

    /// <param name="bNormalTime">In passes of the state instead of seconds.</param>
    public float GetAnimTimeNow(bool bNormalTime) =>
        bNormalTime ? m_AnimatorStateInfo.NormalizedTime : m_AnimatorStateInfo.NormalizedTime * m_AnimatorStateInfo.Length;

    public override void SetPlaySpeed(float fSpeed)
    {
        base.SetPlaySpeed(fSpeed);
        m_Animator?.Speed = fSpeed;
    }

    /// <summary>On an inactive object the movement starts when it becomes active.</summary>
    public void Play(string animName, bool bLoop, float fNormalTime = 0)
    {
        if (m_Animator is not { IsDestroyed: false } animator)
        {
            return;
        }

        NoteStart(animName, bLoop, 0);
        m_AnimTimeNormal = fNormalTime;
        animator.Speed = m_fPlaySpeed;
        HasWoken(animator.Object);
        // On an inactive object just the name, loop flag and position are kept; Update calls Play
        // again with them after waking.
        if (animator.Object.IsActive)
        {
            animator.Play(animName, -1, fNormalTime);
            // A step of no time makes the animator enter the state now, so that Current describes
            // the new state and not the one before.
            animator.Step(0);
            m_AnimatorStateInfo = animator.Current;
        }
    }

    public void Update(float deltaTime)
    {
        if (m_Animator is not { IsDestroyed: false } animator)
        {
            return;
        }

        if (HasWoken(animator.Object) && m_AnimName.Length > 0)
        {
            Play(m_AnimName, m_bLoop, m_AnimTimeNormal);
        }

        if (!animator.Object.IsActive)
        {
            return;
        }

        NoteStep(GetAnimTimeNow(bNormalTime: false));
        m_AnimTimeNormal = m_AnimatorStateInfo.NormalizedTime;
        m_AnimatorStateInfo = animator.Current;
        // The name is checked too, because the animator may be in another state, whose end must
        // not trigger this one's follow-up.
        if (m_AnimatorStateInfo.IsName(m_AnimName) && m_AnimatorStateInfo.HasEnded)
        {
            GoOnAfterEnd();
        }
        else
        {
            m_bHalfUpdate |= ZVCScenManager.GetScenManager()?.GetGameOptionData().AnimationQuality == GraphicOptionAnimationQuality.Normal;
            if (TakeStep(deltaTime, out var step))
            {
                animator.Step(step);
            }
        }
    }

    /// <summary>
    /// A follow-up goes before looping. Without one, the first end of a loop only sets
    /// m_bAnimationEnd, and the restart comes with the next Update.
    /// </summary>
    void GoOnAfterEnd()
    {
        if (m_dicAnimAutoChange.TryGetValue(m_AnimName, out var next))
        {
            // Set before Play, which copies the stored speed to the animator. It stays in force
            // for later movements until it is set again.
            SetPlaySpeed(next.m_fAnimSpeed);
            Play(next.m_AnimName, next.m_bLoop);
        }
        else if (m_bLoop && m_bAnimationEnd)
        {
            Play(m_AnimName, true);
        }

        m_bAnimationEnd = true;
    }
}
