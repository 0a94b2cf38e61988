/*
 * Takes in blows and heals for the unit. AddDamage lets GatherDamage weaken the blow, pass a share
 * to a partner, add the rest to m_fDamageThisFrame and reflect part of it; then it records the
 * amount and counts it for the battle. Partner and attacker get their part through TakeRedirected,
 * which calls AddDamage on them with a flag that prevents a second round. SetHeal writes HP
 * itself, and only with IsAuthority.
 */
namespace Veltrane.Model;

// Damage and healing. Damage is gathered and counts at the frame's end; healing counts at once.
public partial class ZVMUnit
{
    /// <summary>From this share on, the partner takes it all.</summary>
    const float FullTransfer = 0.99f;

    public void AddDamage(
        bool bAttackCountOver,
        float fDamage,
        ZVM_DAMAGE_RESULT_TYPE eZVM_DAMAGE_RESULT_TYPE,
        short attackUnitGameUid,
        ZVM_TEAM_TYPE teamType,
        bool bPushSyncData = false,
        bool bRedirectedDamage = false
    )
    {
        var blow = new Blow(bAttackCountOver, eZVM_DAMAGE_RESULT_TYPE, attackUnitGameUid, teamType);
        // This kind of damage goes to AddCoolTimeDamage and skips GatherDamage, so it is neither
        // weakened nor passed on there.
        if (eZVM_DAMAGE_RESULT_TYPE == ZVM_DAMAGE_RESULT_TYPE.NDRT_COOL_TIME)
        {
            AddCoolTimeDamage(fDamage);
        }
        else if (!GatherDamage(ref fDamage, blow, bRedirectedDamage))
        {
            return;
        }

        // The amount is what GatherDamage left: of 100 with a transfer of 0.3, 70 is recorded here
        // and 30 is sent to the partner.
        RecordDamage(attackUnitGameUid, bAttackCountOver, fDamage, eZVM_DAMAGE_RESULT_TYPE);
        m_PushSyncData |= bPushSyncData;
        // Depends on the order of the enum, as every result up to NDRT_WEAK raises the count.
        if (eZVM_DAMAGE_RESULT_TYPE <= ZVM_DAMAGE_RESULT_TYPE.NDRT_WEAK)
        {
            m_UnitFrameData.m_DangerChargeHitCount++;
        }

        if (eZVM_DAMAGE_RESULT_TYPE != ZVM_DAMAGE_RESULT_TYPE.NDRT_NO_MARK)
        {
            CountDamage(attackUnitGameUid, teamType, fDamage);
        }
    }

    /// <summary>What the defences of the current state leave of a blow from that place.</summary>
    public float GetModifiedDMGAfterEventDEF(float fAttackPosX, float fOrgDmg)
    {
        if (m_UnitStateNow is not { m_listZVMEventDefence: { Count: > 0 } defences })
        {
            return fOrgDmg;
        }

        var damage = fOrgDmg;
        foreach (var defence in defences)
        {
            if (Covers(defence, fAttackPosX) && IsOpen(defence))
            {
                // Each defence works on what the one before left: with a level factor of 1, rates
                // of 0.5 and 0.2 turn 100 into 50 and then 40.
                damage -= damage * defence.m_fDamageReduceRate * GetSkillLevelFactor(defence.m_fDamageReducePerSkillLevel);
            }
        }

        return damage;
    }

    /// <summary>Followers are told the HP, and would heal twice.</summary>
    public void SetHeal(float fHeal, short UIDCaster)
    {
        if (!IsAuthority)
        {
            return;
        }

        if (fHeal > 0)
        {
            fHeal *= GetHealFactor(FindOnField(UIDCaster));
        }

        // With feedback the scaled heal goes to HurtByHealing, and the steps below that raise HP
        // are not reached.
        if (fHeal > 0 && m_UnitFrameData.m_fHealFeedback > 0)
        {
            HurtByHealing(fHeal);
            return;
        }

        var full = GetMaxHP();
        var hp = m_UnitSyncData.GetHP();
        // Only the missing part counts: 50 on 80 of 100 HP heals and records 20.
        var heal = Math.Min(fHeal, m_UnitSyncData.HasHP(full) ? 0 : full - hp);
        m_UnitSyncData.SetHP(Math.Min(hp + heal, full));
        if (heal <= 0)
        {
            return;
        }

        RecordDamage(UIDCaster, attackCountOver: false, heal, ZVM_DAMAGE_RESULT_TYPE.NDRT_HEAL);
        m_PushSyncData = true;
        m_ZVMGame.m_GameRecord.AddHeal(UIDCaster, heal);
    }

