/*
 * Brings a unit in line with the authority's records. A full record passes through damage, buffs,
 * status times, a possible state change, the copy of the plain data, the packed numbers and at
 * last the event marks; a light one sets target and direction and shares the steps for buffs,
 * marks and status times. Buffs are told as a complete set, so one that is missing from a record
 * is deleted here. The buff steps raise m_bBuffChangedThisFrame and
 * m_bBuffUnitLevelChangedThisFrame to show what they changed.
 */
namespace Veltrane.Model;

// How a follower's unit takes over what the authority tells of it.
public partial class ZVMUnit
{
    public virtual void OnRecv(ZVMUnitSyncData cZVMUnitSyncData)
    {
        var own = m_UnitSyncData;
        // Hits go before buffs: the buff step may delete the very barrier that took them, and they
        // would then count as danger charge.
        SyncDamageData(cZVMUnitSyncData.m_listDamageData);
        SyncBuffData(cZVMUnitSyncData.m_dicBuffData);
        SyncStatusTimeData(cZVMUnitSyncData.m_listStatusTimeData);
        // The count shows a restart of the same state, which the id alone would not reveal.
        if (cZVMUnitSyncData.m_StateID != own.m_StateID || cZVMUnitSyncData.m_StateChangeCount != own.m_StateChangeCount)
        {
            StateChange(cZVMUnitSyncData.m_StateID, bForceChange: true, bImmediate: true);
        }

        // The state that runs here is this unit's own; the authority's begins with the next frame.
        var (stateID, playState) = (own.m_StateID, own.m_ZVM_UNIT_PLAY_STATE);
        // Replaces the state id and the play state as well. The id is put back below, while the
        // told play state stays.
        own.DeepCopyWithoutDamageAndMarkFrom(cZVMUnitSyncData);
        // Holds only at the change into dying, so a unit that was dying already is not stopped
        // again.
        if (own.m_ZVM_UNIT_PLAY_STATE != playState && own.m_ZVM_UNIT_PLAY_STATE == ZVM_UNIT_PLAY_STATE.NUPS_DYING)
        {
            StopEventMoves();
        }

        SyncUnitSyncHalfData(cZVMUnitSyncData);
        // Looked up after the copy, which has brought a new target id.
        m_TargetUnit = GetTargetUnit();
        own.m_StateID = stateID;
        // Marks come last, so that an override finds the unit with all its new data.
        SyncEventMark(cZVMUnitSyncData.m_listZVM_UNIT_EVENT_MARK);
    }

    /// <summary>Takes over the light record, which has nothing of place, HP and state.</summary>
    public virtual void OnRecv(ZVMGameSyncDataSimple_Unit cZVMGameSyncDataSimple_Unit)
    {
        m_UnitSyncData.m_TargetUID = cZVMGameSyncDataSimple_Unit.m_TargetUID;
        m_UnitSyncData.m_bRight = cZVMGameSyncDataSimple_Unit.m_bRight;
        SyncBuffData(cZVMGameSyncDataSimple_Unit.m_dicBuffData);
        SyncEventMark(cZVMGameSyncDataSimple_Unit.m_listZVM_UNIT_EVENT_MARK);
        SyncStatusTimeData(cZVMGameSyncDataSimple_Unit.m_listStatusTimeData);
    }

    /// <summary>HP come with the record. What the hits did besides is counted here: barriers and charges are not told.</summary>
    protected virtual void SyncDamageData(List<ZVMDamageData> listDamageData)
    {
        foreach (var damage in listDamageData)
        {
            if (damage.m_FinalDamage == 0 || !IsHit(damage.m_ZVM_DAMAGE_RESULT_TYPE))
            {
                continue;
            }

            if (m_UnitFrameData.m_BarrierBuffData is { } barrier)
            {
                // The barrier takes the whole hit: with 30 left, 50 damage bring it to 0, and the
                // other 20 are not added to the charge.
                barrier.m_fBarrierHP = Math.Max(0, barrier.m_fBarrierHP - damage.m_FinalDamage);
                continue;
            }

            m_UnitFrameData.m_fDangerChargeDamage += damage.m_FinalDamage;
            m_UnitFrameData.m_DangerChargeHitCount++;
        }
    }

    protected virtual void SyncEventMark(List<byte> listUnitEventMark) { }

    /// <summary>The buff on this unit has another level or other stacks than before.</summary>
    protected virtual void BuffLevelChanged(ZVMBuffData cZVMBuffData) { }

    protected virtual void SyncStatusTimeData(List<ZVMUnitStatusTimeSyncData> listStatusTimeData)
    {
        // Unlike buffs, these are single updates: a status that is not listed keeps its time.
        foreach (var status in listStatusTimeData)
        {
            m_UnitFrameData.m_dicStatusTime[status.m_eStatusType] = status.m_fTime;
        }
    }

    void SyncBuffData(Dictionary<short, ZVMBuffSyncData> dicBuffData)
    {
        foreach (var (key, told) in dicBuffData)
        {
            SyncBuff(key, told);
        }

        // Keys are collected first and deleted afterwards, so the dictionary does not change while
        // it is walked. A unit with buffs 3, 5 and 8 that is told 3 and 8 loses 5.
        m_listBuffDelete.Clear();
        foreach (var key in m_UnitFrameData.m_dicBuffData.Keys)
        {
            if (!dicBuffData.ContainsKey(key))
            {
                m_listBuffDelete.Add(key);
            }
        }

        foreach (var key in m_listBuffDelete)
        {
            DeleteBuff(key);
        }

        m_bBuffChangedThisFrame |= m_listBuffDelete.Count > 0;
        m_listBuffDelete.Clear();
    }

