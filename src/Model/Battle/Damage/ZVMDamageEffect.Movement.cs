/*
 * Keeps an effect's place and changes it by two routes. A holder calls SetFollowPos, which places
 * the effect or starts a glide; the state step calls PhysicProcess and then MapEdgeProcess.
 * PhysicProcess builds the direction first, moves along it, lowers the speeds and then advances
 * the glides, so a change of speed shows in the next frame's movement. The three trackers are
 * shared by following and by timed move events, so both routes steer the same glide. The place
 * before the step is kept to notice a target that was jumped over.
 */
namespace Veltrane.Model;

// Where the effect is, and how its holder and its own speeds move it.
public partial class ZVMDamageEffect
{
    /// <summary>An effect that homes does not rush past a target this near.</summary>
    const float HomingGap = 40;

    /// <summary>A fall at least this fast bounces.</summary>
    const float BounceSpeed = -10;

    /// <summary>
    /// Follow and the timed ZVMEventMove both set goals on these trackers; RunEventMoves hands them
    /// on with the position and speed of their axis.
    /// </summary>
    protected readonly ZVMTrackingFloat m_EventMovePosX = new();
    protected readonly ZVMTrackingFloat m_EventMovePosZ = new();
    protected readonly ZVMTrackingFloat m_EventMovePosJumpY = new();

    /// <summary>
    /// Either the state or the whole definition can pin the effect. The speed and move events check
    /// this too, so they do not fill speeds that PhysicProcess would clear.
    /// </summary>
    bool IsFixed => m_EffectStateNow?.m_bNoMove == true || m_DETemplet?.m_bNoMove == true;

    /// <summary>
    /// Measured along x only, and to the last known place, so it still works when the target is
    /// gone.
    /// </summary>
    float DistToLastTarget => Math.Abs(m_DEData.m_fLastTargetPosX - m_DEData.m_PosX);

    /// <summary>Whether it has passed its target's last place in this step.</summary>
    bool HasPassedLastTarget
    {
        get
        {
            var (before, now, target) = (m_DEData.m_PosXBefore, m_DEData.m_PosX, m_DEData.m_fLastTargetPosX);
            // A previous x of -1 means that there is none. The uneven comparisons count one
            // crossing once: with the target at 100, a step from 90 to 100 counts, one from 110 to
            // 100 does not, but the following one from 100 to 90 does.
            return !before.IsNearlyEqual(-1) && ((before < target && target <= now) || (before >= target && target > now));
        }
    }

    public void SetPos(float fX, float fY, float fZ, bool bUseOffset = false)
    {
        if (bUseOffset)
        {
            AddOffsets(ref fX, ref fY, ref fZ);
        }

        // The previous place is moved along, so being placed beyond the target does not look like
        // flying past it.
        m_DEData.m_PosX = m_DEData.m_PosXBefore = fX;
        m_DEData.m_PosZ = m_DEData.m_PosZBefore = fZ;
        m_DEData.m_JumpYPos = m_DEData.m_JumpYPosBefore = m_DETemplet?.m_bLandConnect == true ? 0 : fY;
    }

    /// <summary>The holder passes on its place in every frame.</summary>
    public void SetFollowPos(float fX, float fY, float fZ, bool bUseOffset = false)
    {
        var type = m_DEData.m_FollowTrackingDataType;
        if (type == TRACKING_DATA_TYPE.TDT_INVALID)
        {
            return;
        }

        // Without a glide time, or with TDT_NORMAL, the effect sits on its holder in every call
        // and the wait below is not used.
        if (m_DEData.m_fFollowTime == 0 || type == TRACKING_DATA_TYPE.TDT_NORMAL)
        {
            SetPos(fX, fY, fZ, bUseOffset);
            return;
        }

        // Counts down by the effect's own last frame time. With a reset time of 0.2 and frames of
        // 0.05 a new goal is taken on about every fourth call; in between, RunEventMoves carries
        // on the running glide.
        m_DEData.m_fFollowUpdateTime -= m_fDeltaTime;
        if (m_DEData.m_fFollowUpdateTime > 0)
        {
            return;
        }

        m_DEData.m_fFollowUpdateTime = m_DEData.m_fFollowResetTime;
        if (bUseOffset)
        {
            AddOffsets(ref fX, ref fY, ref fZ);
        }

        Follow(m_EventMovePosX, m_DEData.m_PosX, fX);
        Follow(m_EventMovePosJumpY, m_DEData.m_JumpYPos, fY);
        Follow(m_EventMovePosZ, m_DEData.m_PosZ, fZ);
    }

    /// <summary>
    /// An effect that does not follow its holder keeps its own facing.
    /// </summary>
    public virtual void SetRight(bool bRight)
    {
        if (m_DEData.m_FollowTrackingDataType != TRACKING_DATA_TYPE.TDT_INVALID)
        {
            m_DEData.m_bRight = bRight;
        }
    }

