/*
 * Brings a unit onto the field, runs its frame in two passes and clears it at the end. RespawnUnit
 * resets the state and then sets place, stats and HP. Update advances timers and the state and
 * works on calculated positions; Update2 follows when every unit has had its Update, and EndFrame
 * then writes the positions, searches for a target and applies damage. The values remembered at
 * the start of Update tell Update2 whether to push a sync.
 */
namespace Veltrane.Model;

// Entering the field, and the two passes of a frame.
public partial class ZVMUnit
{
    public override void Close()
    {
        m_TargetUnit = null;
        // The order of units at equal distance must not come from an earlier battle.
        m_listSortUnit.Clear();
        InitLInkedDamageEffect();
        ReleaseCoolTimes();
        ReleaseBuffs();
        m_dicStateMaxCoolTime.Clear();
        m_dicDynamicRespawnPool.Clear();
        m_dicUnitChangeRespawnPool.Clear();
    }

    /// <summary>Ends the damage effects that the unit holds.</summary>
    public virtual void InitLInkedDamageEffect() => m_linklistDamageEffect.End();

    public virtual void LoadUnitComplete() { }

    /// <summary>Enters the field. Initial HP are points or a share of the full HP; 0 is full.</summary>
    public virtual void RespawnUnit(float fPosX, float fPosZ, float fJumpYPos, bool bUseRight, bool bRight, float fInitHP, bool bInitHPRate)
    {
        // This must come first: it resets the sync and frame data that the following lines fill.
        StartLife();
        PlaceAt(fPosX, fPosZ, fJumpYPos);
        m_UnitSyncData.m_bRight = bUseRight ? bRight : StartsLeft;
        if (m_UnitData is { } data)
        {
            data.m_UserUID = GetTeamData()?.m_user_uid ?? 0;
            // Stats are made before the HP below, because GetMaxHP reads them from the frame data.
            ZVMUnitStatManager.MakeFinalStat(m_ZVMGame, data, GetTeam(), this, GetOperatorForStat(), m_UnitFrameData.m_StatData);
        }

        // With 2000 full HP, an initial 0.5 means 1000 HP as a rate but half a point otherwise; 0
        // gives 2000 in both cases.
        var hp = bInitHPRate ? GetMaxHP(fInitHP) : fInitHP;
        m_UnitFrameData.m_fInitHP = hp.IsNearlyZero() ? GetMaxHP() : hp;
        m_UnitSyncData.SetHP(m_UnitFrameData.m_fInitHP);
        m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE = ZVM_UNIT_PLAY_STATE.NUPS_PLAY;
        // Comes last because IsDue needs HP above 0 and a unit that is not dying.
        StateEvent_Phase(bRespawnTime: true);
    }

    public virtual void Update(float deltaTime)
    {
        m_DeltaTime = deltaTime;
        // Counted before the checks for death and stop, so the neighbour list also goes stale for
        // units that do nothing else.
        m_fSortUnitDirtyCheckTime -= deltaTime;
        if (m_fSortUnitDirtyCheckTime < 0)
        {
            SetSortUnitDirty();
        }

        if (IsDie())
        {
            return;
        }

        // Update2 compares these with the values at the end of the frame, so they are taken before
        // anything can turn the unit or change its target.
        m_TargetUIDOrg = m_UnitSyncData.m_TargetUID;
        m_bRightOrg = m_UnitSyncData.m_bRight;
        FillPositionBefore();
        if (IsStopTime())
        {
            // When the last hold runs out here, Update2 already goes through EndFrame in this same
            // frame.
            CountStopTimeDown();
            return;
        }

        // While this reserve runs, IsStopTime is false, so the holds themselves do not count down
        // yet.
        m_UnitFrameData.m_fStopReserveTime = Math.Max(0, m_UnitFrameData.m_fStopReserveTime - deltaTime);
        // Movement is worked out on these copies. EndFrame writes them back in the second pass, so
        // during Update other units still see the old position.
        m_UnitFrameData.m_PosXCalc = m_UnitSyncData.m_PosX;
        m_UnitFrameData.m_PosZCalc = m_UnitSyncData.m_PosZ;
        m_UnitFrameData.m_JumpYPosCalc = m_UnitSyncData.m_JumpYPos;
        StateTimeUpdate();
        AnimTimeUpdate();
        DoStateEndStart();
        StateUpdate();
        if (IsAuthority)
        {
            StateEvent();
        }
    }

    /// <summary>Runs when every unit has had its <see cref="Update"/>.</summary>
    public virtual void Update2()
    {
        if (!IsDie() && !IsStopTime())
        {
            EndFrame();
        }
        // The end of the frame may have stopped the unit.
        if (IsStopTime())
        {
            return;
        }

        // A turn, or a switch from one target to another, is worth a small sync. Gaining a first
        // target (0 to 5) or losing one (5 to 0) does not ask for it here.
        if (
            m_bRightOrg != m_UnitSyncData.m_bRight
            || (m_TargetUIDOrg != 0 && m_UnitSyncData.m_TargetUID != 0 && m_TargetUIDOrg != m_UnitSyncData.m_TargetUID)
        )
        {
            m_bPushSimpleSyncData = true;
        }

        // A waiting state change goes before both kinds of sync. A full sync that was asked for
        // stays pending, since m_PushSyncData is cleared only when it is pushed.
        if (IsSet(m_StateNameNext))
        {
            // Followers are told in the next frame, together with the new state.
            m_StateNameNextChange = m_StateNameNext;
            m_StateNameNext = "";
        }
        else if (m_PushSyncData)
        {
            PushSyncData();
        }
        else if (m_bPushSimpleSyncData)
        {
            PushSimpleSyncData();
        }

        m_bPushSimpleSyncData = false;
    }

