/*
 * Turns a hit into speeds along the three axes and into stop times, all kept until movement reads
 * them from the frame data. Throws need authority and a unit that may be moved, while stop times
 * are set apart from that check. Each axis has its own rule for a second blow: sideways and upward
 * speeds are replaced, backward ones are weighed against each other.
 */
namespace Veltrane.Model;

// How hits throw a unit about, and hold it for a moment.
public partial class ZVMUnit
{
    void KnockBack(ZVMDamageInst hit, ZVMDamageTemplet damage, ZVMUnitState state)
    {
        if (IsAuthority && (!state.m_bNoMove || m_UnitTemplet!.m_bNoMove) && !HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NO_DAMAGE_BACK_SPEED))
        {
            // A speed of -1 in the table leaves the axis alone, while 0 is a real value. The blow
            // pushes away from its origin, so one from the right gets a negative speed.
            if (!damage.m_BackSpeedX.IsNearlyEqual(-1))
            {
                ThrowBack(IsFromRight(hit) ? -damage.m_BackSpeedX : damage.m_BackSpeedX, damage.m_BackSpeedKeepTimeX);
            }

            if (!damage.m_BackSpeedZ.IsNearlyEqual(-1) && !IsOverAttackCount(hit))
            {
                ThrowAside(damage);
            }

            ThrowUp(damage);
        }

        if (m_UnitTemplet!.m_bNoDamageStopTime)
        {
            return;
        }

        SetStopTime(damage.m_fStopTimeDef, ZVM_STOP_TIME_INDEX.NSTI_DAMAGE);
        SetStopReserveTime(damage.m_fStopReserveTimeDef);
    }

    /// <summary>Of two blows in one direction the stronger counts; opposite ones add up.</summary>
    void ThrowBack(float speed, float keepTime)
    {
        var frame = m_UnitFrameData;
        // The root softens the resistance: 0.75 leaves half of the speed, and 1 or more leaves
        // none.
        speed *= m_UnitTemplet!.m_fDamageBackFactor * MathF.Sqrt(Math.Max(0, 1 - GetStat(ZVM_STAT_TYPE.NST_DAMAGE_BACK_RESIST)));
        // With 10 in the frame, a blow of -6 leaves 4. If either speed is 0, the sizes are
        // compared instead.
        if (speed * frame.m_fDamageSpeedX < 0)
        {
            frame.m_fDamageSpeedX += speed;
        }
        else if (Math.Abs(frame.m_fDamageSpeedX) <= Math.Abs(speed))
        {
            frame.m_fDamageSpeedX = speed;
        }
        else
        {
            return;
        }

        frame.m_fSpeedX = 0;
        // After opposite blows the new keep time counts only if the rest is no larger than the new
        // blow: 10 and -6 leave 4 and take it, 20 and -6 leave 14 and keep the old one.
        if (Math.Abs(frame.m_fDamageSpeedX) <= Math.Abs(speed))
        {
            frame.m_fDamageSpeedKeepTimeX = keepTime;
        }
    }

    void ThrowAside(ZVMDamageTemplet damage)
    {
        var frame = m_UnitFrameData;
        frame.m_fSpeedZ = 0;
        frame.m_fDamageSpeedZ = damage.m_BackSpeedZ;
        frame.m_fDamageSpeedKeepTimeZ = damage.m_BackSpeedKeepTimeZ;
    }

    void ThrowUp(ZVMDamageTemplet damage)
    {
        var frame = m_UnitFrameData;
        if (!damage.m_BackSpeedJumpY.IsNearlyEqual(-1))
        {
            frame.m_fSpeedY = 0;
            frame.m_fDamageSpeedJumpY = damage.m_BackSpeedJumpY * m_UnitTemplet!.m_fDamageUpFactor;
            frame.m_fDamageSpeedKeepTimeJumpY = damage.m_BackSpeedKeepTimeJumpY;
        }

        // Comes last, so it also clears an upward throw from an earlier hit when this one has
        // none.
        if (IsAirUnit() || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_AIRBORNE))
        {
            frame.m_fDamageSpeedJumpY = frame.m_fDamageSpeedKeepTimeJumpY = 0;
        }
    }

    /// <summary>
    /// When the attack depends on facing, an attacker that looks left counts as standing on the
    /// right, wherever it is.
    /// </summary>
    bool IsFromRight(ZVMDamageInst hit) =>
        hit.m_EventAttack?.m_bDamageSpeedDependRight == true ? !hit.m_bAttackerRight : hit.m_AttackerPosX > m_UnitSyncData.m_PosX;

    /// <summary>
    /// With a limit of 3 and 1 added, an attack count of 4 is already over. A hit without an attack
    /// event has no limit.
    /// </summary>
    static bool IsOverAttackCount(ZVMDamageInst hit) =>
        hit.m_EventAttack is { } attack && attack.m_AttackUnitCount + hit.m_AttackerAddAttackUnitCount <= hit.m_AttackCount;
}
