/*
 * Advances the time of the current state and, separately, that of its animation, which runs faster
 * or slower with the unit's stats. StartAnimation sets the animation clock for a new state, and
 * AnimTimeUpdate moves it, restarts loops and counts how often the animation has played.
 * ChangeAnimSpeed keeps the requested speed apart from the effective one, so that stats can be
 * applied afresh without piling up. Each clock also keeps its previous value in m_UnitFrameData.
 */
namespace Veltrane.Model;

// The two clocks of a state: its own, and that of its animation.
public partial class ZVMUnit
{
    /// <summary>0 or less keeps the speed that was asked for last, and works out anew what stats make of it.</summary>
    public virtual void ChangeAnimSpeed(float fAnimSpeed)
    {
        var frame = m_UnitFrameData;
        if (fAnimSpeed > 0)
        {
            frame.m_fAnimSpeedOrg = fAnimSpeed;
        }

        // A state with a fixed speed keeps the effective speed it has; the request above is still
        // stored for later.
        if (m_UnitStateNow?.m_bAnimSpeedFix != true)
        {
            frame.m_fAnimSpeed = frame.m_fAnimSpeedOrg * GetAnimSpeedFactor();
        }
    }

    public void StateTimeUpdate()
    {
        if (m_UnitStateNow is null)
        {
            return;
        }

        m_UnitFrameData.m_fStateTimeBack = m_UnitFrameData.m_fStateTime;
        m_UnitFrameData.m_fStateTime += m_DeltaTime;
    }

    public void AnimTimeUpdate()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        var frame = m_UnitFrameData;
        // A loop restarts one update after it ended, so the frame in between still sees the end
        // time. What ran over the end is dropped.
        if (state.m_bAnimLoop && IsAnimEnd())
        {
            frame.m_fAnimTime = frame.m_fAnimTimeBack = 0;
            RestartEvents(allClocks: false);
            // Picks up attack or move speed that has changed since the last round.
            ChangeAnimSpeed(0);
        }

        frame.m_fAnimTimeBack = frame.m_fAnimTime;
        frame.m_fAnimTime += m_DeltaTime * frame.m_fAnimSpeed;
        frame.m_bAnimPlayCountAddThisFrame = false;
        if (!IsAnimEnd())
        {
            return;
        }

        if (state.m_bAnimLoop)
        {
            frame.m_AnimPlayCount++;
            frame.m_bAnimPlayCountAddThisFrame = true;
        }
        else
        {
            // Set rather than added to, because a finished animation comes through here in every
            // further frame.
            frame.m_AnimPlayCount = 1;
        }
    }

    protected bool IsAnimEnd() => m_UnitFrameData.m_fAnimTime >= m_UnitFrameData.m_fAnimTimeMax;

    /// <summary>
    /// A rate of 0.2 gives 1.2, so a requested speed of 1.5 plays at 1.8. Attacks and skills are
    /// matched before runs.
    /// </summary>
    float GetAnimSpeedFactor() =>
        m_UnitStateNow switch
        {
            { m_ZVM_UNIT_STATE_TYPE: ZVM_UNIT_STATE_TYPE.NUST_ATTACK or ZVM_UNIT_STATE_TYPE.NUST_SKILL, m_bNotUseAttackSpeedStat: false } =>
                1 + GetStat(ZVM_STAT_TYPE.NST_ATTACK_SPEED_RATE),
            { m_bRun: true } => 1 + GetStat(ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE),
            _ => 1,
        };

    /// <summary>False, after an error line, for an animation without a length.</summary>
    bool StartAnimation(ZVMUnitState state)
    {
        if (!IsSet(state.m_AnimName))
        {
            return true;
        }

        var frame = m_UnitFrameData;
        var unit = m_UnitTemplet!.m_UnitTempletBase;
        frame.m_fAnimTimeBack = Math.Max(0, state.m_fAnimStartTime);
        frame.m_fAnimTime = state.m_fAnimStartTime;
        frame.m_fAnimTimeMax = ZVMAnimDataManager.GetAnimTimeMax(
            unit?.m_SpriteBundleName ?? "",
            unit?.m_SpriteName ?? "",
            state.m_AnimName
        );
        // With a length of 0, IsAnimEnd would hold from the start.
        if (frame.m_fAnimTimeMax.IsNearlyZero())
        {
            Log.Error($"ZVMUnit NoExistAnim: {unit?.m_UnitStrID} : {state.m_StateName} : {state.m_AnimName}");
            return false;
        }

        frame.m_AnimPlayCount = 0;
        return true;
    }
}