    void SyncBuff(short key, ZVMBuffSyncData told)
    {
        // A buff told as new is added again even if the unit has it, instead of being compared.
        if (GetBuff(told.m_BuffID) is not { } buff || told.m_bNew)
        {
            AddToldBuff(key, told);
            return;
        }

        var own = buff.m_BuffSyncData;
        // Goes on only if the master is the same and stacks or levels differ, so an unchanged buff
        // neither sets the flag nor calls BuffLevelChanged.
        if (
            own.m_MasterGameUnitUID != told.m_MasterGameUnitUID
            || (own.m_OverlapCount, own.m_BuffStatLevel, own.m_BuffTimeLevel)
                == (told.m_OverlapCount, told.m_BuffStatLevel, told.m_BuffTimeLevel)
        )
        {
            return;
        }

        (own.m_OverlapCount, own.m_BuffStatLevel, own.m_BuffTimeLevel) = (told.m_OverlapCount, told.m_BuffStatLevel, told.m_BuffTimeLevel);
        m_bBuffChangedThisFrame = true;
        BuffLevelChanged(buff);
    }

    void AddToldBuff(short key, ZVMBuffSyncData told)
    {
        var added = AddBuffByID(
            key,
            told.m_BuffStatLevel,
            told.m_BuffTimeLevel,
            told.m_MasterGameUnitUID,
            told.m_bUseMasterStat,
            told.m_bRangeSon,
            bStateEndRemove: false,
            overlapCount: 1
        );
        // 0 means that no buff was added. Otherwise it starts with one stack and gets the told
        // number here, for example 3.
        if (added != 0)
        {
            SetBuffOverlap(key, told.m_OverlapCount);
            m_bBuffChangedThisFrame = true;
        }

        // Checked even if nothing was added. The flag is only ever raised here; a missing buff, a
        // missing template and level 0 leave it as it is.
        m_bBuffUnitLevelChangedThisFrame |= GetBuff(key)?.m_ZVMBuffTemplet?.m_UnitLevel is not (null or 0);
    }

    void SetBuffOverlap(short buffID, byte overlapCount)
    {
        // An equal count returns early, so no light record is pushed for nothing.
        if (GetBuff(buffID) is not { } buff || buff.m_BuffSyncData.m_OverlapCount == overlapCount)
        {
            return;
        }

        buff.m_BuffSyncData.m_OverlapCount = overlapCount;
        m_bPushSimpleSyncData = m_bBuffChangedThisFrame = true;
    }

    /// <summary>
    /// Unpacks the numbers that travel as 16-bit halves. The unit's template must be set, as its
    /// skill lists are walked without a check.
    /// </summary>
    void SyncUnitSyncHalfData(ZVMUnitSyncData told)
    {
        var frame = m_UnitFrameData;
        frame.m_fSpeedX = HalfToFloat(told.m_usSpeedX);
        frame.m_fSpeedY = HalfToFloat(told.m_usSpeedY);
        frame.m_fSpeedZ = HalfToFloat(told.m_usSpeedZ);
        // The direction of this speed travels in a flag: 2.5 with the flag set becomes -2.5. This
        // is why ReverseSyncData can mirror it by turning the flag alone.
        frame.m_fDamageSpeedX = told.m_bDamageSpeedXNegative ? -HalfToFloat(told.m_usDamageSpeedX) : HalfToFloat(told.m_usDamageSpeedX);
        frame.m_fDamageSpeedZ = HalfToFloat(told.m_usDamageSpeedZ);
        frame.m_fDamageSpeedJumpY = HalfToFloat(told.m_usDamageSpeedJumpY);
        frame.m_fDamageSpeedKeepTimeX = HalfToFloat(told.m_usDamageSpeedKeepTimeX);
        frame.m_fDamageSpeedKeepTimeZ = HalfToFloat(told.m_usDamageSpeedKeepTimeZ);
        frame.m_fDamageSpeedKeepTimeJumpY = HalfToFloat(told.m_usDamageSpeedKeepTimeJumpY);
        // One told cool time serves all skill states, and a second one all hyper skill states.
        foreach (var skill in m_UnitTemplet!.m_listSkillStateData)
        {
            SetStateCoolTimeClient(skill.m_StateName, HalfToFloat(told.m_usSkillCoolTime));
        }

        foreach (var skill in m_UnitTemplet.m_listHyperSkillStateData)
        {
            SetStateCoolTimeClient(skill.m_StateName, HalfToFloat(told.m_usHyperSkillCoolTime));
        }
    }

    /// <summary>States that cool down together are told one by one.</summary>
    void SetStateCoolTimeClient(string stateName, float coolTime)
    {
        // A name without a matching state is passed over.
        if (IsSet(stateName) && GetUnitState(stateName) is { } state)
        {
            StoreCoolTime(state.m_StateID, coolTime);
        }
    }

    /// <summary>
    /// Reinterprets the bits instead of converting the number: 0x3C00 gives 1, not 15360.
    /// </summary>
    static float HalfToFloat(ushort bits) => (float)BitConverter.UInt16BitsToHalf(bits);

    /// <summary>
    /// NDRT_MISS counts as a hit here; a miss without damage has already been dropped by the test
    /// for 0 in SyncDamageData.
    /// </summary>
    static bool IsHit(ZVM_DAMAGE_RESULT_TYPE result) =>
        result
            is ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL
                or ZVM_DAMAGE_RESULT_TYPE.NDRT_PROTECT
                or ZVM_DAMAGE_RESULT_TYPE.NDRT_CRITICAL
                or ZVM_DAMAGE_RESULT_TYPE.NDRT_MISS
                or ZVM_DAMAGE_RESULT_TYPE.NDRT_WEAK;
}
