/*
 * Applies one held buff to its holder. ProcessBuffAffect settles whether the buff works, lets it
 * write its values and protection into m_UnitFrameData, then deals its damage and heals. The
 * values of several buffs meet in that frame data: some add up, some keep the highest, and others
 * are overwritten by the buff that comes later. Damage and the records of regeneration are left to
 * the side with authority, while the reaction to a blow runs on both.
 */
namespace Veltrane.Model;

// What a buff does to its holder.
public partial class ZVMUnit
{
    /// <summary>Whether that damage kills the unit outright.</summary>
    public bool WillInstaKilled(ZVMDamageTemplet? damageTemplet) =>
        damageTemplet is { m_fInstantKillHPRate: var rate }
        && !rate.IsNearlyZero()
        && !IsBoss()
        && m_UnitTemplet?.m_UnitTempletBase is { m_ZVM_UNIT_TYPE: not ZVM_UNIT_TYPE.NUT_SHIP } kind
        && (damageTemplet.m_fInstantKillAwaken || !kind.m_bAwaken)
        && rate > GetHPRate();

    protected void ProcessBuffAffect(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData, bool bBuffDamageOK)
    {
        if (cZVMBuffData.m_ZVMBuffTemplet is not { } templet)
        {
            return;
        }

        var sync = cZVMBuffData.m_BuffSyncData;
        // Kept before the flag is overwritten, as the end of the method acts only on a switch
        // between working and not working.
        var affectedBefore = sync.m_bAffect;
        sync.m_bAffect = WillAffectedByBuff(bMasterOK, masterUnit, cZVMBuffData);
        if (sync.m_bAffect)
        {
            ApplyBuffValues(cZVMBuffData, templet);
            ApplyProtection(cZVMBuffData, templet);
            // bMasterOK has to imply that masterUnit is not null; the blow relies on it.
            if (bMasterOK && bBuffDamageOK)
            {
                // The blow can have removed the buff from the unit, so nothing after it may go on
                // using the object.
                if (!TakeBuffDamage(cZVMBuffData, templet, masterUnit!))
                {
                    return;
                }

                HealByBuff(cZVMBuffData, templet);
            }

            if (IsAuthority)
            {
                RecordRegeneration(sync, templet);
            }
        }

        if (sync.m_bAffect == affectedBefore)
        {
            return;
        }

        // Uses |= so that a buff without stats does not wipe out the change that an earlier one
        // has noted.
        m_bBuffChangedThisFrame |= templet.ChangesStats;
        if (sync.m_bAffect)
        {
            BuffAffectEffect(cZVMBuffData);
        }
    }

    /// <summary>The client shows the buff from here.</summary>
    protected virtual void BuffAffectEffect(ZVMBuffData cZVMBuffData) { }

    void ApplyBuffValues(ZVMBuffData buff, ZVMBuffTemplet templet)
    {
        var frame = m_UnitFrameData;
        // The sum is kept in a byte and wraps at 256: 3 plus 255 gives 2.
        frame.m_AddAttackUnitCount = unchecked((byte)(frame.m_AddAttackUnitCount + templet.m_AddAttackUnitCount));
        if (templet.m_fAddAttackRange > 0)
        {
            frame.m_fAddAttackRange += templet.m_fAddAttackRange;
        }

        frame.m_bNotCastSummon |= templet.m_bNotCastSummon && !IsBoss();
        if (templet.m_UnitLevel != 0)
        {
            m_bBuffUnitLevelChangedThisFrame = true;
            frame.m_BuffUnitLevel += templet.m_UnitLevel;
        }

        if (templet.m_fHealFeedback <= 0)
        {
            return;
        }

        // Level 1 gives the base value, and each further level adds one step: a base of 0.1 with
        // 0.02 per level makes 0.14 at level 3.
        frame.m_fHealFeedback = templet.m_fHealFeedback + templet.m_fHealFeedbackPerLevel * (buff.m_BuffSyncData.m_BuffStatLevel - 1);
        frame.m_fHealFeedbackMasterGameUnitUID = buff.m_BuffSyncData.m_MasterGameUnitUID;
    }

    /// <summary>Of several such buffs the last one counts, but for the armour.</summary>
    void ApplyProtection(ZVMBuffData buff, ZVMBuffTemplet templet)
    {
        var frame = m_UnitFrameData;
        // The highest level wins, so the order of the buffs does not matter here.
        if (templet.m_SuperArmorLevel > frame.m_BuffSuperArmorLevel)
        {
            frame.m_BuffSuperArmorLevel = templet.m_SuperArmorLevel;
        }

        if (templet.IsBarrierBuff)
        {
            frame.m_BarrierBuffData = buff;
        }

        // Works on spread copies alone: the unit recorded for the transfer is the giver, and on
        // the giver's own buff that would be the holder itself.
        if (templet.m_fDamageTransfer > 0 && buff.m_BuffSyncData.m_bRangeSon)
        {
            frame.m_fDamageTransferGameUnitUID = buff.m_BuffSyncData.m_MasterGameUnitUID;
            frame.m_fDamageTransfer = templet.m_fDamageTransfer;
        }

        if (templet.m_fDamageReflection > 0)
        {
            frame.m_fDamageReflection = templet.m_fDamageReflection;
        }
    }

    /// <summary>False when the unit shrugs the blow off, or when it has ended the buff by waking up.</summary>
    bool TakeBuffDamage(ZVMBuffData buff, ZVMBuffTemplet templet, ZVMUnit master)
    {
        // No damage to deal is no failure: true lets the caller go on to the heal.
        if (templet.m_ZVMDamageTemplet is not { } damage || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_BUFF_DAMAGE_IMMUNE))
        {
            return true;
        }

