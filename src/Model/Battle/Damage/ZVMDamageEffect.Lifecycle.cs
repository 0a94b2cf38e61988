/*
 * Takes an effect out of the pool, runs it frame by frame and ends it. SetDamageEffect binds it to
 * a master, a definition and a place, but only requests the first state; that state starts in
 * DoStateEndStart, normally in the first Update. Update then follows a fixed order: refresh the
 * target, advance the clocks, change state, run events and movement, look for an exit, check for
 * death. SetDie raises m_bDie, which IsEnd reports to the outside. Init serves as both reset and
 * Close, so whatever must not leak into the next use has to be cleared there or overwritten by
 * SetDamageEffect.
 */
namespace Veltrane.Model;

// How an effect comes to be, lives through its frames, and ends.
public partial class ZVMDamageEffect
{
    /// <summary>
    /// SetDamageEffect requests this state for new effects. If the definition lacks it, StateChange
    /// only logs, and the effect is left without a state, so StateUpdate and DieCheck return early.
    /// </summary>
    const string FirstState = "DES_BASE";

    /// <summary>
    /// Dropping m_DETemplet is what makes IsIdle true. The game, the manager and the master's phase
    /// stay as they were, because SetDamageEffect overwrites them.
    /// </summary>
    public void Init()
    {
        m_DETemplet = null;
        m_DamageEffectUID = 0;
        m_DEData.Init();
        m_EffectStateNow = null;
        m_fDeltaTime = 0;
        m_StateNameNow = m_StateNameNext = "";
        m_UnitSkillTemplet = null;
        m_TargetUnit = null;
        // The list must be empty for the next use: GetSortUnitListByNearDist takes over the
        // master's order only when it holds no units.
        m_listSortUnit.Clear();
        ForgetHits();
        RestartEvents(allClocks: true);
        m_linklistDamageEffect.End();
        m_EventMovePosX.Init();
        m_EventMovePosZ.Init();
        m_EventMovePosJumpY.Init();
    }

    public override void Close() => Init();

    /// <summary>False without a master or a definition.</summary>
    public virtual bool SetDamageEffect(
        ZVMGame cZVMGame,
        ZVMDamageEffectManager cDEManager,
        ZVMUnitSkillTemplet? cSkillTemplet,
        int masterUnitPhase,
        short deUID,
        string deTempletID,
        short masterGameUnitUID,
        short targetGameUnitUID,
        float fX,
        float fY,
        float fZ,
        bool bRight = true,
        float offsetX = 0,
        float offsetY = 0,
        float offsetZ = 0,
        float fAddRotate = 0,
        bool bUseZScale = true,
        float fSpeedFactorX = 0,
        float fSpeedFactorY = 0
    )
    {
        m_ZVMGame = cZVMGame;
        m_DEManager = cDEManager;
        m_DamageEffectUID = deUID;
        m_DETemplet = ZVMDETempletManager.GetDETemplet(deTempletID);
        m_DEData.m_MasterGameUnitUID = masterGameUnitUID;
        m_DEData.m_TargetGameUnitUID = targetGameUnitUID;
        // GetMasterUnit looks the master up only while this is null, so a unit left from an
        // earlier use would be returned in place of the new master.
        m_DEData.m_MasterUnit = null;
        if (m_DETemplet is null || GetMasterUnit() is not { } master)
        {
            return false;
        }

        m_DEData.m_ZVM_TEAM_TYPE = master.GetTeam();
        m_DEData.m_StatData = master.m_UnitFrameData.m_StatData;
        m_DEData.m_UnitData = master.m_UnitData;
        (m_DEData.m_fOffsetX, m_DEData.m_fOffsetY, m_DEData.m_fOffsetZ) = (offsetX, offsetY, offsetZ);
        m_DEData.m_fAddRotate = fAddRotate;
        m_DEData.m_bUseZScale = bUseZScale;
        (m_DEData.m_fSpeedFactorX, m_DEData.m_fSpeedFactorY) = (fSpeedFactorX, fSpeedFactorY);
        m_DEData.m_bRight = bRight;
        m_DEData.m_DirVector.x = bRight ? 1 : -1;
        m_DEData.m_DirVectorTrackX.SetNowValue(m_DEData.m_DirVector.x);
        m_UnitSkillTemplet = cSkillTemplet;
        m_MasterUnitPhase = masterUnitPhase;
        m_bSortUnitDirty = true;
        m_TargetUnit = GetTargetUnit();
        // The offsets and m_bRight must be set by now, since the x offset is mirrored by the
        // facing: at fX 100 with offsetX 20, an effect facing left starts at 80.
        SetPos(fX, fY, fZ, bUseOffset: true);
        // Has to come before MakeDirVec, where Turn reads it to choose between turning at once and
        // easing.
        m_DEData.m_TargetDirSpeed.SetNowValue(m_DETemplet.m_fTargetDirSpeed);
        MakeDirVec();
        StateChange(FirstState);
        return true;
    }