    /// <summary>
    /// Empties the damage and status times gathered for the sync, so an override that sends them
    /// has to read them before it calls this.
    /// </summary>
    public virtual void PushSyncData()
    {
        m_PushSyncData = false;
        m_bPushSimpleSyncData = false;
        m_UnitSyncData.ForgetDamage();
        m_UnitSyncData.m_listStatusTimeData.Clear();
    }

    public virtual void PushSimpleSyncData() => m_bPushSimpleSyncData = false;

    public virtual void OnGameEnd() { }

    /// <summary>A pending stop has no hold yet while the reserve time runs.</summary>
    public bool IsStopTime()
    {
        if (m_UnitFrameData.m_fStopReserveTime > 0)
        {
            return false;
        }

        foreach (var time in m_UnitFrameData.m_StopTime)
        {
            if (time > 0)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The operator whose skills count for a ship's stats.</summary>
    public ZVMOperator? GetOperatorForStat() =>
        m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP ? GetTeamData()?.m_Operator : null;

    /// <summary>
    /// A rate gives a share of full HP, which callers use as a threshold: 0.3 of 2000 is 600.
    /// </summary>
    public float GetMaxHP(float rate = 1) => m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_HP) * rate;

    public float GetNowHP() => m_UnitSyncData.GetHP();

    public ZVMUnitState? GetUnitState(string stateName, bool bLog = true) => m_UnitTemplet?.GetUnitState(stateName, bLog);

    public ZVMUnitState? GetUnitState(short stateID) => m_UnitTemplet?.GetUnitState(stateID);

    void StartLife()
    {
        m_TargetUnit = null;
        m_UnitStateNow = null;
        m_UnitStateBefore = null;
        m_UnitSyncData.RespawnInit();
        m_UnitFrameData.RespawnInit();
        InitLInkedDamageEffect();
        SetSortUnitDirty();
        m_listDamageResistUnit.Clear();
        healsSoFar = 0;
        m_UnitFrameData.m_fFindTargetTime = 0;
        // A unit that changed sides in its last life starts again in the team it was loaded with.
        m_UnitDataGame.m_ZVM_TEAM_TYPE = m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG;
    }

    void PlaceAt(float x, float z, float jumpY)
    {
        // The calculated position must match the synced one, or the next EndFrame would move the
        // unit back to an old place.
        m_UnitDataGame.m_RespawnPosX = m_UnitFrameData.m_PosXCalc = m_UnitSyncData.m_PosX = x;
        m_UnitDataGame.m_RespawnPosZ = m_UnitFrameData.m_PosZCalc = m_UnitSyncData.m_PosZ = z;
        m_UnitDataGame.m_RespawnJumpYPos = m_UnitFrameData.m_JumpYPosCalc = m_UnitSyncData.m_JumpYPos = jumpY;
        m_EventMovePosX.Init();
        m_EventMovePosZ.Init();
        m_EventMovePosJumpY.Init();
    }

    void FillPositionBefore()
    {
        FillBefore(ref m_UnitFrameData.m_PosXBefore, m_UnitSyncData.m_PosX);
        FillBefore(ref m_UnitFrameData.m_PosZBefore, m_UnitSyncData.m_PosZ);
        FillBefore(ref m_UnitFrameData.m_JumpYPosBefore, m_UnitSyncData.m_JumpYPos);
    }

    void CountStopTimeDown()
    {
        var times = m_UnitFrameData.m_StopTime;
        for (var i = 0; i < times.Length; i++)
        {
            times[i] = Math.Max(0, times[i] - m_DeltaTime);
        }
    }

    /// <summary>Applies the movement and the damage that the frame has gathered.</summary>
    void EndFrame()
    {
        var frame = m_UnitFrameData;
        // Keeps the damage as it was gathered, before invincibility removes it.
        frame.m_fDamageBeforeFrame = frame.m_fDamageThisFrame;
        if (IsInvincible())
        {
            frame.m_fDamageThisFrame = 0;
        }

        // The old position is saved before the calculated one overwrites it.
        frame.m_PosXBefore = m_UnitSyncData.m_PosX;
        frame.m_PosZBefore = m_UnitSyncData.m_PosZ;
        frame.m_JumpYPosBefore = m_UnitSyncData.m_JumpYPos;
        m_UnitSyncData.m_PosX = frame.m_PosXCalc;
        m_UnitSyncData.m_PosZ = frame.m_PosZCalc;
        m_UnitSyncData.m_JumpYPos = frame.m_JumpYPosCalc;

        // The exits of the next frame ask whether the search below has found another target.
        frame.m_bTargetChangeThisFrame = false;
        if (frame.m_bFindTargetThisFrame)
        {
            // Searches after the move, so distances are measured from this unit's new place.
            AITarget();
            frame.m_bFindTargetThisFrame = false;
            frame.m_fFindTargetTime = m_UnitTemplet?.m_FindTargetTime ?? 0;
        }

        // Damage comes last, so a unit that dies in this frame has still moved and searched.
        ApplyDamageThisFrame();
        if (m_UnitSyncData.GetHP() <= 0)
        {
            DieOfDamage();
        }
    }
}
