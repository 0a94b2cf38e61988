/*
 * Keeps the unit's current state and carries out the changes asked of it. StateChange checks a
 * request and RequestState files it: ordinary ones in m_StateNameNext, immediate ones in
 * m_StateNameNextChange. DoStateEndStart acts only on the second, so a name in the first has no
 * effect until it is moved there. It ends the old state, shifts the names and starts the new one;
 * listeners hear of the end while the old state is still current, and of the start once the new
 * one is in place.
 */
namespace Veltrane.Model;

// The unit's state. Changes are requests, carried out at the next state step.
public partial class ZVMUnit
{
    public ZVMUnitState? m_UnitStateBefore;
    public ZVMUnitState? m_UnitStateNow;

    public string m_StateNameNow = "";

    // A name of less than two characters means no state.
    public string m_StateNameNext = "";
    public string m_StateNameNextChange = "";

    /// <summary>
    /// The last three names, with 1 the latest.
    /// </summary>
    public string beforeStateName1 = "";
    public string beforeStateName2 = "";
    public string beforeStateName3 = "";

    StateChangeEvent? dStateChangeEvent;

    public delegate void StateChangeEvent(ZVM_UNIT_STATE_CHANGE_TYPE stateChangeType, ZVMUnit unit, ZVMUnitState unitState);

    public ZVMUnitState? GetUnitStateBefore() => m_UnitStateBefore;

    public ZVMUnitState? GetUnitStateNow() => m_UnitStateNow;

    public void AddStateChangeEvent(StateChangeEvent stateChangeEvent) => dStateChangeEvent += stateChangeEvent;

    public void RemoveStateChangeEvent(StateChangeEvent stateChangeEvent) => dStateChangeEvent -= stateChangeEvent;

    public void ClearAllStateChangeEvent() => dStateChangeEvent = null;

    /// <summary>Ignores a state that the unit lacks and, unless forced, the one that it is in.</summary>
    public void StateChange(string? stateName, bool bForceChange = true, bool bImmediate = false)
    {
        if (IsSet(stateName) && (bForceChange || m_StateNameNow != stateName) && GetUnitState(stateName, bLog: false) is not null)
        {
            RequestState(stateName, bImmediate);
        }
    }

    public void StateChange(short stateID, bool bForceChange = true, bool bImmediate = false)
    {
        // Unlike the overload by name, this one logs an unknown state.
        if (GetUnitState(stateID) is not { } state)
        {
            Log.Error($"StateChange GetUnitState NULL, unitID: {m_UnitTemplet?.m_UnitTempletBase?.m_UnitStrID}, stateID: {stateID}");
        }
        else if (bForceChange || m_UnitStateNow?.m_StateID != state.m_StateID)
        {
            RequestState(state.m_StateName, bImmediate);
        }
    }

    public void DoStateEndStart()
    {
        if (!IsSet(m_StateNameNextChange))
        {
            return;
        }

        // Must run before the names shift, because it works on the old m_UnitStateNow.
        StateEnd();
        // Oldest first, or a name would be overwritten before it is copied. Going from C to D
        // after A and B leaves C, B, A in 1, 2, 3.
        beforeStateName3 = beforeStateName2;
        beforeStateName2 = beforeStateName1;
        beforeStateName1 = m_StateNameNow;
        m_StateNameNow = m_StateNameNextChange;
        // Emptied before StateStart, so that a request made during the start is kept for the next
        // call, unless IsUninterrupted drops it.
        m_StateNameNextChange = "";
        m_UnitStateBefore = m_UnitStateNow;
        m_UnitStateNow = GetUnitState(m_StateNameNow);
        if (m_UnitStateNow is null)
        {
            Log.Error($"UnitState is null. {m_StateNameNow}");
            return;
        }

        m_UnitSyncData.m_StateID = m_UnitStateNow.m_StateID;
        if (IsAuthority)
        {
            TellStateChange();
        }

        StateStart();
    }

    public virtual void StateEnd()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        ProcessStateEndEvents();
        // A target that cannot be found counts as dead: null != false is true, so the UID is
        // cleared.
        if (m_UnitSyncData.m_TargetUID > 0 && m_TargetUnit?.IsDyingOrDie() != false)
        {
            m_UnitSyncData.m_TargetUID = 0;
        }