    protected void MakeDirVec()
    {
        ref var direction = ref m_DEData.m_DirVector;
        // A homing effect keeps its old direction when it has no target; the other kind is worked
        // out afresh from its speeds.
        if (m_DETemplet?.m_bUseTargetDir == true)
        {
            TurnToTarget(ref direction);
        }
        else
        {
            TakeDirectionOfSpeed(ref direction);
        }

        if (!direction.x.IsNearlyZero() || !direction.y.IsNearlyZero() || !direction.z.IsNearlyZero())
        {
            return;
        }

        // Without any direction the effect points where it faces. The x tracker is set to match,
        // so a later eased turn starts from here.
        direction = new(m_DEData.m_bRight ? 1 : -1);
        m_DEData.m_DirVectorTrackX.SetNowValue(direction.x);
    }

    protected virtual void PhysicProcess()
    {
        if (m_EffectStateNow is null || m_DETemplet is not { } templet)
        {
            return;
        }

        // Taken again here because ProcessEventMove may already have shifted the effect in this
        // frame. An instant move past the target therefore does not count as passing it.
        m_DEData.m_PosXBefore = m_DEData.m_PosX;
        m_DEData.m_PosZBefore = m_DEData.m_PosZ;
        m_DEData.m_JumpYPosBefore = m_DEData.m_JumpYPos;
        // Must precede MakeDirVec, which turns the speeds into the direction. m_bFootOnLand comes
        // from an earlier Land, as MapEdgeProcess runs after this method.
        if (IsFixed || (m_DEData.m_bFootOnLand && templet.m_bLandStruck))
        {
            m_DEData.m_SpeedX = m_DEData.m_SpeedY = m_DEData.m_SpeedZ = 0;
        }

        // Done before the direction is built, because homing aims from this height, and again at
        // the end, because Move and the event moves may have lifted the effect.
        if (templet.m_bLandConnect)
        {
            m_DEData.m_JumpYPos = 0;
        }

        MakeDirVec();
        Move(templet);
        SlowDown(templet);
        RunEventMoves();
        if (templet.m_bLandConnect)
        {
            m_DEData.m_JumpYPos = 0;
        }
    }

    protected void MapEdgeProcess()
    {
        if (m_DETemplet is not { } templet)
        {
            return;
        }

        Land(templet);
        // Bounds x only. Without a map there are no edges to hold it.
        if (templet.m_bLandEdge && m_ZVMGame.GetMapTemplet() is { } map)
        {
            m_DEData.m_PosX = m_DEData.m_PosX.Clamp(map.m_fMinX, map.m_fMaxX);
        }
    }

    void AddOffsets(ref float x, ref float jumpY, ref float z)
    {
        x += m_DEData.m_bRight ? m_DEData.m_fOffsetX : -m_DEData.m_fOffsetX;
        jumpY += m_DEData.m_fOffsetY;
        z += m_DEData.m_fOffsetZ;
    }

    void Follow(ZVMTrackingFloat tracker, float from, float to)
    {
        // Holders report their place again and again; setting the same goal anew would restart a
        // running glide.
        if (tracker.IsTracking() && tracker.GetTargetValue() == to)
        {
            return;
        }
        // The tracker of an effect that has stood still only knows where it was left, so it starts from the present place.
        if (!tracker.IsTracking())
        {
            tracker.SetNowValue(from);
        }

        tracker.SetTracking(to, m_DEData.m_fFollowTime, m_DEData.m_FollowTrackingDataType);
    }

    /// <summary>At once, or eased over the time that the effect takes to turn. Without a target it flies on.</summary>
    void TurnToTarget(ref ZVMVector3 direction)
    {
        if (m_TargetUnit is not { } target)
        {
            return;
        }

        // Aims at half the target's height: a target at 50 that is 120 tall gives 110. Without a
        // template the size is 0, and the aim is its base.
        var middle = target.m_UnitSyncData.m_JumpYPos + (target.m_UnitTemplet?.m_UnitSizeY ?? 0) * 0.5f;
        // The trackers hold plain distances, and only the result is normalized. Distances of 300
        // and 400 give a direction of 0.6 and 0.8 when z is 0.
        Turn(m_DEData.m_DirVectorTrackX, target.m_UnitSyncData.m_PosX - m_DEData.m_PosX);
        Turn(m_DEData.m_DirVectorTrackY, middle - m_DEData.m_JumpYPos);
        direction.x = m_DEData.m_DirVectorTrackX.GetNowValue();
        direction.y = m_DEData.m_DirVectorTrackY.GetNowValue();
        direction.Normalize();
    }

