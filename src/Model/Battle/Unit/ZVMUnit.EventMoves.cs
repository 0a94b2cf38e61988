/*
 * Moves a unit to a place worked out from an event, at once or as a glide over m_MoveTime.
 * ApplyEventMove gets the goal from GetEventMovePosX and GetTargetPos, then writes it into the
 * calculated position of the frame or starts the tracking floats. RunEventMoves hands those floats
 * to RunEventMove with the frame's time, and StopEventMoves ends them, as it does when the unit
 * starts dying.
 */
namespace Veltrane.Model;

// Jumps and glides to a point, which no speed takes part in.
public partial class ZVMUnit
{
    public ZVMTrackingFloat m_EventMovePosX = new();
    public ZVMTrackingFloat m_EventMovePosZ = new();
    public ZVMTrackingFloat m_EventMovePosJumpY = new();

    public void ApplyEventMove(ZVMEventMove? cZVMEventMove, bool bUseEventTimer, bool bStateEnd = false, bool bFromDE = false)
    {
        // With bUseEventTimer the event has to be due as well; without it the condition alone
        // decides.
        if (cZVMEventMove is null || !(bUseEventTimer ? Fires(cZVMEventMove, bStateEnd) : CheckEventCondition(cZVMEventMove.m_Condition)))
        {
            return;
        }

        var frame = m_UnitFrameData;
        var target = GetTargetPos();
        var x = GetEventMovePosX(cZVMEventMove, target);
        var jumpY = (cZVMEventMove.m_bTargetUnit ? target.y : frame.m_JumpYPosCalc) + cZVMEventMove.m_OffsetJumpYPos;
        if (cZVMEventMove.m_MoveTime > 0)
        {
            Glide(m_EventMovePosX, frame.m_PosXCalc, x, cZVMEventMove);
            if (!cZVMEventMove.m_bLandMove)
            {
                Glide(m_EventMovePosJumpY, frame.m_JumpYPosCalc, jumpY, cZVMEventMove);
            }

            return;
        }

        frame.m_PosXCalc = x;
        if (!cZVMEventMove.m_bLandMove)
        {
            frame.m_JumpYPosCalc = jumpY;
        }

        if (!bFromDE)
        {
            return;
        }
        // Damage effects move units between their steps, and the next step starts from what is synchronised.
        m_UnitSyncData.m_PosX = x;
        if (!cZVMEventMove.m_bLandMove)
        {
            m_UnitSyncData.m_JumpYPos = jumpY;
        }
    }

    public virtual float GetEventMovePosX(ZVMEventMove cZVMEventMove, ZVMVector3 targetPos)
    {
        var x = m_UnitFrameData.m_PosXCalc;
        var offset = cZVMEventMove.m_OffsetX;
        // The first case that fits wins. A map factor of 0 or more beats target and offset, and a
        // negative one leaves the choice to them.
        if (cZVMEventMove.m_fMapPosFactor >= 0 && m_ZVMGame.GetMapTemplet() is { } map)
        {
            return map.GetMapRatePos(cZVMEventMove.m_fMapPosFactor, StartsLeft);
        }

        if (cZVMEventMove is { m_bTargetUnit: true, m_bOffsetDependMe: true })
        {
            // A positive offset lies past the target as seen from the unit: from 10 to a target at
            // 6 with offset 2 the goal is 4.
            return targetPos.x < x ? targetPos.x - offset : targetPos.x + offset;
        }

        var ahead = m_UnitSyncData.m_bRight ? offset : -offset;
        if (cZVMEventMove.m_bTargetUnit)
        {
            return targetPos.x + ahead;
        }

        // A positive offset leads away from the own boss: at 10 with the boss at 0, an offset of 3
        // gives 13. Without a boss the facing decides.
        return cZVMEventMove.m_bDependMyShip && GetMyBoss() is { } ship
            ? x > ship.m_UnitSyncData.m_PosX
                ? x + offset
                : x - offset
            : x + ahead;
    }

    /// <summary>The place of the target, or the one where it was last seen.</summary>
    ZVMVector3 GetTargetPos() =>
        m_UnitSyncData.m_TargetUID > 0 && m_TargetUnit?.m_UnitSyncData is { } target
            ? new(target.m_PosX, target.m_JumpYPos, target.m_PosZ)
            : new(m_UnitFrameData.m_LastTargetPosX, m_UnitFrameData.m_LastTargetJumpYPos, m_UnitFrameData.m_LastTargetPosZ);

    void StopEventMoves()
    {
        m_EventMovePosX.StopTracking();
        m_EventMovePosZ.StopTracking();
        m_EventMovePosJumpY.StopTracking();
    }

    void RunEventMoves()
    {
        var frame = m_UnitFrameData;
        // Read once, so that all three axes go by the same answer.
        var isFixed = IsFixed;
        RunEventMove(m_EventMovePosX, m_DeltaTime, isFixed, ref frame.m_fSpeedX, ref frame.m_PosXCalc);
        RunEventMove(m_EventMovePosZ, m_DeltaTime, isFixed, ref frame.m_fSpeedZ, ref frame.m_PosZCalc);
        RunEventMove(m_EventMovePosJumpY, m_DeltaTime, isFixed, ref frame.m_fSpeedY, ref frame.m_JumpYPosCalc);
    }
}
