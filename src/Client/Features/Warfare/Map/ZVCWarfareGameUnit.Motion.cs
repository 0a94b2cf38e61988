/*
 * Moves a unit between places and plays its entry, flight, spawning and death. Move starts either
 * a glide or a hop and keeps it in m_Movement, which IsMoving reads and the turn-end timer waits
 * for. The pause flag is shared: it holds the movement and its tilt, and delays the callback of an
 * entry or flight.
 */
using System.Collections;
using System.Numerics;
using static Veltrane.Client.ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION;

namespace Veltrane.Client;

// Ships glide, everybody else hops. Both get there at the same moment.
public sealed partial class ZVCWarfareGameUnit
{
    /// <summary>Seconds that a hop stands still after its landing.</summary>
    const float WAIT_TIME_AFTER_LANDING = 0.5f;

    /// <summary>How far a hop comes towards the camera.</summary>
    const float HopHeight = 125;

    const float DyingTime = 2;

    Tween? m_Movement;
    Tween? m_Tilt;
    Routine? m_TurnEnd;
    /// <summary>
    /// Remembered beyond the call, so that a movement begun during a pause is held as well.
    /// </summary>
    bool m_bPause;

    public bool IsMoving() => m_Movement is { IsRunning: true };

    /// <summary>A second movement begins where the first has come to, and the first one's callback is never called.</summary>
    public void Move(Vector3 to, float time, Action<ZVCWarfareGameUnit>? onComplete = null, bool bOnlyJump = false)
    {
        StopMoving();
        if (CheckShipType() && !bOnlyJump)
        {
            Object.MakeLast();
            m_Movement = Object.TweenLocal(to, time).Eased(Ease.OutCubic).Then(() => onComplete?.Invoke(this));
        }
        else
        {
            // The wait is part of the sequence, so it is taken off the flight. A time of 1.2 gives
            // 0.7 s in the air and 0.5 s on the ground. Below 0.5 the flight shrinks to nothing,
            // but the wait remains, so the hop then outlasts a glide of that time.
            m_Movement = Hop(to, Math.Max(0, time - WAIT_TIME_AFTER_LANDING)).Then(() => onComplete?.Invoke(this));
        }

        // New tweens know nothing of an earlier pause, so the current flag is applied to them
        // here.
        SetPause(m_bPause);
        ZVCSoundManager.PlaySound("FX_UI_WARFARE_SHIP_MOVE", 1, 0, 0);
    }

    public void PlayAni(ZVC_WARFARE_GAME_UNIT_ANIMATION animation, Action? onComplete = null)
    {
        var state = animation switch
        {
            NWGUA_ENTER => "NUM_WARFARE_UNIT_ENTER",
            NWGUA_RUNAWAY => "NUM_WARFARE_UNIT_RUNAWAY",
            _ => "",
        };
        // NWGUA_IDLE has no state to play: nothing starts, and onComplete is not called.
        if (state.Length > 0)
        {
            m_Motion.Play(state);
            StartRoutine(AfterAni(onComplete));
        }
    }

    /// <summary>Ships heel over; everybody else shakes to pieces.</summary>
    public void PlayDieAni()
    {
        var figure = m_goNUM_WARFARE_USER_UNIT_IMG;
        if (CheckShipType())
        {
            figure.TweenAngles(new(0, 0, IsOurs ? 20 : -20), DyingTime);
        }
        else
        {
            figure.ShakeAngles(DyingTime, new Shake(new Vector3(0, 0, 40)));
        }
    }

    public void PlayEnemySpawnAni()
    {
        if (!IsOurs)
        {
            // The figure starts flat, with a height of 0, and springs up to full size.
            m_goNUM_WARFARE_USER_UNIT_IMG.LocalScale = new(1, 0, 1);
            m_goNUM_WARFARE_USER_UNIT_IMG.TweenScale(1, 0.4f).Eased(Ease.OutBack);
        }
    }

    /// <summary>Calls back 0.9 s after a turn that ended without a movement; one that comes in between holds it up.</summary>
    public void SetTurnEndTimer(Action<ZVCWarfareGameUnit> onEnd)
    {
        // Only the latest timer may report; without this, two calls would end the turn twice.
        m_TurnEnd?.Stop();
        m_TurnEnd = StartRoutine(TurnEnd(onEnd));
    }

    public void SetPause(bool bPause)
    {
        m_bPause = bPause;
        foreach (var tween in (ReadOnlySpan<Tween?>)[m_Movement, m_Tilt])
        {
            if (bPause)
            {
                tween?.Pause();
            }
            else
            {
                tween?.Resume();
            }
        }
    }

    void StopMoving()
    {
        m_Movement?.Stop();
        m_Tilt?.Stop();
        // A tilt stopped halfway would otherwise leave the figure crooked.
        m_goNUM_WARFARE_USER_UNIT_IMG.LocalAngles = Vector3.Zero;
    }

    /// <summary>
    /// The figure leans during the first third and straightens over the other two, in step with the
    /// rise and fall in Fly.
    /// </summary>
    TweenSequence Hop(Vector3 to, float time)
    {
        var from = Object.LocalPosition;
        m_Tilt = Tweens
            .Sequence()
            .Append(m_goNUM_WARFARE_USER_UNIT_IMG.TweenAngles(new(0, 0, -5), time / 3))
            .Append(m_goNUM_WARFARE_USER_UNIT_IMG.TweenAngles(Vector3.Zero, time * 2 / 3));
        return Tweens.Sequence().Append(Tweens.Run(Object, 0, 1, time, Fly)).Call(Land).Wait(WAIT_TIME_AFTER_LANDING);

        void Fly(float part)
        {
            // The rise reaches 1 at a third of the way and falls to 0 at the end. At two thirds
            // the fall is (1/3) * 1.5 = 0.5, cubed 0.125, which leaves 0.875 and a Z of about
            // -109.
            var rise =
                part <= 1 / 3f ? Eases.Evaluate(Ease.OutCubic, part * 3) : 1 - Eases.Evaluate(Ease.InCubic, (part - (1 / 3f)) * 1.5f);
            Object.LocalPosition = Vector3.Lerp(from, to, Eases.Evaluate(Ease.OutCubic, part)) with { Z = -HopHeight * rise };
        }

        void Land()
        {
            // Fly replaces Z by the height of the hop, so the exact target, with its own Z, is set
            // at the landing.
            Object.LocalPosition = to;
            PlayClickAni();
        }
    }

    /// <summary>Plays the bounce of a unit that lands.</summary>
    void PlayClickAni()
    {
        if (!CheckShipType())
        {
            m_goNUM_WARFARE_USER_UNIT_IMG.LocalScale = Vector3.One;
            m_goNUM_WARFARE_USER_UNIT_IMG.PunchScale(new(0.03f, -0.09f, 0), 0.6f, 5, 0.5f);
        }
    }

    IEnumerator AfterAni(Action? onComplete)
    {
        // A pause holds the callback back even when the animation has already ended.
        while (m_bPause || !m_Motion.Current.HasEnded)
        {
            yield return null;
        }

        onComplete?.Invoke();
    }

    IEnumerator TurnEnd(Action<ZVCWarfareGameUnit> onEnd)
    {
        // While the unit moves, nothing is taken off the remaining time, so the countdown goes on
        // from where it stood.
        for (var left = TurnFade; left > 0; left -= IsMoving() ? 0 : Time.Delta)
        {
            yield return null;
        }

        onEnd(this);
    }
}
