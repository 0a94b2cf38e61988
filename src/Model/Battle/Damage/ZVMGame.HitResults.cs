/*
 * Turns one collision into its results. Resolve records attacker and defender in the
 * ZVMDamageInst, lets the defender react, counts the hit, queues a repetition and, where
 * IsAuthority holds, calls DealDamage. DealDamage gets the amount from GetDamage, adjusts it, adds
 * it to the defender and then applies statuses and buffs. The same ZVMDamageInst serves one victim
 * after another, so its fields about the victim hold the latest one only, while the hit list and
 * the count build up.
 */
namespace Veltrane.Model;

// What a hit does.
public partial class ZVMGame
{
    /// <summary>What is left of a blow that is countered.</summary>
    const float CounteredShare = 0.1f;

    /// <summary>The damage of a hit, before what the defender's state takes from it.</summary>
    internal float GetDamage(in DamageHit hit, out ZVM_DAMAGE_RESULT_TYPE result)
    {
        result = ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL;
        // Fixed practice damage returns before the instant kill and the final formula, so result
        // stays NDRT_NORMAL.
        if (m_ZVMGameData?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE && m_ZVMGameRuntimeData.m_bPracticeFixedDamage)
        {
            return ZVMUnitStatManager.GetAttackFactorDamage(hit.Templet.m_DamageTempletBase, hit.Skill, hit.IsAgainstBoss);
        }

        // A hit over the attack's limit of units cannot kill at once; it goes through the ordinary
        // formula.
        if (hit.IsOverAttackCount || !hit.Defender.WillInstaKilled(hit.Templet))
        {
            return ZVMUnitStatManager.GetFinalDamage(hit, out result);
        }

        hit.Defender.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_INSTA_KILL);
        // Twice the HP leaves room for later cuts: at 1000 HP the blow is 2000 and is still enough
        // after losing half. A counter brings it down to 200.
        return 2 * hit.Defender.m_UnitSyncData.GetHP();
    }

    /// <summary>False for a hit that does not count at all.</summary>
    bool Resolve(in Strike strike)
    {
        var (hits, defender) = (strike.Hits, strike.Defender);
        var damage = hits.m_Templet!;
        hits.m_DefenderUID = defender.m_UnitDataGame.m_GameUnitUID;
        // Set afresh for each victim before DamageReact, whose outcome is read from the same field
        // below; otherwise the last victim's reaction would carry over.
        hits.m_ReActResult = damage.m_ReActType;
        TakeAttacker(strike);
        hits.m_bEvade =
            strike.Attacker is { } attacker
            && ZVMUnitStatManager.GetEvade(attacker, defender, bBuffDamage: false, defender.GetHPRate(), strike.Event);
        defender.DamageReact(hits, bBuffDamage: false);
        // Leaves before the hit is listed or counted, so the same unit can be tried again at the
        // next check.
        if (hits.m_ReActResult == ZVM_REACT_TYPE.NRT_NO)
        {
            return false;
        }

        // Must be asked before the count goes up: with a limit of 3, the hits at counts 0, 1 and 2
        // are within it and the one at 3 is over.
        var overLimit = IsOverLimit(strike);
        // CanHit skips a listed unit from now on. The count then rises by 1 for a plain hit; a
        // stat of 0.9999 becomes 1.0999, is cut to 1 and makes the hit count as 2.
        hits.m_listHitUnit.Add(hits.m_DefenderUID);
        // The stat is a whole number that calculations may have left just below it.
        hits.m_AttackCount += 1 + (int)(defender.m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_ATTACK_COUNT_REDUCE) + 0.1f);
        if (strike.Effect is { } effect)
        {
            effect.AttackResult(hits, defender);
        }
        else
        {
            strike.Attacker!.AttackResult(hits);
        }

        // Queued before the check for invincibility, so a defender that is invincible now still
        // gets the repetition. A count of 1 means the hit itself and nothing more.
        if (damage.m_ReAttackCount > 1)
        {
            RepeatLater(hits, damage, overLimit);
        }

        if (hits.m_ReActResult == ZVM_REACT_TYPE.NRT_INVINCIBLE)
        {
            return true;
        }

        if (IsAuthority)
        {
            DealDamage(strike, damage, overLimit);
        }

        ProcessHitEvent(hits, strike.Attacker, defender, bFromDE: strike.Effect is not null);
        return true;
    }

    /// <summary>The attacker as it is at this moment. Some effects throw their victims as if the master had struck.</summary>
    static void TakeAttacker(in Strike strike)
    {
        var (hits, unit) = (strike.Hits, strike.Attacker);
        hits.m_bAttackerAwaken = unit?.m_UnitTemplet?.m_UnitTempletBase?.m_bAwaken == true;
        hits.m_AttackerAddAttackUnitCount = unit?.m_UnitFrameData.m_AddAttackUnitCount ?? 0;
        // The place comes from the effect unless its templet ties it to the master and the master
        // is there. A strike without an effect has a unit as attacker, which is why unit cannot be
        // null further down.
        if (strike.Effect is { } effect && (unit is null || effect.GetTemplet()?.m_bDamageSpeedDependMaster != true))
        {
            var data = effect.GetDEData();
            (hits.m_AttackerPosX, hits.m_AttackerPosZ, hits.m_AttackerPosJumpY) = (data.m_PosX, data.m_PosZ, data.m_JumpYPos);
            hits.m_bAttackerRight = data.m_bRight;
            return;
        }

        var sync = unit!.m_UnitSyncData;
        (hits.m_AttackerPosX, hits.m_AttackerPosZ, hits.m_AttackerPosJumpY) = (sync.m_PosX, sync.m_PosZ, sync.m_JumpYPos);
        hits.m_bAttackerRight = sync.m_bRight;
    }

    /// <summary>Whether the attack has hit as many units before as it counts.</summary>
    static bool IsOverLimit(in Strike strike) =>
        strike.Hits.m_AttackCount >= strike.Event.m_AttackUnitCount + (strike.Attacker?.m_UnitFrameData.m_AddAttackUnitCount ?? 0);

    void RepeatLater(ZVMDamageInst hits, ZVMDamageTemplet damage, bool overLimit)
    {
        hits.m_ReAttackCount = 1;
        hits.m_bReAttackCountOver = overLimit;
        hits.m_fReAttackGap = damage.m_fReAttackGap;
        if (m_ObjectPool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageInst) is not ZVMDamageInst repeated)
        {
            return;
        }

        // The copy keeps this victim's UID and a hit list of its own, because hits is overwritten
        // as soon as the next victim is struck.
        repeated.DeepCopyFromSource(hits);
        m_linklistReAttack.AddLast(repeated);
    }

    void DealDamage(in Strike strike, ZVMDamageTemplet damage, bool overLimit)
    {
        var (hits, defender, attacker) = (strike.Hits, strike.Defender, strike.Attacker);
        var countered = hits.m_ReActResult == ZVM_REACT_TYPE.NRT_REVENGE;
        var amount = GetDamage(Describe(strike, damage, overLimit), out var result);
        if (countered)
        {
            amount *= CounteredShare;
        }

        amount = defender.GetModifiedDMGAfterEventDEF(hits.m_AttackerPosX, amount);

        GiveFeedBack(hits, damage, attacker, defender, result);
        // Asked before AddDamage, because it measures this blow against what the frame had
        // gathered without it.
        if (!countered && IsDeadly(defender, amount))
        {
            attacker?.Kill(damage.m_ZVMKillFeedBack, hits.m_DefenderUID);
        }

        defender.AddDamage(overLimit, amount, result, hits.m_AttackerGameUnitUID, hits.m_AttackerTeamType);
        if (countered)
        {
            // Spare caps the frame's total with this blow included, so it has to follow AddDamage.
            // A countered blow brings no stun, cooldown damage or status.
            Spare(defender);
        }
        else
        {
            ApplyRiders(hits, damage, attacker, defender, overLimit);
        }

        if (attacker is null)
        {
            return;
        }

        // Buffs and aggro need an attacker, but they go ahead even when the blow was countered.
        ProcessHitBuff(hits, attacker, defender);
        if (strike.Event.m_fGetAgroTime > 0)
        {
            attacker.SetAgro(defender, strike.Event.m_fGetAgroTime);
        }
    }

    DamageHit Describe(in Strike strike, ZVMDamageTemplet damage, bool overLimit)
    {
        var attacker = strike.Attacker;
        // An effect strikes as strongly as its master was when it made it.
        var (stats, data) = strike.Effect?.GetDEData() is { } effect
            ? (effect.m_StatData, effect.m_UnitData)
            : (attacker?.m_UnitFrameData.m_StatData, attacker?.m_UnitData);
        // Distance and HP rate are those of the attacking unit at this moment, for an effect its
        // master's, even though the stats are older. Without an attacker the hit is not long range
        // and the HP rate counts as full.
        return new()
        {
            Defender = strike.Defender,
            Templet = damage,
            Attacker = attacker,
            AttackerStats = stats?.m_StatFinal,
            AttackerData = data,
            Skill = strike.Hits.m_AttackerUnitSkillTemplet,
            Event = strike.Event,
            IsPvP = m_ZVMGameData?.IsPVP() == true,
            IsOverAttackCount = overLimit,
            IsEvaded = strike.Hits.m_bEvade,
            IsLongRange = attacker is not null && strike.Defender.GetDist(attacker) > ZVMUnitStatManager.m_fLONG_RANGE,
            IsAgainstBoss = IsHeavy(strike.Defender),
            IsTrueDamage = strike.Event.m_bTrueDamage,
            IsSplash = strike.Splash,
            Protection = strike.Protection,
            AttackerHPRate = attacker?.GetHPRate() ?? 1,
        };
    }

    static void GiveFeedBack(
        ZVMDamageInst hits,
        ZVMDamageTemplet damage,
        ZVMUnit? attacker,
        ZVMUnit defender,
        ZVM_DAMAGE_RESULT_TYPE result
    )
    {
        defender.SetHitFeedBack();
        if (result == ZVM_DAMAGE_RESULT_TYPE.NDRT_CRITICAL)
        {
            attacker?.SetHitCriticalFeedBack();
        }

        var factors = damage.m_DamageTempletBase;
        // With both factors near zero the attack has no damage to speak of, so no evasion is
        // shown.
        if (hits.m_bEvade && !(factors.m_fAtkFactor.IsNearlyZero() && factors.m_fAtkFactorPVP.IsNearlyZero()))
        {
            defender.SetHitEvadeFeedBack();
        }
    }

    /// <summary>Whether the blow takes the last HP. Later blows in the same frame do not.</summary>
    static bool IsDeadly(ZVMUnit defender, float amount)
    {
        // With 100 HP and 70 damage this frame, 30 is left: a blow of 40 is deadly, and the next
        // one finds -10 and is not.
        var left = defender.m_UnitSyncData.GetHP() - defender.m_UnitFrameData.m_fDamageThisFrame;
        return left > 0
            && left <= amount
            && defender.GetPhaseDamageLimit() <= 0
            && !defender.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL);
    }

    /// <summary>Keeps a unit alive that counters the blow.</summary>
    static void Spare(ZVMUnit defender)
    {
        var hp = defender.m_UnitSyncData.GetHP();
        if (defender.m_UnitFrameData.m_fDamageThisFrame >= hp)
        {
            // With 500 HP and 620 gathered, the total becomes 499. Earlier blows of the same frame
            // are part of it and are capped too.
            defender.m_UnitFrameData.m_fDamageThisFrame = hp - 1;
        }
    }

    static void ApplyRiders(ZVMDamageInst hits, ZVMDamageTemplet damage, ZVMUnit? attacker, ZVMUnit defender, bool overLimit)
    {
        var kind = defender.m_UnitTemplet?.m_UnitTempletBase;
        if (damage.CanApplyStun(kind))
        {
            defender.ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT.NUSE_STUN, damage.m_fStunTime, attacker, false, bServerOnly: false);
        }

        if (damage.CanApplyCooltimeDamage(kind))
        {
            defender.AddDamage(
                overLimit,
                damage.m_fCoolTimeDamage,
                ZVM_DAMAGE_RESULT_TYPE.NDRT_COOL_TIME,
                hits.m_AttackerGameUnitUID,
                hits.m_AttackerTeamType
            );
        }

        if (damage.CanApplyStatus(kind))
        {
            defender.ApplyStatusTime(damage.m_ApplyStatusEffect, damage.m_fApplyStatusTime, attacker, false, bServerOnly: false);
        }
    }

    /// <summary>One unit hit by an attack. With an effect, the attacker is its master.</summary>
    readonly record struct Strike(
        ZVMDamageInst Hits,
        ZVMEventAttack Event,
        ZVMUnit? Attacker,
        ZVMDamageEffect? Effect,
        ZVMUnit Defender,
        float Protection,
        bool Splash
    );
}
