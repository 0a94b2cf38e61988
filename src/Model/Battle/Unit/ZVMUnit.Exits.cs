/*
 * Decides whether the unit leaves its state by one of the exits set on it. TryExits asks group
 * after group, and its chain stops at the first that returns true, so the order is also the
 * priority. The helpers pass on the result of Leave, and a false lets the search go on with the
 * next group. Besides leaving, TryTargetExits also counts up the time for which the target has
 * been lost.
 */
namespace Veltrane.Model;

// The exits that a state names itself, in the order in which they are tried.
public partial class ZVMUnit
{
    /// <summary>
    /// The exit at the end of the animation is closed to looping states and waits for the set
    /// number of plays.
    /// </summary>
    bool TryExits(ZVMUnitState state) =>
        TryTimeExits(state)
        || TryTargetExits(state)
        || (
            IsSet(state.m_AnimEndChangeState)
            && !state.m_bAnimLoop
            && m_UnitFrameData.m_AnimPlayCount >= state.m_AnimEndChangeStatePlayCount
            && Leave(state.m_AnimEndChangeState)
        )
        || TryTurnExits(state)
        || TryHeightExits(state)
        || (IsHurtOut(state) && Leave(state.m_DamagedChangeState))
        || TryMapExits(state);

    bool TryTimeExits(ZVMUnitState state)
    {
        var frame = m_UnitFrameData;
        // The rate is the share of the animation that has passed: 0.6 of 1.2 seconds is 0.5. The
        // maximum is tested first to keep a 0 out of the division.
        return LeaveAt(state.m_AnimTimeChangeStateTime, frame.m_fAnimTime, state.m_AnimTimeChangeState)
            || (
                frame.m_fAnimTimeMax > 0
                && LeaveAt(state.m_AnimTimeRateChangeStateTime, frame.m_fAnimTime / frame.m_fAnimTimeMax, state.m_AnimTimeRateChangeState)
            )
            || LeaveAt(state.m_StateTimeChangeStateTime, frame.m_fStateTime, state.m_StateTimeChangeState);
    }

    /// <summary>
    /// A negative time turns the exit off. The clock may have passed the time, so an exit at 1.0 is
    /// still taken by a frame at 1.03.
    /// </summary>
    bool LeaveAt(float time, float clock, string stateName) => IsSet(stateName) && time >= 0 && time <= clock && Leave(stateName);

    bool TryTargetExits(ZVMUnitState state)
    {
        if (m_TargetUnit is { } target)
        {
            // Both comparisons are strict, so a target exactly at the set distance triggers
            // neither exit.
            if (IsSet(state.m_TargetDistOverChangeState) && GetEdgeDist(target) > state.m_TargetDistOverChangeStateDist)
            {
                return Leave(state.m_TargetDistOverChangeState);
            }

            if (IsSet(state.m_TargetDistLessChangeState) && GetEdgeDist(target) < state.m_TargetDistLessChangeStateDist)
            {
                return Leave(state.m_TargetDistLessChangeState);
            }
        }

        // Only a target that is still alive stops here; with no target the comparison gives false,
        // and the unit counts as having lost it.
        if (!IsSet(state.m_TargetLostOrDieState) || m_TargetUnit?.IsDyingOrDie() == false)
        {
            return false;
        }

        // Tested before the time is added: from 0, a duration of 1 with frames of 0.5 leaves in
        // the third frame, and a duration of 0 at once.
        if (m_UnitFrameData.m_fTargetLostDurationTime >= state.m_TargetLostOrDieStateDurationTime)
        {
            return Leave(state.m_TargetLostOrDieState);
        }

        m_UnitFrameData.m_fTargetLostDurationTime += m_DeltaTime;
        return false;
    }

    /// <summary>The unit has turned, or found a target of another kind.</summary>
    bool TryTurnExits(ZVMUnitState state)
    {
        var right = m_UnitSyncData.m_bRight;
        // The exit for the new side goes first, then the one for a new target, and the general
        // exit for any turn comes last.
        var turned = m_bRightOrg != right;
        if (turned && IsSet(right ? state.m_ChangeRightTrueState : state.m_ChangeRightFalseState))
        {
            return Leave(right ? state.m_ChangeRightTrueState : state.m_ChangeRightFalseState);
        }

        if (m_UnitFrameData.m_bTargetChangeThisFrame && m_TargetUnit is { IsPlaying: true } target)
        {
            var exit = target.IsAirUnit() ? state.m_AirTargetThisFrameChangeState : state.m_LandTargetThisFrameChangeState;
            if (IsSet(exit))
            {
                return Leave(exit);
            }
        }

        return turned && IsSet(state.m_ChangeRightState) && Leave(state.m_ChangeRightState);
    }

    bool TryHeightExits(ZVMUnitState state)
    {
        // Only the present footing counts, not a change of it, so the exit is also taken if the
        // unit stood that way before.
        var onLand = m_UnitFrameData.m_bFootOnLand;
        var exit = onLand ? state.m_FootOnLandChangeState : state.m_FootOffLandChangeState;
        if (IsSet(exit))
        {
            return Leave(exit);
        }

        exit = onLand ? state.m_AnimEndFootOnLandChangeState : state.m_AnimEndFootOffLandChangeState;
        if (IsSet(exit) && IsAnimEnd())
        {
            return Leave(exit);
        }

        // The unit's own speed and the push from damage are added up. A sum of exactly 0, such as
        // 3 and -3, counts as not rising.
        var rises = m_UnitFrameData.m_fSpeedY + m_UnitFrameData.m_fDamageSpeedJumpY > 0;
        exit = rises ? state.m_SpeedYPositiveChangeState : state.m_SpeedY0NegativeChangeState;
        return IsSet(exit) && Leave(exit);
    }

    /// <summary>
    /// A starting state ignores damage until StartWithoutFlinching has passed, and a state change
    /// that is already waiting is not replaced.
    /// </summary>
    bool IsHurtOut(ZVMUnitState state) =>
        IsSet(state.m_DamagedChangeState)
        && m_UnitFrameData.m_fDamageBeforeFrame > 0
        && (state.m_ZVM_UNIT_STATE_TYPE != ZVM_UNIT_STATE_TYPE.NUST_START || m_UnitFrameData.m_fStateTime > StartWithoutFlinching)
        && !IsSet(m_StateNameNext)
        && !IsSet(m_StateNameNextChange);

    bool TryMapExits(ZVMUnitState state)
    {
        var templet = m_UnitTemplet!;
        if ((!IsSet(state.m_MapPosOverState) && !IsSet(templet.m_MapPosOverState)) || m_ZVMGame.GetMapTemplet() is not { } map)
        {
            return false;
        }

        // The place is a factor of the map that also depends on the side from which the unit
        // starts.
        var place = map.GetMapFactor(m_UnitSyncData.m_PosX, StartsLeft);
        // The state's own exit goes before the templet's; once its place is reached, the templet's
        // is not tried.
        if (IsSet(state.m_MapPosOverState) && state.m_MapPosOverStatePos <= place)
        {
            return Leave(state.m_MapPosOverState);
        }

        return IsSet(templet.m_MapPosOverState) && templet.m_MapPosOverStatePos <= place && Leave(templet.m_MapPosOverState);
    }
}
