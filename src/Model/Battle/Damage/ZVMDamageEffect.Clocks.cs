namespace Veltrane.Model;

/// <summary>The clocks of the state and of its animation, and what is due on them.</summary>
public partial class ZVMDamageEffect
{
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampAnim = [];
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampState = [];

    public virtual bool CheckEventCondition(ZVMEventCondition cCondition) =>
        GetMasterUnit() is { } master
        && master.CheckEventCondition(cCondition, m_MasterUnitPhase, master.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP);

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime) => bAnim
        ? EventTimer(fTime, bOneTime, m_DEData.m_fAnimTimeBack, m_DEData.m_fAnimTime, m_EventTimeStampAnim)
        : EventTimer(fTime, bOneTime, m_DEData.m_fStateTimeBack, m_DEData.m_fStateTime, m_EventTimeStampState);

    /// <summary>Whether the clock is in the window. One that the frame has jumped over counts once.</summary>
    public bool EventTimer(bool bAnim, float fTimeMin, float fTimeMax) =>
        IsInWindow(bAnim, fTimeMin, fTimeMax) || EventTimer(bAnim, fTimeMin, bOneTime: true);

    /// <summary>Whether the clock has crossed the time.</summary>
    public bool EventTimer(float fTimeTarget, bool bOneTime, float fTimeBack, float fTimeNow, Dictionary<float, ZVMTimeStamp> dicTimeStamp) =>
        IsCrossed(fTimeTarget, fTimeBack, fTimeNow) && (!bOneTime || dicTimeStamp.IsFirstTime(fTimeTarget, m_ZVMGame.GetObjectPool()));

    // PERF: as in units, the clock is asked before the condition, which costs more.
    protected bool Fires(ZVMOneTimeEvent happening, bool stateEnd) => happening.m_bStateEndTime
        ? stateEnd && CheckEventCondition(happening.m_Condition)
        : FiresAt(happening.m_Condition, happening.m_bAnimTime, happening.m_fEventTime);

    protected bool FiresAt(ZVMEventCondition condition, bool anim, float time) =>
        IsCrossed(anim, time) && CheckEventCondition(condition) && EventTimer(anim, time, bOneTime: true);

    protected bool IsOpen(ZVMWindowEvent window) =>
        (IsInWindow(window.m_bAnimTime, window.m_fEventTimeMin, window.m_fEventTimeMax) && CheckEventCondition(window.m_Condition))
        || FiresAt(window.m_Condition, window.m_bAnimTime, window.m_fEventTimeMin);

    bool IsInWindow(bool anim, float from, float to)
    {
        var now = anim ? m_DEData.m_fAnimTime : m_DEData.m_fStateTime;
        return from <= now && now <= to;
    }

    bool IsCrossed(bool anim, float time) => anim
        ? IsCrossed(time, m_DEData.m_fAnimTimeBack, m_DEData.m_fAnimTime)
        : IsCrossed(time, m_DEData.m_fStateTimeBack, m_DEData.m_fStateTime);

    /// <summary>The clocks stand still in a state's first frame, which is the time for events at 0.</summary>
    bool IsCrossed(float time, float before, float now) => (before < time && time <= now) || (m_DEData.m_bStateFirstFrame && time.IsNearlyZero());

    void AnimTimeUpdate()
    {
        if (m_EffectStateNow is not { } state)
            return;
        if (m_DEData.m_fAnimTime >= m_DEData.m_fAnimTimeMax)
        {
            if (state.m_bAnimLoop)
            {
                m_DEData.m_fAnimTime = 0;
                m_EventTimeStampAnim.Drop(m_ZVMGame.GetObjectPool());
            }

            // Without a loop every further frame counts as a play.
            m_DEData.m_AnimPlayCount++;
        }

        m_DEData.m_fAnimTimeBack = m_DEData.m_fAnimTime;
        m_DEData.m_fAnimTime += m_fDeltaTime * GetAnimSpeed(state);
    }

    float GetAnimSpeed(ZVMDamageEffectState state) => m_DETemplet is { m_UseMasterAnimSpeed: true } && GetMasterUnit() is { } master
        ? master.m_UnitFrameData.m_fAnimSpeed
        : state.m_fAnimSpeed;

    void DropTimeStamps()
    {
        // A new object belongs to no battle yet, and has none.
        if (m_ZVMGame is null)
            return;
        m_EventTimeStampAnim.Drop(m_ZVMGame.GetObjectPool());
        m_EventTimeStampState.Drop(m_ZVMGame.GetObjectPool());
    }
}
