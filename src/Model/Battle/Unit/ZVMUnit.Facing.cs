/*
 * Turns a unit towards its target or the larger group of enemies, and decides whether its target
 * still counts. SeeTarget and SeeMoreEnemy do nothing without authority or outside play, and both
 * turn through TurnTo, which changes facing and speed together. GetTargetUnit looks up the UID in
 * the sync data, tests the unit with IsValidTarget and sets the UID to 0 when that fails, so
 * merely asking can change synced state.
 */
namespace Veltrane.Model;

// The unit's target, and where it looks.
public partial class ZVMUnit
{
    /// <summary>As last found valid, see <see cref="GetTargetUnit"/>.</summary>
    public ZVMUnit? m_TargetUnit;

    public void SeeTarget()
    {
        if (
            IsAuthority
            && IsPlaying
            && m_TargetUnit is { } target
            && m_UnitTemplet!.m_SeeTarget
            && m_UnitStateNow?.m_bNoChangeRight != true
        )
        {
            TurnTo(m_UnitSyncData.m_PosX < target.m_UnitSyncData.m_PosX);
        }
    }

    /// <summary>Turns to the side on which more enemies stand.</summary>
    public void SeeMoreEnemy()
    {
        if (!IsAuthority || !IsPlaying)
        {
            return;
        }

        int left = 0,
            right = 0;
        var units = GetSortUnitListByNearDist();
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            if (unit == this || unit.IsEnv || unit.IsDyingOrDie() || !IsEnemy(unit) || GetDist(unit) > m_UnitTemplet!.m_SeeRange)
            {
                continue;
            }

            // An enemy at exactly the same X counts as right, whichever way the unit looks.
            if (unit.m_UnitSyncData.m_PosX >= m_UnitSyncData.m_PosX)
            {
                right++;
            }
            else
            {
                left++;
            }
        }

        // A tie, such as 2 against 2 or no enemy in range, leaves the facing as it is.
        if (left != right && m_UnitStateNow?.m_bNoChangeRight != true)
        {
            TurnTo(right > left);
        }
    }

    /// <summary>Forgets a target that is no longer valid.</summary>
    public ZVMUnit? GetTargetUnit(bool bDying = false)
    {
        if (IsDie() || m_UnitSyncData.m_TargetUID <= 0)
        {
            return null;
        }

        if (m_ZVMGame.GetUnit(m_UnitSyncData.m_TargetUID, bChain: true, bPool: false) is { } target && IsValidTarget(target, bDying))
        {
            return target;
        }

        m_UnitSyncData.m_TargetUID = 0;
        return null;
    }

    /// <summary>The speed points along the facing, so it turns round to keep its direction on the map.</summary>
    void TurnTo(bool right)
    {
        // Without this return, a repeated call would flip the speed again. Turning from right to
        // left makes a speed of 200 into -200, which is still movement to the right on the map.
        if (m_UnitSyncData.m_bRight == right)
        {
            return;
        }

        m_UnitSyncData.m_bRight = right;
        m_UnitFrameData.m_fSpeedX = -m_UnitFrameData.m_fSpeedX;
    }

    bool IsValidTarget(ZVMUnit target, bool acceptDying)
    {
        if (!target.IsPlaying && !(acceptDying && target.IsDying()))
        {
            return false;
        }

        if (target.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_CLOCKING) && !HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_DETECTER))
        {
            return false;
        }

        // A boss passes whether or not this unit can attack its air or ground kind.
        if (target.m_UnitStateNow?.m_bForceNoTargeted == true || !(target.IsBoss() || CanAttackTargetDependingAirUnit(target.IsAirUnit())))
        {
            return false;
        }

        return m_UnitTemplet!.m_bNoBackTarget ? !IsBehind(target) : IsOfWantedSide(target);
    }

    bool IsBehind(ZVMUnit target) =>
        m_UnitSyncData.m_bRight
            ? target.m_UnitSyncData.m_PosX < m_UnitSyncData.m_PosX
            : target.m_UnitSyncData.m_PosX > m_UnitSyncData.m_PosX;

    /// <summary>
    /// A healer also refuses an ally that has its full HP, so GetTargetUnit drops a patient once it
    /// is healed.
    /// </summary>
    bool IsOfWantedSide(ZVMUnit target) =>
        IsAlly(target) != GetTargetTypeToEnemy() && (!IsHealer || !target.m_UnitSyncData.HasHP(target.GetMaxHP()));

    /// <summary>Goes for the ally that is hurt most.</summary>
    bool IsHealer =>
        FindTargetType
            is ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP
                or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_LAND
                or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_AIR;
}