    public virtual void Update(float deltaTime)
    {
        m_bSortUnitDirty = true;
        m_fDeltaTime = deltaTime;
        FillPositionBefore();
        // Looked up anew in each frame by UID. When the unit is gone this gives null, but the last
        // target position stays for the distance checks and moves.
        m_TargetUnit = GetTargetUnit();
        // DoStateEndStart is public, so a state may have been started before this call. Its first
        // frame then runs with the clock still at 0.
        if (!m_DEData.m_bStateFirstFrame)
        {
            m_DEData.m_fStateTimeBack = m_DEData.m_fStateTime;
            m_DEData.m_fStateTime += deltaTime;
            AnimTimeUpdate();
        }

        // Comes after the clocks have advanced, so a new state starts at time 0 and its earliest
        // events can run in this same frame.
        DoStateEndStart();
        StateUpdate();
        StateEvent();
        // Checked even when StateEvent has just requested another state, so with a life time and a
        // timed exit both at 1 second the effect dies before it changes.
        DieCheck();
        m_DEData.m_bStateFirstFrame = false;
    }

    /// <summary>Ends the effect once. The manager closes it with its next step; by force at once.</summary>
    public virtual void SetDie(bool bForce = false, bool bDieEvent = true)
    {
        if (m_DEData.m_bDie)
        {
            return;
        }

        if (bDieEvent)
        {
            ProcessDieEventAttack();
            ProcessDieEventEffect();
            ProcessDieEventDamageEffect();
            ProcessDieEventSound();
        }

        // Raised only after the death events, so IsEnd is still false while they run. A second
        // SetDie returns at the top and does not repeat them.
        m_DEData.m_bDie = true;
        if (bForce)
        {
            m_DEManager.DeleteDE(m_DamageEffectUID);
        }
    }

    /// <summary>
    /// SetFollowPos uses these: the type switches following on, followTime is how long a glide
    /// lasts, and resetTime is the wait before a new goal is taken. TDT_INVALID also makes SetRight
    /// do nothing.
    /// </summary>
    public void SetHoldFollowData(TRACKING_DATA_TYPE followTrackingType, float followTime, float resetTime)
    {
        m_DEData.m_FollowTrackingDataType = followTrackingType;
        m_DEData.m_fFollowTime = followTime;
        m_DEData.m_fFollowResetTime = resetTime;
    }

    public void SetStateEndDie(bool bStateEndStop) => m_DEData.m_bStateEndStop = bStateEndStop;

    public bool GetStateEndDie() => m_DEData.m_bStateEndStop;

    void FillPositionBefore()
    {
        FillBefore(ref m_DEData.m_PosXBefore, m_DEData.m_PosX);
        FillBefore(ref m_DEData.m_PosZBefore, m_DEData.m_PosZ);
        FillBefore(ref m_DEData.m_JumpYPosBefore, m_DEData.m_JumpYPos);
    }

    void DieCheck()
    {
        if (m_EffectStateNow is not { } state || m_DETemplet is not { } templet)
        {
            return;
        }

        // The other life time types never run out here; such an effect ends by its damage count,
        // by arrival or by a call to SetDie from elsewhere.
        var outlived = state.m_ZVM_LIFE_TIME_TYPE switch
        {
            ZVM_LIFE_TIME_TYPE.NLTT_TIME => m_DEData.m_fStateTime >= m_DEData.m_fLifeTimeMax,
            ZVM_LIFE_TIME_TYPE.NLTT_ANIM_COUNT => m_DEData.m_AnimPlayCount >= state.m_LifeTimeAnimCount,
            _ => false,
        };
        // Arrival also counts a step across the target's last place. With m_fTargetDistDie 10 and
        // the target at 100, a step from 80 to 130 ends 30 away, yet HasPassedLastTarget lets it
        // die.
        if (outlived || (templet.m_bDamageCountMaxDie && IsSpent) || HasArrived(templet))
        {
            SetDie();
        }
    }

    /// <summary>It has hit as often as it can.</summary>
    internal bool IsSpent => m_DEData.m_DamageCountNow >= m_DETemplet?.m_DamageCountMax;

    /// <summary>An effect that never had a target has nowhere to arrive.</summary>
    bool HasArrived(ZVMDamageEffectTemplet templet) =>
        templet.m_fTargetDistDie > 0
        && m_DEData.m_TargetGameUnitUID > 0
        && (!templet.m_bTargetDistDieOnlyTargetDie || m_TargetUnit?.IsDyingOrDie() != false)
        && (DistToLastTarget <= templet.m_fTargetDistDie || HasPassedLastTarget);
}