    void Turn(ZVMTrackingFloat tracker, float to)
    {
        // Despite its name this is a time. The goal is set again on each call with the full time,
        // since both the target and the effect may have moved.
        var time = m_DEData.m_TargetDirSpeed.GetNowValue();
        if (time > 0)
        {
            tracker.SetTracking(to, time, TRACKING_DATA_TYPE.TDT_NORMAL);
        }
        else
        {
            tracker.SetNowValue(to);
        }

        tracker.Update(m_fDeltaTime);
    }

    /// <summary>
    /// The result is not normalized: its length is the speed in units per second. m_SpeedX counts
    /// along the facing, so 300 becomes -300 when facing left. Mirroring comes after the rotation,
    /// so the added angle is mirrored as well.
    /// </summary>
    void TakeDirectionOfSpeed(ref ZVMVector3 direction)
    {
        direction.x = m_DEData.m_SpeedX * GetFactor(m_DEData.m_fSpeedFactorX);
        direction.y = m_DEData.m_SpeedY * GetFactor(m_DEData.m_fSpeedFactorY);
        if (!m_DEData.m_fAddRotate.IsNearlyZero())
        {
            ZVMMathf.RotateVector2(direction.x, direction.y, m_DEData.m_fAddRotate, out direction.x, out direction.y);
        }

        if (!m_DEData.m_bRight)
        {
            direction.x = -direction.x;
        }
    }

    /// <summary>The direction is a speed of its own, and the speed along it comes on top.</summary>
    void Move(ZVMDamageEffectTemplet templet)
    {
        // Without homing the direction carries the speeds, so 300 over 0.1 seconds gives 30. A
        // homing direction has length 1, so nearly all of its way comes from m_fDirSpeed: 200 adds
        // 20 in the same time.
        var way = m_DEData.m_DirVector * m_fDeltaTime;
        if (!m_DEData.m_fDirSpeed.IsNearlyZero() && !IsAtTarget(templet))
        {
            way += m_DEData.m_DirVector * (m_DEData.m_fDirSpeed * m_fDeltaTime * GetFactor(m_DEData.m_fSpeedFactorX));
        }

        // Without homing m_SpeedY is already part of the direction, and adding it there would
        // count it twice. A homing direction leaves it out.
        if (templet.m_bUseTargetDir)
        {
            way.y += m_DEData.m_SpeedY * m_fDeltaTime * GetFactor(m_DEData.m_fSpeedFactorY);
        }

        m_DEData.m_PosX += way.x;
        m_DEData.m_JumpYPos += way.y;
        m_DEData.m_PosZ += way.z;
    }

    /// <summary>
    /// Only a living target holds the effect back. Once the target is dying or gone, m_fDirSpeed
    /// applies again and carries the effect on, even within the gap.
    /// </summary>
    bool IsAtTarget(ZVMDamageEffectTemplet templet) =>
        templet.m_bUseTargetDir && m_TargetUnit?.IsDyingOrDie() == false && DistToLastTarget < HomingGap;

    void SlowDown(ZVMDamageEffectTemplet templet)
    {
        var braking = templet.m_fReloadAccel * m_fDeltaTime;
        Brake(ref m_DEData.m_SpeedX, braking);
        Brake(ref m_DEData.m_SpeedZ, braking);
        // m_fMaxGSpeed is the lower limit of a fall, so it is negative for anything that drops. At
        // -480, a pull of 1000 over 0.05 seconds would give -530, which a limit of -500 holds at
        // -500.
        m_DEData.m_SpeedY = Math.Max(m_DEData.m_SpeedY - templet.m_fGAccel * m_fDeltaTime, templet.m_fMaxGSpeed);
    }

    void RunEventMoves()
    {
        var isFixed = IsFixed;
        RunEventMove(m_EventMovePosX, m_fDeltaTime, isFixed, ref m_DEData.m_SpeedX, ref m_DEData.m_PosX);
        RunEventMove(m_EventMovePosZ, m_fDeltaTime, isFixed, ref m_DEData.m_SpeedZ, ref m_DEData.m_PosZ);
        RunEventMove(m_EventMovePosJumpY, m_fDeltaTime, isFixed, ref m_DEData.m_SpeedY, ref m_DEData.m_JumpYPos);
    }

    void Land(ZVMDamageEffectTemplet templet)
    {
        if (m_DEData.m_JumpYPos > 0)
        {
            m_DEData.m_bFootOnLand = false;
            return;
        }

        m_DEData.m_JumpYPos = 0;
        // A fall of -40 turns into a rise of 20. m_bFootOnLand is left as it was, so an effect
        // coming from the air does not count as landed until a slower fall reaches the settling
        // lines below.
        if (templet.m_bLandBind && m_DEData.m_SpeedY <= BounceSpeed)
        {
            m_DEData.m_SpeedY *= -0.5f;
            return;
        }

        m_DEData.m_SpeedY = 0;
        m_DEData.m_bFootOnLand = true;
    }

    /// <summary>A factor of 0 means that there is none.</summary>
    static float GetFactor(float factor) => factor.IsNearlyZero() ? 1 : factor;
}
