namespace Veltrane.Model;

/// <summary>When a timed event happens. Its time is read on the clock of the animation or on that of the state.</summary>
public partial class ZVMUnit
{
    // By the time of the event: what has happened once does not happen again until the clock restarts.
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampAnim = [];
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampState = [];

    public virtual bool CheckEventCondition(ZVMEventCondition cCondition) =>
        CheckEventCondition(cCondition, m_UnitFrameData.m_PhaseNow, asksSkills: true);

    /// <summary>For an effect of the unit, which keeps the phase that it was made in.</summary>
    internal bool CheckEventCondition(ZVMEventCondition cCondition, int phase, bool asksSkills)
    {
        cCondition.CheckSkillID();
        return IsForBattle(cCondition)
            && cCondition.CanUsePhase(phase)
            && cCondition.CanUseBuff(m_UnitSyncData.m_dicBuffData)
            && cCondition.CanUseStatus(this)
            && (!cCondition.m_bLeaderUnit || IsLeader())
            && (!asksSkills || HasSkills(cCondition))
            && cCondition.CheckHPRate(this)
            && (m_ZVMGame.GetMapTemplet() is not { } map
                || cCondition.CanUseMapPosition(map.GetMapFactor(m_UnitSyncData.m_PosX, IsATeam())))
            && cCondition.CanUseLevelRange(this);
    }

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime) => bAnim
        ? EventTimer(fTime, bOneTime, m_UnitFrameData.m_fAnimTimeBack, m_UnitFrameData.m_fAnimTime, m_EventTimeStampAnim)
        : EventTimer(fTime, bOneTime, m_UnitFrameData.m_fStateTimeBack, m_UnitFrameData.m_fStateTime, m_EventTimeStampState);

    /// <summary>Whether the clock is in the window. One that the frame has jumped over counts once.</summary>
    public bool EventTimer(bool bAnim, float fTimeMin, float fTimeMax) =>
        IsInWindow(bAnim, fTimeMin, fTimeMax) || EventTimer(bAnim, fTimeMin, bOneTime: true);

    /// <summary>Whether the clock has crossed the time.</summary>
    public bool EventTimer(float fTimeTarget, bool bOneTime, float fTimeBack, float fTimeNow, Dictionary<float, ZVMTimeStamp> dicTimeStamp) =>
        IsCrossed(fTimeTarget, fTimeBack, fTimeNow) && (!bOneTime || dicTimeStamp.IsFirstTime(fTimeTarget, m_ZVMGame.GetObjectPool()));

    // PERF: most events are not due in most frames, so both ask the clock before the condition, which costs more.
    protected bool Fires(ZVMOneTimeEvent happening, bool stateEnd) => happening.m_bStateEndTime
        ? stateEnd && CheckEventCondition(happening.m_Condition)
        : FiresAt(happening.m_Condition, happening.m_bAnimTime, happening.m_fEventTime);

    /// <summary>Once, when the clock reaches the time.</summary>
    protected bool FiresAt(ZVMEventCondition condition, bool anim, float time) =>
        IsCrossed(anim, time) && CheckEventCondition(condition) && EventTimer(anim, time, bOneTime: true);

    protected bool IsOpen(ZVMWindowEvent window) =>
        (IsInWindow(window.m_bAnimTime, window.m_fEventTimeMin, window.m_fEventTimeMax) && CheckEventCondition(window.m_Condition))
        || FiresAt(window.m_Condition, window.m_bAnimTime, window.m_fEventTimeMin);

    bool IsInWindow(bool anim, float from, float to)
    {
        var now = anim ? m_UnitFrameData.m_fAnimTime : m_UnitFrameData.m_fStateTime;
        return from <= now && now <= to;
    }

    bool IsCrossed(bool anim, float time) => anim
        ? IsCrossed(time, m_UnitFrameData.m_fAnimTimeBack, m_UnitFrameData.m_fAnimTime)
        : IsCrossed(time, m_UnitFrameData.m_fStateTimeBack, m_UnitFrameData.m_fStateTime);

    static bool IsCrossed(float time, float before, float now) => (before < time && time <= now) || (time.IsNearlyZero() && now.IsNearlyZero());

    bool IsForBattle(ZVMEventCondition condition) =>
        (condition is { m_bUsePVE: true, m_bUsePVP: true })
        || m_ZVMGame.GetGameData() is not { } game
        || ((condition.m_bUsePVP || !game.IsPVP()) && (condition.m_bUsePVE || !game.IsPVE()));

    /// <summary>A summoned unit counts as its master.</summary>
    bool IsLeader() =>
        GetTeamData()?.GetLeaderUnitData() is { } leader
        && (IsSummonUnit() ? GetMasterUnit()?.m_UnitData : m_UnitData)?.m_UnitUID == leader.m_UnitUID;

    bool HasSkills(ZVMEventCondition condition) =>
        (condition.m_SkillID == -1 || condition.CanUseSkill(m_UnitData?.GetSkillLevel(condition.m_SkillStrID) ?? -1))
        && (condition.m_MasterSkillID == -1
            || condition.CanUseMasterSkill(GetMasterUnit()?.m_UnitData?.GetSkillLevel(condition.m_MasterSkillStrID) ?? -1));
}
