/*
 * Keeps the seconds left for each state and works out how long a cooldown is. The setters end in
 * StoreCoolTime, which borrows entries from the game's object pool; ReleaseCoolTimes hands them
 * back. A length comes from the state's skill or from the state's range, which animationCoolTimes
 * may replace, and then goes through GetCoolTimeReducedByOperator. GetStateMaxCoolTime caches the
 * longest value, and SetStateCoolTimeAdd uses it as its cap.
 */
namespace Veltrane.Model;

// Seconds before a state may be entered again.
public partial class ZVMUnit
{
    /// <summary>By state id; a state without an entry is ready.</summary>
    protected readonly Dictionary<int, ZVMStateCoolTime> m_dicStateCoolTime = [];

    /// <summary>
    /// Filled on first use by GetStateMaxCoolTime and kept from then on.
    /// </summary>
    readonly Dictionary<int, float> m_dicStateMaxCoolTime = [];

    /// <summary>Ranges that follow the length of an animation, by the range that the unit's file has instead.</summary>
    readonly Dictionary<ZVMMinMaxFloat, ZVMMinMaxFloat> animationCoolTimes = [];

    /// <summary>The skill behind a state, if any.</summary>
    public ZVMUnitSkillTemplet? GetStateSkill(ZVMUnitState? cZVMUnitState) =>
        cZVMUnitState is not null && m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL
            ? m_UnitData?.GetUnitSkillTempletByType(cZVMUnitState.m_ZVM_SKILL_TYPE)
            : null;

    /// <summary>States that cool down together get the same time.</summary>
    public void SetStateCoolTime(ZVMUnitState? cZVMUnitState, float fCoolTime)
    {
        if (cZVMUnitState is null)
        {
            return;
        }

        StoreCoolTime(cZVMUnitState.m_StateID, fCoolTime);
        // Links are followed one step only: if A links B and B links C, setting A leaves C alone.
        foreach (var linked in cZVMUnitState.m_listCoolTimeLink)
        {
            if (GetUnitState(linked) is { } state)
            {
                StoreCoolTime(state.m_StateID, fCoolTime);
            }
        }
    }

    /// <summary>Sets the cooldown that the state has in the unit's file: the longest or a random one.</summary>
    public void SetStateCoolTime(ZVMUnitState? cZVMUnitState, bool bMax, float fRatio = 1)
    {
        if (cZVMUnitState is null)
        {
            return;
        }

        var skill = GetStateSkill(cZVMUnitState);
        // A skill's own time wins over the state's range, and bMax then has no effect.
        if (skill is { m_fCooltimeSecond: > 0 })
        {
            SetStateCoolTime(cZVMUnitState, GetCoolTimeReducedByOperator(skill.m_fCooltimeSecond) * fRatio);
            return;
        }

        var range = GetCoolTimeRange(cZVMUnitState);
        // Without a skill and with a longest time of 0, a running cooldown is left as it is. With
        // a skill, the value is stored even if it is 0.
        if (skill is not null || range.m_Max > 0)
        {
            SetStateCoolTime(cZVMUnitState, GetCoolTimeReducedByOperator(bMax ? range.m_Max : range.GetRandom()) * fRatio);
        }
    }

    public void SetStateCoolTime(string stateName, bool bMax, float fRatio = 1) => SetStateCoolTime(GetUnitState(stateName), bMax, fRatio);

    /// <summary>Takes over the whole table of the authority.</summary>
    public void SetStateCoolTime(Dictionary<int, float> dicStateCoolTime)
    {
        // Emptied first, so a state that the table does not name is ready afterwards.
        ReleaseCoolTimes();
        foreach (var (stateID, coolTime) in dicStateCoolTime)
        {
            StoreCoolTime(stateID, coolTime);
        }
    }

    public void SetStateCoolTimeAdd(ZVMUnitState? cZVMUnitState, float fAddCool)
    {
        if (cZVMUnitState is null)
        {
            return;
        }

        // Capped at the longest time, then held at zero or above: with 8 left and a maximum of 10,
        // +5 gives 10 and -12 gives 0.
        var coolTime = Math.Min(GetStateCoolTime(cZVMUnitState) + fAddCool, GetStateMaxCoolTime(cZVMUnitState));
        SetStateCoolTime(cZVMUnitState, Math.Max(0, coolTime));
    }

    public void SetStateCoolTimeAdd(string stateName, float fAddCool) => SetStateCoolTimeAdd(GetUnitState(stateName), fAddCool);

    public float GetStateCoolTime(string stateName) => GetStateCoolTime(GetUnitState(stateName));

    public float GetStateCoolTime(ZVMUnitState? cZVMUnitState) =>
        cZVMUnitState is not null && m_dicStateCoolTime.TryGetValue(cZVMUnitState.m_StateID, out var coolTime) ? coolTime.m_CoolTime : 0;