        dStateChangeEvent?.Invoke(ZVM_UNIT_STATE_CHANGE_TYPE.NUSCT_END, this, state);
    }

    public virtual void StateStart()
    {
        // If the animation does not start, the rest is left out: clocks and cool time are not set,
        // and listeners are not told.
        if (m_UnitStateNow is not { } state || !StartAnimation(state))
        {
            return;
        }

        var frame = m_UnitFrameData;
        // -1 takes the templet's height. MapEdgeProcess uses the result as an air unit's floor.
        frame.m_fAirHigh = state.m_fAirHigh.IsNearlyEqual(-1) ? m_UnitTemplet!.m_fAirHigh : state.m_fAirHigh;
        ChangeAnimSpeed(state.m_fAnimSpeed);
        if (state.m_bAutoCoolTime)
        {
            CoolDownAsLongAsAnimation(state);
        }

        frame.m_fStateTime = frame.m_fStateTimeBack = 0;
        RestartEvents(allClocks: true);
        // Hits of the state before must not count for this one's attacks.
        foreach (var attack in m_listDamageInstAtk)
        {
            attack.Init();
        }

        SetStateCoolTime(state, bMax: false);
        if (state.m_ZVM_UNIT_STATE_TYPE is not (ZVM_UNIT_STATE_TYPE.NUST_DAMAGE or ZVM_UNIT_STATE_TYPE.NUST_START))
        {
            SeeTarget();
            if (m_UnitTemplet!.m_bSeeMoreEnemy)
            {
                SeeMoreEnemy();
            }
        }

        if (IsAuthority)
        {
            AccumStateProcess();
        }

        dStateChangeEvent?.Invoke(ZVM_UNIT_STATE_CHANGE_TYPE.NUSCT_START, this, state);
        ForceRight(state);
        StartEffects(state);
        // Last, so it also drops what the steps above may have asked for, immediate requests
        // included.
        if (IsUninterrupted(state))
        {
            m_StateNameNext = m_StateNameNextChange = "";
        }
    }

    static bool IsSet([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] string? stateName) => stateName is { Length: > 1 };

    /// <summary>
    /// The latest request wins in its slot. An immediate one also drops the waiting one, while an
    /// ordinary one leaves a filed immediate change in place.
    /// </summary>
    void RequestState(string stateName, bool immediate) =>
        (m_StateNameNextChange, m_StateNameNext) = immediate ? (stateName, "") : (m_StateNameNextChange, stateName);

    void TellStateChange()
    {
        unchecked
        {
            // The count differs even when a state restarts and m_StateID stays the same; when it
            // overflows it wraps instead of throwing.
            m_UnitSyncData.m_StateChangeCount++;
        }

        m_PushSyncData = true;
        if (m_UnitFrameData.m_ShipSkillTemplet?.m_UnitStateName == m_StateNameNow)
        {
            m_UnitFrameData.m_bSyncShipSkill = true;
        }
    }

    void ForceRight(ZVMUnitState state)
    {
        // Depending on the team, right means forward: a unit that starts left faces right, and one
        // from the other side faces left. If both flags are set, m_bForceLeft wins because it
        // comes second.
        if (state.m_bForceRight)
        {
            m_UnitSyncData.m_bRight = !state.m_bForceRightLeftDependTeam || StartsLeft;
        }

        if (state.m_bForceLeft)
        {
            m_UnitSyncData.m_bRight = state.m_bForceRightLeftDependTeam && !StartsLeft;
        }
    }

    void StartEffects(ZVMUnitState state)
    {
        var frame = m_UnitFrameData;
        frame.m_fDangerChargeTime = state.m_DangerCharge.m_fChargeTime;
        frame.m_fDangerChargeDamage = 0;
        frame.m_DangerChargeHitCount = 0;
        if (IsInvincible())
        {
            RemoveStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN);
            RemoveStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP);
        }

        // Clears the kept time as well as the speeds along X; knock-back along Z and upwards goes
        // on.
        if (state.m_StatusEffectType == ZVM_UNIT_STATUS_EFFECT.NUSE_STUN)
        {
            frame.m_fSpeedX = frame.m_fDamageSpeedX = frame.m_fDamageSpeedKeepTimeX = 0;
        }
    }

    /// <summary>Whether the state drops all changes that were asked for before it: hyper skills and changes of phase do.</summary>
    bool IsUninterrupted(ZVMUnitState state)
    {
        var templet = m_UnitTemplet!;
        foreach (var hyper in templet.m_listHyperSkillStateData)
        {
            if (hyper.m_StateName == state.m_StateName)
            {
                return true;
            }
        }

        foreach (var hyper in templet.m_listAirHyperSkillStateData)
        {
            if (hyper.m_StateName == state.m_StateName)
            {
                return true;
            }
        }

        foreach (var phase in templet.m_listPhaseChangeData)
        {
            if (phase.m_ChangeStateName == state.m_StateName)
            {
                return true;
            }
        }

        return false;
    }
}
