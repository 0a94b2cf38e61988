/*
 * Puts a new buff on the unit and carries out its immediate effects. The buff is first filled with
 * position, damage, lifetime and barrier, and its one-time damage is dealt. Only then does it
 * replace an older buff with the same key in the frame data and the sync data, which must hold the
 * same keys. Dispelling, immunities and notices follow, and they work from the templet and copied
 * values because the buff itself may no longer exist.
 */
namespace Veltrane.Model;

// What a buff does on its arrival.
public partial class ZVMUnit
{
    /// <summary>A count that takes all statuses away: there are fewer.</summary>
    const int AllStatuses = 999;

    /// <summary>Two buffs of a faulty table can name each other as the one to come at the most stacks.</summary>
    const int MaxReplacements = 8;

    int replacementDepth;

    void Receive(ZVMBuffData buff, ZVMBuffTemplet templet, ZVMUnit? master)
    {
        // Copied now because both are needed after the dispel, when the buff can no longer be
        // relied on.
        var (key, rangeSon) = (buff.m_BuffSyncData.m_BuffID, buff.m_BuffSyncData.m_bRangeSon);
        Prepare(buff, templet, master);
        // Followers are told the HP that are left.
        if (IsAuthority && templet.m_fOneTimeHPDamageRate > 0)
        {
            // The rate applies to the HP left, not the maximum: 400 HP at 0.25 lose 100.
            AddDamage(
                bAttackCountOver: false,
                m_UnitSyncData.GetHP() * templet.m_fOneTimeHPDamageRate,
                ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL,
                buff.m_BuffSyncData.m_MasterGameUnitUID,
                master?.GetTeam() ?? ZVM_TEAM_TYPE.NTT_INVALID,
                bPushSyncData: true
            );
        }

        // An older buff with this key has to go first, as adding a duplicate key to a dictionary
        // throws.
        DeleteBuff(key);
        m_UnitFrameData.m_dicBuffData.Add(key, buff);
        m_UnitSyncData.m_dicBuffData.Add(key, buff.m_BuffSyncData);

        // From here on the buff may be gone: it can dispel its own kind.
        DispelOnArrival(templet, rangeSon);
        ApplyImmuneStatus(templet.m_ImmuneStatus);
        TellBuffChange(templet);
        // Or-ed in, so a buff without a level change does not wipe out the flag set by another
        // one.
        m_bBuffUnitLevelChangedThisFrame |= templet.m_UnitLevel != 0;
        if (templet.m_bNoReuse)
        {
            m_UnitFrameData.AddNoReuseBuff(key);
        }
    }

    void Prepare(ZVMBuffData buff, ZVMBuffTemplet templet, ZVMUnit? master)
    {
        var sync = buff.m_BuffSyncData;
        if (templet.IsFixedPosBuff() && master == this)
        {
            var x = templet.m_bShipSkillPos ? m_UnitFrameData.m_fShipSkillPosX : m_UnitSyncData.m_PosX;
            // The offset points ahead of the unit: from 100 with an offset of 20, the buff stands
            // at 120 facing right and at 80 facing left.
            buff.m_fBuffPosX = m_UnitSyncData.m_bRight ? x + templet.m_fOffsetX : x - templet.m_fOffsetX;
        }

        if (templet.m_ZVMDamageTemplet is { } damage)
        {
            buff.m_DamageInstBuff.m_Templet = damage;
            buff.m_DamageInstBuff.m_AttackerType = ZVM_REACTOR_TYPE.NRT_GAME_UNIT;
            buff.m_DamageInstBuff.m_AttackerGameUnitUID = sync.m_MasterGameUnitUID;
            buff.m_DamageInstBuff.m_AttackerTeamType = master?.GetTeam() ?? ZVM_TEAM_TYPE.NTT_INVALID;
        }

        buff.m_fLifeTime = buff.GetLifeTimeMax();
        buff.m_fBarrierHP = templet.GetBarrierHPMax(
            GetStat(ZVM_STAT_TYPE.NST_HP),
            GetStat(ZVM_STAT_TYPE.NST_BARRIER_REINFORCE_RATE),
            sync.m_BuffStatLevel
        );
    }

    void DispelOnArrival(ZVMBuffTemplet templet, bool rangeSon)
    {
        // Both answers are settled before anything is removed. One mark covers both kinds, and it
        // is added even if there was nothing to dispel.
        var (buffs, debuffs) = (Dispels(templet, rangeSon, debuffs: false), Dispels(templet, rangeSon, debuffs: true));
        if (buffs)
        {
            DispelAll(debuffs: false);
        }

        if (debuffs)
        {
            DispelAll(debuffs: true);
        }

        if (buffs || debuffs)
        {
            AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_DISPEL);
        }
    }

    void DispelAll(bool debuffs)
    {
        // Statuses that run on their own time are not buffs, so they need a second call.
        DispelBuff(debuffs);
        DispelStatusTime(debuffs, AllStatuses);
    }
}
