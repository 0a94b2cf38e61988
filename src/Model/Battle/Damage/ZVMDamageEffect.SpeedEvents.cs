/*
 * Turns the timed events of the current state into speeds, turning times and moves. StateUpdate
 * calls these methods ahead of PhysicProcess, so what they set takes effect in the same frame.
 * StateEnd calls them once more with bStateEnd, except for ProcessEventTargetDirSpeed. Without a
 * state, or when the effect is fixed, they do nothing. Speed events write into m_DEData, while a
 * move event either sets the position itself or starts the trackers that RunEventMoves advances.
 */
namespace Veltrane.Model;

// Events that move the effect.
public partial class ZVMDamageEffect
{
    /// <summary>How long the effect takes to turn to its target.</summary>
    protected void ProcessEventTargetDirSpeed()
    {
        if (m_EffectStateNow is not { } state || IsFixed)
        {
            return;
        }

        // Runs before the events are read, so a change started in this frame makes its first step
        // in the next one.
        m_DEData.m_TargetDirSpeed.Update(m_fDeltaTime);
        foreach (var turn in state.m_listZVMEventTargetDirSpeed)
        {
            if (EventTimer(turn.m_bAnimTime, turn.m_fEventTime, bOneTime: true))
            {
                m_DEData.m_TargetDirSpeed.SetTracking(turn.m_fTargetDirSpeed, turn.m_fChangeTime, TRACKING_DATA_TYPE.TDT_NORMAL);
            }
        }
    }

    protected void ProcessEventDirSpeed(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state || IsFixed)
        {
            return;
        }

        foreach (var speed in state.m_listZVMEventDirSpeed)
        {
            if (IsOpen(speed, bStateEnd))
            {
                // Takes the current value along, so when several events are open at once, each
                // gets what the one before it left, and their order in the list matters.
                m_DEData.m_fDirSpeed = speed.GetSpeed(GetEventClock(speed), m_DEData.m_fDirSpeed);
            }
        }
    }

    protected void ProcessEventSpeed(bool bStateEnd = false)
    {
        if (m_EffectStateNow is { } state && !IsFixed)
        {
            ApplySpeeds(state.m_listZVMEventSpeed, ref m_DEData.m_SpeedX, ref m_DEData.m_SpeedY, bStateEnd);
        }
    }

    protected void ProcessEventSpeedX(bool bStateEnd = false)
    {
        if (m_EffectStateNow is { } state && !IsFixed)
        {
            ApplySpeeds(state.m_listZVMEventSpeedX, ref m_DEData.m_SpeedX, bStateEnd);
        }
    }

    protected void ProcessEventSpeedY(bool bStateEnd = false)
    {
        if (m_EffectStateNow is { } state && !IsFixed)
        {
            ApplySpeeds(state.m_listZVMEventSpeedY, ref m_DEData.m_SpeedY, bStateEnd);
        }
    }

    protected void ProcessEventMove(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state || IsFixed)
        {
            return;
        }

        foreach (var move in state.m_listZVMEventMove)
        {
            // A last target x near 0 is read as no target seen so far. A move towards the target
            // is then skipped, as it would otherwise lead to the map's zero point.
            if (Fires(move, bStateEnd) && !(move.m_bTargetUnit && m_DEData.m_fLastTargetPosX.IsNearlyZero()))
            {
                Move(move);
            }
        }
    }

    void Move(ZVMEventMove move)
    {
        var x = GetEventMovePosX(move);
        var jumpY = (move.m_bTargetUnit ? m_DEData.m_fLastTargetPosJumpY : m_DEData.m_JumpYPos) + move.m_OffsetJumpYPos;
        // A timed move only starts glides here, and PhysicProcess carries them out. With a time of
        // 0 the effect jumps at once. m_bLandMove leaves the height alone, and z is not touched
        // either way.
        if (move.m_MoveTime > 0)
        {
            Glide(m_EventMovePosX, m_DEData.m_PosX, x, move);
            if (!move.m_bLandMove)
            {
                Glide(m_EventMovePosJumpY, m_DEData.m_JumpYPos, jumpY, move);
            }

            return;
        }

        m_DEData.m_PosX = x;
        if (!move.m_bLandMove)
        {
            m_DEData.m_JumpYPos = jumpY;
        }
    }

    float GetEventMovePosX(ZVMEventMove move)
    {
        // A factor of 0 or more wins over target and offset; a negative one means that it is not
        // used. The team's starting side is passed along to choose the end to measure from.
        if (move.m_fMapPosFactor >= 0 && m_ZVMGame.GetMapTemplet() is { } map)
        {
            return map.GetMapRatePos(move.m_fMapPosFactor, m_ZVMGame.StartsLeft(m_DEData.m_ZVM_TEAM_TYPE));
        }

        var (x, target) = (m_DEData.m_PosX, m_DEData.m_fLastTargetPosX);
        if (!move.m_bTargetUnit)
        {
            return m_DEData.m_bRight ? x + move.m_OffsetX : x - move.m_OffsetX;
        }

        // With m_bOffsetDependMe a positive offset lands behind the target as seen from the
        // effect. For a target at 500 and an offset of 50, coming from 300 leads to 550 and coming
        // from 800 leads to 450; without the flag both lead to 550.
        return move.m_bOffsetDependMe && target < x ? target - move.m_OffsetX : target + move.m_OffsetX;
    }
}