        // Read before the blow, because a buff that is closed during it is reset by Init and then
        // has ID 0.
        var buffID = buff.m_BuffSyncData.m_BuffID;
        var blow = buff.m_DamageInstBuff;
        blow.m_DefenderUID = m_UnitDataGame.m_GameUnitUID;
        blow.m_ReActResult = damage.m_ReActType;
        // The blow of a buff bound to a place comes from that place, and that of any other from
        // where the holder stands.
        blow.m_AttackerPosX = templet.IsFixedPosBuff() ? buff.m_fBuffPosX : m_UnitSyncData.m_PosX;
        blow.m_AttackerPosZ = m_UnitSyncData.m_PosZ;
        blow.m_AttackerPosJumpY = m_UnitSyncData.m_JumpYPos;
        blow.m_bAttackerRight = m_UnitSyncData.m_bRight;
        blow.m_bAttackerAwaken = false;
        blow.m_AttackerAddAttackUnitCount = 0;
        blow.m_bEvade = false;
        DamageReact(blow, bBuffDamage: true);
        // Comparing the object and not just the ID also catches a buff that was replaced under the
        // same ID during the blow.
        if (GetBuff(buffID) != buff || blow.m_ReActResult is ZVM_REACT_TYPE.NRT_NO or ZVM_REACT_TYPE.NRT_INVINCIBLE)
        {
            return false;
        }

        if (IsAuthority)
        {
            DealBuffDamage(buff, damage, master);
        }

        return true;
    }

    void DealBuffDamage(ZVMBuffData buff, ZVMDamageTemplet damage, ZVMUnit master)
    {
        // Without the giver's stats the damage is worked out from the templet with no attacker.
        // The giver is still named in AddDamage below, so the damage counts as theirs.
        var useMaster = buff.m_BuffSyncData.m_bUseMasterStat;
        var amount = m_ZVMGame.GetDamage(
            new DamageHit
            {
                Defender = this,
                Templet = damage,
                AttackerStats = useMaster ? master.m_UnitFrameData.m_StatData.m_StatFinal : null,
                AttackerData = useMaster ? master.m_UnitData : null,
                IsPvP = m_ZVMGame.IsPVP(),
                IsBuffDamage = true,
                IsAgainstBoss = IsBoss(),
            },
            out var result
        );
        amount = GetModifiedDMGAfterEventDEF(buff.m_DamageInstBuff.m_AttackerPosX, amount);
        var masterUID = buff.m_BuffSyncData.m_MasterGameUnitUID;
        AddDamage(bAttackCountOver: false, amount, result, masterUID, master.GetTeam());
        // Cool time damage is a second entry with its own result type. It is passed on as the
        // templet has it, without the defence step that the first amount went through.
        if (damage.m_fCoolTimeDamage > 0)
        {
            AddDamage(
                bAttackCountOver: false,
                damage.m_fCoolTimeDamage,
                ZVM_DAMAGE_RESULT_TYPE.NDRT_COOL_TIME,
                masterUID,
                master.GetTeam()
            );
        }

        m_PushSyncData = true;
    }

    /// <summary>A copy that was spread heals only its holder's surroundings if the heal names no area of its own.</summary>
    void HealByBuff(ZVMBuffData buff, ZVMBuffTemplet templet)
    {
        if (
            templet.m_ZVMEventHeal is { } heal
            && CheckEventCondition(heal.m_Condition)
            && (!buff.m_BuffSyncData.m_bRangeSon || heal.m_fRangeMin.IsNearlyZero() || heal.m_fRangeMax.IsNearlyZero())
        )
        {
            // A stored place of about 0 counts as none, and the heal then starts from the holder.
            SetEventHeal(heal, buff.m_fBuffPosX.IsNearlyZero() ? m_UnitSyncData.m_PosX : buff.m_fBuffPosX);
        }
    }

    /// <summary>The stats bring about the change of HP itself; here it goes to the account of whoever gave the buff.</summary>
    void RecordRegeneration(ZVMBuffSyncData buff, ZVMBuffTemplet templet)
    {
        // Adds up the regeneration of all stat slots first, so that the buff makes one entry.
        // Slots that cancel each other out leave a rate of 0 and no entry.
        var rate = 0f;
        for (var i = 0; i < ZVMBuffTemplet.StatCount; i++)
        {
            if (templet.GetStat(i) is { Type: ZVM_STAT_TYPE.NST_HP_REGEN_RATE } stat)
            {
                rate += stat.GetValue(buff.m_BuffStatLevel, buff.m_OverlapCount);
            }
        }

        // The pattern leaves the method when the change is 0, and otherwise binds it to the
        // variable change.
        if (rate == 0 || RegenHPThisFrame(rate) is not (not 0 and var change))
        {
            return;
        }

        var master = m_ZVMGame.GetUnit(buff.m_MasterGameUnitUID, bChain: true, bPool: true);
        var record = m_ZVMGame.m_GameRecord;
        // A gain is credited as healing, scaled by the giver's heal factor. A loss is recorded
        // with its sign turned, so -50 becomes 50 damage, and only for a giver who is found and is
        // no ally; comparing with false also rules out null.
        if (change > 0)
        {
            record.AddHeal(buff.m_MasterGameUnitUID, change * GetHealFactor(master));
        }
        else if (master?.IsAlly(GetTeam()) == false)
        {
            record.AddDamage(buff.m_MasterGameUnitUID, master.GetTeam(), this, -change);
        }
    }
}