    /// <summary>False when a partner has taken it all. Damage that was passed on is not passed on again.</summary>
    bool GatherDamage(ref float damage, in Blow blow, bool redirected)
    {
        // A blow that lands costs 1 whatever its strength. This comes before the transfer, so the
        // partner is sent a share of that 1.
        if (damage > 0 && HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL))
        {
            damage = blow.Result == ZVM_DAMAGE_RESULT_TYPE.NDRT_MISS ? 0 : 1;
        }

        if (!redirected && FindTransferPartner() is { } partner)
        {
            var share = m_UnitFrameData.m_fDamageTransfer;
            partner.TakeRedirected(damage * share, blow);
            if (share > FullTransfer)
            {
                return false;
            }

            damage *= 1 - share;
        }

        m_UnitFrameData.m_fDamageThisFrame += damage;
        // Worked out on what is left after the transfer, and the unit still takes its own damage.
        // Without the test of redirected, a reflected blow could be reflected again without end.
        if (
            !redirected
            && damage > 0
            && m_UnitFrameData.m_fDamageReflection > 0
            && FindOnField(blow.Attacker) is { } attacker
            && !attacker.IsDyingOrDie()
        )
        {
            attacker.TakeRedirected(damage * m_UnitFrameData.m_fDamageReflection, blow);
        }

        return true;
    }

    void TakeRedirected(float damage, in Blow blow) =>
        AddDamage(blow.AttackCountOver, damage, blow.Result, blow.Attacker, blow.Team, bPushSyncData: true, bRedirectedDamage: true);

    ZVMUnit? FindTransferPartner() =>
        m_UnitFrameData is { m_fDamageTransferGameUnitUID: >= 1 and var uid, m_fDamageTransfer: > 0 }
        && FindOnField(uid) is { } partner
        && !partner.IsDyingOrDie()
            ? partner
            : null;

    /// <summary>
    /// The cast drops the fraction, so 0.9 is recorded as 0.
    /// </summary>
    void RecordDamage(short attacker, bool attackCountOver, float damage, ZVM_DAMAGE_RESULT_TYPE result) =>
        m_UnitSyncData.m_listDamageData.Add(ZVMDamageData.Make(attacker, attackCountOver, (int)damage, result));

    /// <summary>Counts damage for the statistics of the battle and the score of its dungeon.</summary>
    void CountDamage(short attacker, ZVM_TEAM_TYPE team, float damage)
    {
        var record = m_ZVMGame.m_GameRecord;
        if (IsAuthority)
        {
            record.AddDamage(attacker, team, this, damage);
        }

        if (!IsBoss() || !IsBTeam())
        {
            return;
        }

        switch (m_ZVMGame.GetDungeonType())
        {
            case ZVM_DUNGEON_TYPE.NDT_FIERCE:
                // The score can only rise here, as a lower or equal result is dropped.
                if (m_ZVMGame.CaculateFiercePointByDamage(this) is var fierce && fierce > record.TotalFiercePoint)
                {
                    record.SetTotalFiercePoint(fierce, penalty: 0);
                }

                break;
            case ZVM_DUNGEON_TYPE.NDT_TRIM:
                if (m_ZVMGame.CaculateTrimPointByDamage(this) is var trim && trim > record.TotalTrimPoint)
                {
                    record.SetTotalTrimPoint(trim);
                }

                break;
        }
    }

    bool Covers(ZVMEventDefence defence, float attackX)
    {
        if (defence.m_bDefenceFront && defence.m_bDefenceBack)
        {
            return true;
        }

        var x = m_UnitSyncData.m_PosX;
        // An attack from exactly the unit's x is both front and back. Facing right at 10, one from
        // 12 is front and one from 8 is back.
        var (front, back) = m_UnitSyncData.m_bRight ? (attackX >= x, attackX <= x) : (attackX <= x, attackX >= x);
        return (defence.m_bDefenceFront && front) || (defence.m_bDefenceBack && back);
    }

    /// <summary>The power of the healer, and how well the unit can be healed.</summary>
    float GetHealFactor(ZVMUnit? healer) =>
        HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NOHEAL)
            ? 0
            : Math.Max(0, 1 + (healer?.GetStat(ZVM_STAT_TYPE.NST_HEAL_RATE) ?? 0) - GetStat(ZVM_STAT_TYPE.NST_HEAL_REDUCE_RATE));

    /// <summary>
    /// What stays the same when a blow is passed on; the amount changes on the way and travels
    /// apart.
    /// </summary>
    readonly record struct Blow(bool AttackCountOver, ZVM_DAMAGE_RESULT_TYPE Result, short Attacker, ZVM_TEAM_TYPE Team);
}
