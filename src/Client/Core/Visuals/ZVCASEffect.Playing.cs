/*
 * Plays an effect's animation, steps it and decides when it is over. PlayAnim starts the drivers,
 * Update steps them once per frame, and Stop lets the effect run out through its END animation and
 * its last particles. The death flag, once set, holds until ReStart or a reset clears it. Update
 * counts down first, so that an END started there is stepped at once, and checks for death last,
 * when the drivers are up to date.
 */
namespace Veltrane.Client;

// From the start of an effect to its end.
public sealed partial class ZVCASEffect
{
    const string EndAnim = "END";
    const float LeastSpeedChange = 0.01f;

    float m_fAnimSpeedFinal;
    bool m_UseMasterAnimSpeed;

    public string m_AnimName = "";
    public float m_fAnimSpeed;

    /// <summary>Seconds until it stops by itself; -1: never.</summary>
    public float m_fReserveDieTime;

    public bool m_bDie { get; private set; }

    /// <summary>Shorter names stand for none.</summary>
    public bool HasAnimName => m_AnimName.Length > 1;

    bool HasSkeleton => m_bSpine || m_bSpineUI;

    public void SetDie() => m_bDie = true;

    public bool IsEnd() => m_bDie;

    public void SetReserveDieTime(float fReserveDieTime) => m_fReserveDieTime = fReserveDieTime;

    public void SetUseMasterAnimSpeed(bool bValue) => m_UseMasterAnimSpeed = bValue;

    public float MakeAnimSpeed() =>
        m_UseMasterAnimSpeed && GetMasterUnit() is { } master ? m_fAnimSpeed * master.GetUnitFrameData().m_fAnimSpeed : m_fAnimSpeed;

    public void PlayAnim(string animName, bool bLoop = false, float fAnimSpeed = 1)
    {
        m_fAnimSpeed = fAnimSpeed;
        m_bPlayed = true;
        // With neither animator nor skeleton the name is not stored, so DieCheck goes by the
        // particles alone.
        if (m_Animator is not null || HasSkeleton)
        {
            m_AnimName = animName;
            SetPlaySpeed(MakeAnimSpeed());
            Play(animName, bLoop);
        }
    }

    public void ReStart()
    {
        m_bDie = false;
        Instance?.Hide();
        Instance?.Show();
        if (HasAnimName)
        {
            // The animation plays once here, even if it was looping before.
            Play(m_AnimName, loop: false);
        }
    }

    /// <summary>It plays its end, if it has one, and its particles fly out.</summary>
    /// <param name="bForce">It is over at once.</param>
    public void Stop(bool bForce = false)
    {
        if (m_bEndAnim && HasAnimName)
        {
            // The check of the name keeps a second Stop from starting END over again.
            if (m_Animator is not null && m_Anim2D.GetAnimName() != EndAnim)
            {
                m_Anim2D.Play(EndAnim, bLoop: false);
            }

            if (m_bSpine && m_AnimSpine.GetAnimName() != EndAnim)
            {
                m_AnimSpine.Play(EndAnim, bLoop: false);
            }
        }

        StopParticleEmit();
        // Without force the effect lives on until DieCheck finds it finished.
        m_bDie |= bForce;
    }

    public void StopParticleEmit()
    {
        foreach (var system in m_ParticleSystems)
        {
            system.Stop();
        }
    }

    public void Update(float fDeltaTime)
    {
        CountDownToDeath(fDeltaTime);
        ApplyScale();
        FollowMasterSpeed();
        StepDrivers(fDeltaTime);
        FollowBattleSpeed();
        m_bDie |= DieCheck();
    }

    /// <summary>Timelines do not keep an effect alive.</summary>
    public bool DieCheck()
    {
        // An effect with no animation name and no particles is over at its first check.
        if (HasAnimName && !HaveDriversEnded())
        {
            return false;
        }

        foreach (var system in m_ParticleSystems)
        {
            if (system is { IsEmitting: true, EmissionEnabled: true } or { Count: > 0 })
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// An animator or a world skeleton that has an END must be playing it and have finished it. A
    /// canvas skeleton only has to finish what it plays.
    /// </summary>
    bool HaveDriversEnded() =>
        (m_Animator is null || (m_Anim2D.IsAnimationEnd() && (!m_bEndAnim || m_Anim2D.GetAnimName() == EndAnim)))
        && (!HasSkeleton || m_AnimSpine.IsAnimationEnd())
        && (!m_bSpine || !m_bEndAnim || m_AnimSpine.GetAnimName() == EndAnim);

    void Play(string animName, bool loop)
    {
        m_Anim2D.Play(animName, loop);
        m_AnimSpine.Play(animName, loop);
    }

    void SetPlaySpeed(float speed)
    {
        m_Anim2D.SetPlaySpeed(speed);
        m_AnimSpine.SetPlaySpeed(speed);
    }

    void CountDownToDeath(float seconds)
    {
        if (m_fReserveDieTime <= 0)
        {
            return;
        }

        // With 0.05 seconds left, a step of 0.1 gives exactly 0 and stops the effect once, since
        // later steps return above. The stop is not forced, so END can still play.
        m_fReserveDieTime = Math.Max(m_fReserveDieTime - seconds, 0);
        if (m_fReserveDieTime == 0)
        {
            Stop();
        }
    }

    void FollowMasterSpeed()
    {
        // Compares with the speed last set here: an effect at 1 whose master goes to 1.2 is set to
        // 1.2, while a change of 0.005 is ignored.
        if (m_UseMasterAnimSpeed && MakeAnimSpeed() is var speed && Math.Abs(speed - m_fAnimSpeedFinal) > LeastSpeedChange)
        {
            SetPlaySpeed(m_fAnimSpeedFinal = speed);
        }
    }

    void StepDrivers(float seconds)
    {
        m_Anim2D.Update(seconds);
        m_AnimSpine.Update(seconds);
        // A world skeleton goes on to END without a Stop. Otherwise DieCheck, which waits for END,
        // would keep the effect alive after its animation.
        if (m_bSpine && m_bEndAnim && HasAnimName && m_AnimSpine.IsAnimationEnd() && m_AnimSpine.GetAnimName() != EndAnim)
        {
            m_AnimSpine.Play(EndAnim, bLoop: false);
        }
    }
}