    public bool CheckStateCoolTime(string stateName) => GetStateCoolTime(stateName) <= 0;

    public float GetStateMaxCoolTime(string stateName) => GetUnitState(stateName) is { } state ? GetStateMaxCoolTime(state) : 0;

    /// <summary>The cooldowns left, by state id.</summary>
    public Dictionary<int, float> GetDicStateCoolTime()
    {
        // A new dictionary, so the caller can change it without touching the entries. States that
        // have run down to 0 are in it too.
        var coolTimes = new Dictionary<int, float>(m_dicStateCoolTime.Count);
        foreach (var (stateID, coolTime) in m_dicStateCoolTime)
        {
            coolTimes.Add(stateID, coolTime.m_CoolTime);
        }

        return coolTimes;
    }

    float GetStateMaxCoolTime(ZVMUnitState state)
    {
        if (m_dicStateMaxCoolTime.TryGetValue(state.m_StateID, out var known))
        {
            return known;
        }

        var skill = GetStateSkill(state);
        // Reached only until the length is cached, which keeps the warning from repeating.
        if (skill is not null)
        {
            WarnOfSkillCoolTime(state, skill);
        }

        var coolTime = GetCoolTimeReducedByOperator(skill?.m_fCooltimeSecond ?? GetCoolTimeRange(state).m_Max);
        m_dicStateMaxCoolTime[state.m_StateID] = coolTime;
        foreach (var linked in state.m_listCoolTimeLink)
        {
            if (GetUnitState(linked) is { } other)
            {
                // TryAdd keeps a length that the linked state already has.
                m_dicStateMaxCoolTime.TryAdd(other.m_StateID, coolTime);
            }
        }

        return coolTime;
    }

    void WarnOfSkillCoolTime(ZVMUnitState state, ZVMUnitSkillTemplet skill)
    {
        var unitID = m_UnitTemplet?.m_UnitTempletBase?.m_UnitStrID;
        var range = GetCoolTimeRange(state);
        if (range.m_Max > 0 && range.m_Max < skill.m_fCooltimeSecond)
        {
            Log.Warn(
                $"unitID: {unitID}, 스테이트 {state.m_StateName}의 쿨타임보다 해당 스테이트 스킬 템플릿 {skill.m_strID}의 쿨타임이 깁니다. "
                    + "스킬 템플릿의 쿨타임을 사용합니다. 혹시 쿨타임 설정을 빠트리셨나요?"
            );
        }
        else if (skill.m_fCooltimeSecond.IsNearlyZero())
        {
            Log.Warn(
                $"unitID: {unitID}, 스테이트 {state.m_StateName}에 지정된 스킬 {skill.m_strID}의 쿨타임이 0입니다."
                    + "혹시 쿨타임 설정을 빠트리셨나요?"
            );
        }
    }

    /// <summary>The unit's own, for the definition is shared by all units of the kind, in every battle.</summary>
    void CoolDownAsLongAsAnimation(ZVMUnitState state)
    {
        const float tolerance = 0.2f;
        var (length, speed) = (m_UnitFrameData.m_fAnimTimeMax, m_UnitFrameData.m_fAnimSpeed);
        // Stored under the range from the definition, where GetCoolTimeRange looks it up. A length
        // of 2 at speed 2 gives 0.9 to 1.1 seconds; a speed of 0 or less skips the division.
        animationCoolTimes[state.m_StateCoolTime] = speed > 0 ? new((length - tolerance) / speed, (length + tolerance) / speed) : new();
    }

    ZVMMinMaxFloat GetCoolTimeRange(ZVMUnitState state) =>
        animationCoolTimes.Count == 0
            ? state.m_StateCoolTime
            : animationCoolTimes.GetValueOrDefault(state.m_StateCoolTime, state.m_StateCoolTime);

    void StoreCoolTime(int stateID, float coolTime)
    {
        // A known entry takes any value, even 0, and is used again. A state without an entry gets
        // one only for a time above 0, since no entry already means ready.
        if (m_dicStateCoolTime.TryGetValue(stateID, out var known))
        {
            known.m_CoolTime = coolTime;
        }
        else if (coolTime > 0)
        {
            var made = (ZVMStateCoolTime)m_ZVMGame.GetObjectPool().OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMStateCoolTime)!;
            made.m_CoolTime = coolTime;
            m_dicStateCoolTime.Add(stateID, made);
        }
    }

    void ReleaseCoolTimes()
    {
        // Entries go back to the pool before Clear drops them from the dictionary; do not hold on
        // to one past this call.
        foreach (var coolTime in m_dicStateCoolTime.Values)
        {
            m_ZVMGame.GetObjectPool().CloseObj(coolTime);
        }

        m_dicStateCoolTime.Clear();
    }
}
