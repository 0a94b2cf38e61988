namespace Veltrane.Model;

/// <summary>
/// A unit or a damage effect: it goes from state to state, and things happen at times of each. A time is read on the
/// clock of the animation or on that of the state.
/// </summary>
public abstract class BattleActor : ZVMObjectPoolData
{
    /// <summary>Set when it enters a battle.</summary>
    public ZVMGame m_ZVMGame = null!;

    // By the time of the event: what has happened once does not happen again until the clock restarts.
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampAnim = [];
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampState = [];

    public abstract bool CheckEventCondition(ZVMEventCondition cCondition);

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime)
    {
        var (before, now) = GetClock(bAnim);
        return EventTimer(fTime, bOneTime, before, now, bAnim ? m_EventTimeStampAnim : m_EventTimeStampState);
    }

    /// <summary>Whether the clock is in the window. One that the frame has jumped over counts once.</summary>
    public bool EventTimer(bool bAnim, float fTimeMin, float fTimeMax) =>
        IsInWindow(bAnim, fTimeMin, fTimeMax) || EventTimer(bAnim, fTimeMin, bOneTime: true);

    /// <summary>Whether the clock has crossed the time. Events of the same frame can share one.</summary>
    public bool EventTimer(float fTimeTarget, bool bOneTime, float fTimeBack, float fTimeNow, Dictionary<float, ZVMTimeStamp> dicTimeStamp)
    {
        if (!IsCrossed(fTimeTarget, fTimeBack, fTimeNow))
        {
            return false;
        }

        if (!bOneTime)
        {
            return true;
        }

        if (dicTimeStamp.TryGetValue(fTimeTarget, out var stamp))
        {
            return !stamp.m_FramePass;
        }

        dicTimeStamp.Add(fTimeTarget, (ZVMTimeStamp)m_ZVMGame.GetObjectPool().OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMTimeStamp)!);
        return true;
    }

    protected abstract (float Before, float Now) GetClock(bool anim);

    /// <summary>Whether events at time 0 are due.</summary>
    protected abstract bool IsStart(float now);

    protected float GetEventClock(ZVMTimedEvent happening) => GetClock(happening.m_bAnimTime).Now;

    // PERF: most events are not due in most frames, so all ask the clock before the condition, which costs more.
    protected bool Fires(ZVMOneTimeEvent happening, bool stateEnd) =>
        happening.m_bStateEndTime
            ? stateEnd && CheckEventCondition(happening.m_Condition)
            : FiresAt(happening.m_Condition, happening.m_bAnimTime, happening.m_fEventTime);

    /// <summary>The sound of an animation that loops is heard in every pass.</summary>
    protected bool Fires(ZVMEventSound sound, bool stateEnd, bool loops) =>
        loops && !sound.m_bStateEndTime
            ? EventTimer(sound.m_bAnimTime, sound.m_fEventTime, bOneTime: false) && CheckEventCondition(sound.m_Condition)
            : Fires(sound, stateEnd);

    /// <summary>Once, when the clock reaches the time.</summary>
    protected bool FiresAt(ZVMEventCondition condition, bool anim, float time)
    {
        var (before, now) = GetClock(anim);
        return IsCrossed(time, before, now) && CheckEventCondition(condition) && EventTimer(anim, time, bOneTime: true);
    }

    protected bool IsOpen(ZVMWindowEvent window) =>
        (IsInWindow(window.m_bAnimTime, window.m_fEventTimeMin, window.m_fEventTimeMax) && CheckEventCondition(window.m_Condition))
        || FiresAt(window.m_Condition, window.m_bAnimTime, window.m_fEventTimeMin);

    protected bool IsOpen(ZVMSpeedEvent speed, bool stateEnd) =>
        speed.m_bStateEndTime ? stateEnd && CheckEventCondition(speed.m_Condition) : IsOpen(speed);

    /// <summary>The attack is due in this frame. Each time its window opens, it hits everybody afresh.</summary>
    protected bool IsOpen(ZVMEventAttack attack, ZVMDamageInst hits)
    {
        if (!FiresAt(attack.m_Condition, attack.m_bAnimTime, attack.m_fEventTimeMin))
        {
            return IsOpen(attack);
        }

        hits.Init();
        return true;
    }

    protected void ApplySpeeds<T>(List<T> events, ref float speed, bool stateEnd)
        where T : ZVMAxisSpeedEvent
    {
        foreach (var change in events)
        {
            if (IsOpen(change, stateEnd))
            {
                Blend(ref speed, change.GetSpeed(GetEventClock(change), speed), change.m_bAdd, change.m_bMultiply);
            }
        }
    }

    /// <summary>A speed of -1 leaves its axis alone.</summary>
    protected void ApplySpeeds(List<ZVMEventSpeed> events, ref float speedX, ref float speedY, bool stateEnd)
    {
        foreach (var change in events)
        {
            if (!IsOpen(change, stateEnd))
            {
                continue;
            }

            var time = GetEventClock(change);
            if (!change.m_SpeedX.IsNearlyEqual(-1))
            {
                Blend(ref speedX, change.GetSpeedX(time, speedX), change.m_bAdd, change.m_bMultiply);
            }

            if (!change.m_SpeedY.IsNearlyEqual(-1))
            {
                Blend(ref speedY, change.GetSpeedY(time, speedY), change.m_bAdd, change.m_bMultiply);
            }
        }
    }

    static void Blend(ref float speed, float value, bool add, bool multiply) =>
        speed =
            add ? speed + value
            : multiply ? speed * value
            : value;

    /// <summary>Towards 0, and not beyond.</summary>
    protected static void Brake(ref float speed, float braking) =>
        speed = speed >= 0 ? Math.Max(0, speed - braking) : Math.Min(0, speed + braking);

    protected static void Glide(ZVMTrackingFloat tracker, float from, float to, ZVMEventMove move)
    {
        tracker.SetNowValue(from);
        tracker.SetTracking(to, move.m_MoveTime, move.m_MoveTrackingType);
    }

    protected static void RunEventMove(ZVMTrackingFloat tracker, float deltaTime, bool stop, ref float speed, ref float place)
    {
        if (stop)
        {
            tracker.StopTracking();
        }
        // One that stands still has nothing to tell, but for the step after its last.
        if (!tracker.IsTracking())
        {
            return;
        }

        tracker.Update(deltaTime);
        if (!tracker.IsTracking())
        {
            return;
        }

        speed = 0;
        place = tracker.GetNowValue();
    }

    /// <summary>An actor that was nowhere in the last frame (-1) counts as having been where it is now.</summary>
    protected static void FillBefore(ref float before, float now)
    {
        if (before.IsNearlyEqual(-1))
        {
            before = now;
        }
    }

    protected void EndFrameOfEvents()
    {
        EndFrame(m_EventTimeStampAnim);
        EndFrame(m_EventTimeStampState);

        static void EndFrame(Dictionary<float, ZVMTimeStamp> stamps)
        {
            if (stamps.Count == 0)
            {
                return;
            }

            foreach (var stamp in stamps.Values)
            {
                stamp.m_FramePass = true;
            }
        }
    }

    /// <summary>The clock of the animation starts again, and with allClocks that of the state too.</summary>
    protected void RestartEvents(bool allClocks)
    {
        Drop(m_EventTimeStampAnim);
        if (allClocks)
        {
            Drop(m_EventTimeStampState);
        }
    }

    bool IsInWindow(bool anim, float from, float to)
    {
        var now = GetClock(anim).Now;
        return from <= now && now <= to;
    }

    bool IsCrossed(float time, float before, float now) => (before < time && time <= now) || (time.IsNearlyZero() && IsStart(now));

    void Drop(Dictionary<float, ZVMTimeStamp> stamps)
    {
        if (stamps.Count == 0)
        {
            return;
        }

        foreach (var stamp in stamps.Values)
        {
            m_ZVMGame.GetObjectPool().CloseObj(stamp);
        }

        stamps.Clear();
    }
}
