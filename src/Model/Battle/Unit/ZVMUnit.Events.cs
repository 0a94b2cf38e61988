/*
 * Works through the event lists of the current state, from time stops and damage effects to
 * healing and cost. Each ProcessEvent method reads m_UnitStateNow, does nothing without a state,
 * and lets Fires decide on each entry, with bStateEnd telling the end of the state from an
 * ordinary frame. The effects themselves are left to methods such as EventDie, SetAgro and SetCost
 * or to the game. ProcessEventDamageEffect and ProcessEventDEStateChange both work on the effects
 * held in m_linklistDamageEffect.
 */
namespace Veltrane.Model;

// The timed events of the current state. They run in every frame, and once more when the state ends.
public partial class ZVMUnit
{
    /// <summary>Damage effects that the unit holds and moves with itself.</summary>
    public HeldDamageEffects m_linklistDamageEffect = new();

    /// <summary>
    /// Scratch list for ChangeStateOfAllies; its content means nothing between calls.
    /// </summary>
    readonly List<ZVMUnit> sameUnits = [];

    protected void ProcessEventStopTime(bool bStateEnd = false)
    {
        // A dungeon with m_bNoTimeStop drops the whole event, the reserve time included.
        if (m_UnitStateNow is not { m_listZVMEventStopTime: { Count: > 0 } events } || m_ZVMGame.GetDungeonTemplet()?.m_bNoTimeStop == true)
        {
            return;
        }

        foreach (var stop in events)
        {
            if (!Fires(stop, bStateEnd))
            {
                continue;
            }

            // A reserve time of -1 leaves the present one alone, while 0 is a real value and is
            // set.
            if (!stop.m_fStopReserveTime.IsNearlyEqual(-1))
            {
                SetStopReserveTime(stop.m_fStopReserveTime);
            }

            m_ZVMGame.SetStopTime(m_UnitDataGame.m_GameUnitUID, stop.m_fStopTime, stop.m_bStopSelf, stop.m_StopTimeIndex);
        }
    }

    protected void ProcessEventDamageEffect(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        // This comes before the events below, so an effect that one of them starts at the end of
        // the state is not ended by this call.
        if (bStateEnd)
        {
            m_linklistDamageEffect.EndWithState();
        }
        else if (m_linklistDamageEffect.Count > 0)
        {
            // Held effects follow the synchronised place of the unit, not the calculated one of
            // the frame.
            m_linklistDamageEffect.Follow(m_UnitSyncData.m_bRight, m_UnitSyncData.m_PosX, m_UnitSyncData.m_JumpYPos, m_UnitSyncData.m_PosZ);
        }

        foreach (var effect in state.m_listZVMEventDamageEffect)
        {
            if (Fires(effect, bStateEnd))
            {
                ProcessEventDamageEffect(effect, GetStateSkill(state));
            }
        }
    }

    protected void ProcessEventDEStateChange(bool bStateEnd = false)
    {
        // Without held effects there is nothing to change, so the events are not even asked
        // whether they fire.
        if (m_UnitStateNow is not { m_listZVMEventDEStateChange: { Count: > 0 } events } || m_linklistDamageEffect.Count == 0)
        {
            return;
        }

        foreach (var change in events)
        {
            if (Fires(change, bStateEnd))
            {
                m_linklistDamageEffect.ChangeState(change.m_DamageEffectID, change.m_ChangeState, bStateEnd);
            }
        }
    }

    protected void ProcessEventGameSpeed(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var speed in state.m_listZVMEventGameSpeed)
        {
            if (Fires(speed, bStateEnd))
            {
                m_ZVMGame.SetGameSpeed(speed.m_fGameSpeed, speed.m_fTrackingTime);
            }
        }
    }

    protected void ProcessEventDie(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var die in state.m_listZVMEventDie)
        {
            if (Fires(die, bStateEnd))
            {
                // The other flags keep their defaults, so unlike a unit change this death can add
                // respawn tags. Without m_bImmediateDie only the HP drop now.
                EventDie(die.m_bImmediateDie);
            }
        }
    }

    protected void ProcessEventChangeState(bool bStateEnd = false)
    {
        // A side without authority starts no state change from these events.
        if (m_UnitStateNow is not { } state || !IsAuthority)
        {
            return;
        }

        // The loop keeps to the list of the state it began with, even if StateChange puts the unit
        // into another one. Several entries can fire in one call, in list order.
        foreach (var change in state.m_listZVMEventChangeState)
        {
            if (!Fires(change, bStateEnd))
            {
                continue;
            }

            // IDs start at 1 here; anything lower means the unit itself.
            if (change.m_TargetUnitID < 1)
            {
                StateChange(change.m_ChangeState);
            }
            else
            {
                ChangeStateOfAllies(change);
            }
        }
    }

    protected void ProcessEventAgro(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var agro in state.m_listZVMEventAgro)
        {
            if (Fires(agro, bStateEnd))
            {
                SetAgro(agro.m_bGetAgro, agro.m_fRange, agro.m_fDurationTime, agro.m_MaxCount);
            }
        }
    }

    protected void ProcessEventHeal(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var heal in state.m_listZVMEventHeal)
        {
            if (Fires(heal, bStateEnd))
            {
                SetEventHeal(heal, m_UnitSyncData.m_PosX);
            }
        }
    }

    protected void ProcessEventCost(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var cost in state.m_listZVMEventCost)
        {
            if (Fires(cost, bStateEnd))
            {
                SetCost(cost.m_AddCost, cost.m_RemoveCost, cost.m_CostPerSkillLevel);
            }
        }
    }

    void ChangeStateOfAllies(ZVMEventChangeState change)
    {
        // Cleared first, so that units found by an earlier call are not changed again.
        sameUnits.Clear();
        m_ZVMGame.GetUnitByUnitID(sameUnits, change.m_TargetUnitID, bChain: true, bPool: false);
        foreach (var unit in sameUnits)
        {
            // Nothing here leaves out this unit, so it changes too if the lookup returns it.
            if (unit.IsPlaying && !IsEnemy(unit))
            {
                unit.StateChange(change.m_ChangeState);
            }
        }
    }
}
