/*
 * Moves a unit by one step of m_DeltaTime and keeps it inside the map. PhysicProcess clears the
 * speeds of held or fixed units, moves by the speeds that remain, brakes them for the next step,
 * runs event moves and at last places a held unit by its catcher. MapEdgeProcess corrects the
 * calculated position that Move writes, so it belongs after it. A hold is stored only on the held
 * unit, as m_CatcherGameUnitUID with 0 for none, and ProcessEventCatch can end it from either
 * side.
 */
namespace Veltrane.Model;

// Movement: own speed, knock-back, gravity, the map's edges and holds.
public partial class ZVMUnit
{
    public virtual void PhysicProcess()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        var catcher = m_UnitSyncData.m_CatcherGameUnitUID == 0 ? null : FindOnField(m_UnitSyncData.m_CatcherGameUnitUID);
        HoldStill(catcher is not null);
        // A state's -1 means the templet's value. The result is already the change of speed for
        // this step: 10 over 0.1 seconds gives 1.
        var gravity = (state.m_fGAccel.IsNearlyEqual(-1) ? m_UnitTemplet!.m_fGAccel : state.m_fGAccel) * m_DeltaTime;
        Move();
        SlowDown(gravity);
        RunEventMoves();
        if (catcher is not null)
        {
            // Comes last, so it overrides the X and height that the steps above gave; Z stays as
            // it was.
            StayWith(catcher);
        }
    }

    /// <summary>Puts back who has passed an end of the map, and lands who has reached the ground.</summary>
    public void MapEdgeProcess()
    {
        var frame = m_UnitFrameData;
        if (m_ZVMGame.GetMapTemplet() is { } map)
        {
            if (!m_UnitTemplet!.m_bNoMapLimit)
            {
                if (frame.m_PosXCalc < map.m_fMinX)
                {
                    frame.m_PosXCalc = IsBoss() ? map.m_fMinX : map.GetUnitMinX();
                }
                else if (frame.m_PosXCalc > map.m_fMaxX)
                {
                    frame.m_PosXCalc = IsBoss() ? map.m_fMaxX : map.GetUnitMaxX();
                }
            }

            frame.m_PosZCalc = frame.m_PosZCalc.Clamp(map.m_fMinZ, map.m_fMaxZ);
        }

        // An air unit's floor is its flying height, so it counts as on land there, and from below
        // it is lifted up to it.
        var floor = IsAirUnit() ? frame.m_fAirHigh : 0;
        frame.m_bFootOnLand = frame.m_JumpYPosCalc <= floor;
        if (!frame.m_bFootOnLand)
        {
            return;
        }

        frame.m_JumpYPosCalc = floor;
        frame.m_fSpeedY = 0;
    }

    /// <summary>Below 0 when the bodies overlap.</summary>
    public float IsCollisionUnit(ZVMUnit cUnit) => Math.Abs(m_UnitFrameData.m_PosXCalc - cUnit.m_UnitSyncData.m_PosX) - GetBodies(cUnit);

    /// <summary>Keeps or ends holds: the one that this unit is in, and by an event those that it has on others.</summary>
    protected void ProcessEventCatch(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        // Runs without authority too. A dying unit is let go, as is one whose catcher has left the
        // field or can no longer hold.
        if (
            m_UnitSyncData.m_CatcherGameUnitUID != 0
            && (IsDyingOrDie() || FindOnField(m_UnitSyncData.m_CatcherGameUnitUID) is not { } catcher || !catcher.CanHold)
        )
        {
            m_UnitSyncData.m_CatcherGameUnitUID = 0;
        }

        if (!IsAuthority)
        {
            return;
        }

        foreach (var end in state.m_listZVMEventCatchEnd)
        {
            if (Fires(end, bStateEnd))
            {
                ReleaseAll();
            }
        }
    }

    /// <summary>
    /// Going back to a standing state ends the hold as well. A catcher without a state passes the
    /// test, since null is none of these types.
    /// </summary>
    bool CanHold =>
        !IsDyingOrDie()
        && m_UnitStateNow?.m_ZVM_UNIT_STATE_TYPE
            is not (ZVM_UNIT_STATE_TYPE.NUST_DAMAGE or ZVM_UNIT_STATE_TYPE.NUST_DIE or ZVM_UNIT_STATE_TYPE.NUST_ASTAND);

    void ReleaseAll()
    {
        foreach (var unit in m_ZVMGame.GetUnitChain())
        {
            if (unit.m_UnitSyncData.m_CatcherGameUnitUID == m_UnitDataGame.m_GameUnitUID)
            {
                unit.m_UnitSyncData.m_CatcherGameUnitUID = 0;
            }
        }
    }

    void HoldStill(bool held)
    {
        var frame = m_UnitFrameData;
        var stopped = held || IsFixed;
        if (stopped)
        {
            frame.m_fSpeedY = 0;
        }

        // Freezing leaves m_fSpeedY alone, so a frozen unit in the air goes on falling.
        if (stopped || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FREEZE))
        {
            frame.m_fSpeedX = frame.m_fSpeedZ = frame.m_fDamageSpeedX = frame.m_fDamageSpeedZ = frame.m_fDamageSpeedJumpY = 0;
        }
    }

    /// <summary>The own speed runs along the facing, knock-back along the map.</summary>
    void Move()
    {
        var frame = m_UnitFrameData;
        // Facing left with speed 100 and knock-back 30, a step of 0.1 moves X by (-100 + 30) * 0.1
        // = -7.
        var ahead = m_UnitSyncData.m_bRight ? frame.m_fSpeedX : -frame.m_fSpeedX;
        var aside = m_UnitSyncData.m_bAttackerZUp ? -frame.m_fDamageSpeedZ : frame.m_fDamageSpeedZ;
        frame.m_PosXCalc += (ahead + frame.m_fDamageSpeedX) * m_DeltaTime;
        frame.m_PosZCalc += (frame.m_fSpeedZ + aside) * m_DeltaTime;
        frame.m_JumpYPosCalc += (frame.m_fSpeedY + frame.m_fDamageSpeedJumpY) * m_DeltaTime;
    }

    void SlowDown(float gravity)
    {
        var frame = m_UnitFrameData;
        var braking = m_UnitTemplet!.m_fReloadAccel * m_DeltaTime;
        Brake(ref frame.m_fSpeedX, braking);
        Brake(ref frame.m_fSpeedZ, braking);
        // m_fMaxGSpeed is a lower bound, so a limit on falling is negative: with -1000, a speed of
        // -990 less 20 stays at -1000.
        frame.m_fSpeedY = Math.Max(frame.m_fSpeedY - gravity, m_UnitTemplet.m_fMaxGSpeed);

        if (HasPassed(ref frame.m_fDamageSpeedKeepTimeX))
        {
            Brake(ref frame.m_fDamageSpeedX, braking);
        }

        if (HasPassed(ref frame.m_fDamageSpeedKeepTimeZ))
        {
            Brake(ref frame.m_fDamageSpeedZ, braking);
        }

        if (HasPassed(ref frame.m_fDamageSpeedKeepTimeJumpY))
        {
            Brake(ref frame.m_fDamageSpeedJumpY, gravity);
        }
        else
        {
            // While the upward knock-back is kept, no fall speed may build up against it.
            frame.m_fSpeedY = 0;
        }
    }

    /// <summary>
    /// Also counts the time down, so call it once a step for each timer. With 0.05 left and a step
    /// of 0.1 it gives 0 and true at once.
    /// </summary>
    bool HasPassed(ref float time)
    {
        time = Math.Max(0, time - m_DeltaTime);
        return time <= 0;
    }

    /// <summary>Keeps a caught unit one body's length in front of the unit that holds it.</summary>
    void StayWith(ZVMUnit catcher)
    {
        var body = catcher.m_UnitTemplet?.m_UnitSizeX ?? 0;
        m_UnitFrameData.m_PosXCalc = catcher.m_UnitSyncData.m_PosX + (catcher.m_UnitSyncData.m_bRight ? body : -body);
        m_UnitFrameData.m_JumpYPosCalc = catcher.m_UnitSyncData.m_JumpYPos;
    }
}
