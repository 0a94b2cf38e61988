/*
 * Checks a loaded state and lists what others need to check it further. Validate looks at buffs,
 * statuses, world stops and fixed statuses. ConditionLists gives access to the events that carry a
 * condition; the single unit change is wrapped as a list of one, or none, and a new event list has
 * to be added there by hand. GetNextStates pairs state names with their columns, unset names
 * included, so its reader must expect empty ones. It leaves out changes with a m_TargetUnitID of 1
 * or more, which are meant for another unit.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitState
{
    /// <summary>All event lists whose events have a condition.</summary>
    internal static readonly Func<ZVMUnitState, IEnumerable<EventConditionOwner>>[] ConditionLists =
    [
        state => state.m_listZVMEventDirSpeed,
        state => state.m_listZVMEventSpeed,
        state => state.m_listZVMEventSpeedX,
        state => state.m_listZVMEventSpeedY,
        state => state.m_listZVMEventMove,
        state => state.m_listZVMEventAttack,
        state => state.m_listZVMEventStopTime,
        state => state.m_listZVMEventInvincible,
        state => state.m_listZVMEventInvincibleGlobal,
        state => state.m_listZVMEventSuperArmor,
        state => state.m_listZVMEventSound,
        state => state.m_listZVMEventColor,
        state => state.m_listZVMEventCameraCrash,
        state => state.m_listZVMEventCameraMove,
        state => state.m_listZVMEventFadeWorld,
        state => state.m_listZVMEventDissolve,
        state => state.m_listZVMEventMotionBlur,
        state => state.m_listZVMEventEffect,
        state => state.m_listZVMEventHyperSkillCutIn,
        state => state.m_listZVMEventDamageEffect,
        state => state.m_listZVMEventDEStateChange,
        state => state.m_listZVMEventGameSpeed,
        state => state.m_listZVMEventBuff,
        state => state.m_listZVMEventStatus,
        state => state.m_listZVMEventRespawn,
        state => state.m_listZVMEventDie,
        state => state.m_listZVMEventChangeState,
        state => state.m_listZVMEventAgro,
        state => state.m_listZVMEventHeal,
        state => state.m_listZVMEventStun,
        state => state.m_listZVMEventCost,
        state => state.m_listZVMEventDefence,
        state => state.m_listZVMEventDispel,
        state => state.m_listZVMEventChangeCooltime,
        state => state.m_listZVMEventCatchEnd,
        state => state.m_ZVMEventUnitChange is { } change ? [change] : [],
    ];

    /// <summary>Reports data errors and changes nothing.</summary>
    public void Validate(string unitStrID)
    {
        // Shared by the buff and status messages. Each adds the ID or type of its own event, since
        // a state can hold several.
        var place = $"UnitStrID [{unitStrID}], m_StateName [{m_StateName}]";
        // The filter runs as the loop goes, so each buff is validated just before it would be
        // reported, and an empty list reports nothing.
        foreach (var buff in m_listZVMEventBuff.Where(buff => !buff.Validate()))
        {
            Log.ErrorAndExit($"[ZVMUnitState] m_listZVMEventBuff is invalid. {place}, m_BuffStrID [{buff.m_BuffStrID}]");
        }

        // Fails for NUSE_NONE or a time of 0 or less. An event that only removes a status is held
        // to the same rule, so it needs a time too.
        foreach (var status in m_listZVMEventStatus.Where(status => !status.Validate()))
        {
            Log.ErrorAndExit($"[ZVMUnitState] m_listZVMEventStatus is invalid. {place}, m_StatusType [{status.m_StatusType}]");
        }

        foreach (var stop in m_listZVMEventStopTime)
        {
            var kind = stop.m_StopTimeIndex;
            // NSTI_MAX is the number of kinds, not a kind: 0 to 2 pass, while -1 and 3 are
            // reported. An enum field can hold any number, so both ends are tested. A new kind
            // must go before NSTI_MAX to be accepted.
            if (kind is < 0 or >= ZVM_STOP_TIME_INDEX.NSTI_MAX)
            {
                Log.ErrorAndExit($"[ZVMUnitState] Invalid ZVMEventStopTime/m_StopTimeIndex Data. unit:{unitStrID} InvalidData:{kind}");
            }
        }

        // A state cannot both give a status and be immune to it. Loading fills the two sets one
        // after the other without comparing them, so the clash shows only here. Statuses set by
        // flag count as well: m_bNoDamageBackSpeed together with NUSE_NO_DAMAGE_BACK_SPEED among
        // the immunities is reported. Two empty sets do not overlap.
        if (m_listFixedStatusEffect.Overlaps(m_listFixedStatusImmune))
        {
            Log.ErrorAndExit("[ZVMUnitState] m_listFixedStatusEffect / m_listFixedStatusImmune has same NUSE element!");
        }
    }

    /// <summary>The states that this one can lead to, with the column that names each.</summary>
    internal IEnumerable<(string Column, string State)> GetNextStates() =>
        [
            (nameof(m_RevengeChangeState), m_RevengeChangeState),
            ("m_DangerCharge.m_SuccessState", m_DangerCharge.m_SuccessState),
            ("m_DangerCharge.m_CancelState", m_DangerCharge.m_CancelState),
            (nameof(m_AnimTimeChangeState), m_AnimTimeChangeState),
            (nameof(m_AnimTimeRateChangeState), m_AnimTimeRateChangeState),
            (nameof(m_StateTimeChangeState), m_StateTimeChangeState),
            (nameof(m_TargetLostOrDieState), m_TargetLostOrDieState),
            (nameof(m_AnimEndChangeState), m_AnimEndChangeState),
            (nameof(m_TargetDistOverChangeState), m_TargetDistOverChangeState),
            (nameof(m_TargetDistLessChangeState), m_TargetDistLessChangeState),
            (nameof(m_MapPosOverState), m_MapPosOverState),
            (nameof(m_FootOnLandChangeState), m_FootOnLandChangeState),
            (nameof(m_FootOffLandChangeState), m_FootOffLandChangeState),
            (nameof(m_AnimEndFootOnLandChangeState), m_AnimEndFootOnLandChangeState),
            (nameof(m_AnimEndFootOffLandChangeState), m_AnimEndFootOffLandChangeState),
            (nameof(m_SpeedYPositiveChangeState), m_SpeedYPositiveChangeState),
            (nameof(m_SpeedY0NegativeChangeState), m_SpeedY0NegativeChangeState),
            (nameof(m_DamagedChangeState), m_DamagedChangeState),
            (nameof(m_AnimEndDyingState), m_AnimEndDyingState),
            (nameof(m_ChangeRightState), m_ChangeRightState),
            (nameof(m_ChangeRightTrueState), m_ChangeRightTrueState),
            (nameof(m_ChangeRightFalseState), m_ChangeRightFalseState),
            (nameof(m_AirTargetThisFrameChangeState), m_AirTargetThisFrameChangeState),
            (nameof(m_LandTargetThisFrameChangeState), m_LandTargetThisFrameChangeState),
            .. m_listZVMEventAttack.Select(attack => ($"{nameof(m_listZVMEventAttack)}.m_HitStateChange", attack.m_HitStateChange)),
            .. m_listZVMEventChangeState
                .Where(change => change.m_TargetUnitID < 1)
                .Select(change => ($"{nameof(m_listZVMEventChangeState)}.m_ChangeState", change.m_ChangeState)),
            .. m_listZVMEventChangeCooltime.Select(change =>
                ($"{nameof(m_listZVMEventChangeCooltime)}.m_TargetStateName", change.m_TargetStateName)
            ),
        ];
}
