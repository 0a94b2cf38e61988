/*
 * Finds the victims of an attack. DamageCheck sends it to UnitToUnit or EffectToUnit by the kind
 * of attacker; both try the attacker's own target first where the attack asks for it, then the
 * units from near to far. Each candidate goes through HitCheck, which tests the collision and who
 * may be hit, and leaves the hit itself to Resolve. ZVMDamageInst carries the hit list, the count
 * and the last reaction from one candidate to the next, and these decide when to stop.
 */
namespace Veltrane.Model;

// Whom attacks hit.
public partial class ZVMGame
{
    /// <summary>Whether the attack has hit anyone.</summary>
    public bool DamageCheck(ZVMDamageInst? cZVMDamageInst, ZVMEventAttack cZVMEventAttack, bool bDieAttack = false) =>
        cZVMDamageInst is { m_Templet: not null }
        && m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY
        && cZVMDamageInst.m_AttackerType switch
        {
            ZVM_REACTOR_TYPE.NRT_DAMAGE_EFFECT => EffectToUnit(cZVMDamageInst, cZVMEventAttack, bDieAttack),
            ZVM_REACTOR_TYPE.NRT_GAME_UNIT => UnitToUnit(cZVMDamageInst, cZVMEventAttack),
            _ => false,
        };

    /// <summary>Whether any part of the body is in the area that the attacker has swept since the last frame.</summary>
    public bool CollisionCheck(
        float fAtkBeforeX,
        float fAtkNowX,
        float fAtkSizeX,
        bool bAtkRight,
        ZVMEventAttack cZVMEventAttack,
        float fAddRange,
        float fDefNowX,
        float fDefSizeX
    )
    {
        // -1 means there is no previous place yet; the area then covers the present place only.
        var before = fAtkBeforeX.IsNearlyEqual(-1) ? fAtkNowX : fAtkBeforeX;
        // Ends beyond the attacker's body count from its edge, others from its middle.
        var (from, to) = (cZVMEventAttack.m_fRangeMin, cZVMEventAttack.m_fRangeMax + fAddRange);
        if (from < 0)
        {
            from -= fAtkSizeX * 0.5f;
        }

        if (to > 0)
        {
            to += fAtkSizeX * 0.5f;
        }

        // Moving right from 100 to 120 with a body of 40 and a range of 0 to 50, to is 70 and the
        // area runs from 100 to 190. Facing left mirrors the range: going from 120 to 100 gives 30
        // to 120.
        var left = Math.Min(before, fAtkNowX) + (bAtkRight ? from : -to);
        var right = Math.Max(before, fAtkNowX) + (bAtkRight ? to : -from);
        if (fDefNowX >= left && fDefNowX <= right)
        {
            return true;
        }

        // The middle of the body lies outside by now, so its near edge must reach in. With right
        // at 190 and a body of 30, a middle at 204 is hit and one at 205 is not.
        var half = fDefSizeX * 0.5f;
        return (fDefNowX <= left && left - fDefNowX < half) || (fDefNowX >= right && fDefNowX - right < half);
    }

    protected bool UnitToUnit(ZVMDamageInst cZVMDamageInst, ZVMEventAttack cZVMEventAttack)
    {
        if (GetUnit(cZVMDamageInst.m_AttackerGameUnitUID, bChain: true, bPool: false) is not { } attacker)
        {
            return false;
        }

        cZVMDamageInst.m_EventAttack = cZVMEventAttack;
        var splash = cZVMEventAttack.m_AttackUnitCount > 1;
        var protection = 0f;
        var hit = false;
        if (cZVMEventAttack.m_AttackTargetUnit)
        {
            // HitCheck does not look at the count, so it has to be asked here before the target is
            // tried.
            if (IsCountReached(cZVMDamageInst, cZVMEventAttack))
            {
                return false;
            }

            var target = attacker.GetTargetUnit(bDying: true);
            hit = HitCheck(cZVMDamageInst, cZVMEventAttack, attacker, target, protection, splash);
            if (hit)
            {
                AddProtection(ref protection, target!);
            }
        }

        // The order matters: protection gathered from nearer units applies to those further off. A
        // target struck above is in the hit list by now, so CanHit passes over it.
        var units = attacker.GetSortUnitListByNearDist();
        // Resolve changes the count and the reaction, so IsOver is asked again before each unit. A
        // defender that counters ends the attack.
        for (var i = 0; i < units.Count && !IsOver(cZVMDamageInst, cZVMEventAttack); i++)
        {
            if (!HitCheck(cZVMDamageInst, cZVMEventAttack, attacker, units[i], protection, splash))
            {
                continue;
            }

            hit = true;
            AddProtection(ref protection, units[i]);
        }

        return hit;
    }

    protected bool EffectToUnit(ZVMDamageInst cZVMDamageInst, ZVMEventAttack cZVMEventAttack, bool bDieAttack)
    {
        if (
            GetDamageEffect(cZVMDamageInst.m_AttackerEffectUID) is not { } effect
            || effect.IsEnd()
            || effect.GetTemplet() is not { } templet
            || effect.GetMasterUnit() is not { } master
        )
        {
            return false;
        }

        cZVMDamageInst.m_EventAttack = cZVMEventAttack;
        // Decides only whether hits are marked as splash. A count of 1 is not enough by itself:
        // m_AttackUnitCountOnly must be set too, or the templet must allow just one hit.
        var single = cZVMEventAttack is { m_AttackUnitCount: 1, m_AttackUnitCountOnly: true } || templet.m_DamageCountMax == 1;
        var protection = 0f;
        var hit = false;
        if (cZVMEventAttack.m_AttackTargetUnit && effect.GetTargetUnit() is { } target)
        {
            hit = HitCheck(cZVMDamageInst, cZVMEventAttack, effect, master, target, protection, !single);
            // Returns on a miss as well: while its target is in play, an attack for one unit does
            // not turn to others. Once the target is out of play, the search below goes on.
            if (cZVMEventAttack.m_AttackUnitCount == 1 && target.IsPlaying)
            {
                return hit;
            }

            if (hit)
            {
                AddProtection(ref protection, target);
            }
        }

        var units = effect.GetSortUnitListByNearDist();
        for (var i = 0; i < units.Count; i++)
        {
            // A hit can end or spend the effect, so both are asked before each unit. bDieAttack
            // lets a spent effect go on striking, but not one that has ended.
            if (IsOver(cZVMDamageInst, cZVMEventAttack) || effect.IsEnd() || (!bDieAttack && effect.IsSpent))
            {
                break;
            }

            if (!HitCheck(cZVMDamageInst, cZVMEventAttack, effect, master, units[i], protection, !single))
            {
                continue;
            }

            hit = true;
            AddProtection(ref protection, units[i]);
        }

        return hit;
    }

    /// <summary>
    /// Resolve must stay last: the chain stops at the first test that fails, and Resolve changes
    /// state. fDefenderDamageReduce is the protection gathered from units hit earlier in the same
    /// check.
    /// </summary>
    protected bool HitCheck(
        ZVMDamageInst cZVMDamageInst,
        ZVMEventAttack cZVMEventAttack,
        ZVMUnit pAttacker,
        ZVMUnit? pDefender,
        float fDefenderDamageReduce,
        bool bSplashHit
    ) =>
        pDefender is { IsPlaying: true }
        && CollisionCheck(
            pAttacker.m_UnitFrameData.m_PosXBefore,
            pAttacker.m_UnitSyncData.m_PosX,
            pAttacker.m_UnitTemplet?.m_UnitSizeX ?? 0,
            pAttacker.m_UnitSyncData.m_bRight,
            cZVMEventAttack,
            pAttacker.m_UnitFrameData.m_fAddAttackRange,
            pDefender.m_UnitSyncData.m_PosX,
            pDefender.m_UnitTemplet?.m_UnitSizeX ?? 0
        )
        && CanHit(cZVMDamageInst, cZVMEventAttack, pAttacker.GetTeam(), pAttacker.m_UnitDataGame.m_GameUnitUID, pDefender)
        && IsCostHit(cZVMEventAttack, pDefender)
        && Resolve(new(cZVMDamageInst, cZVMEventAttack, pAttacker, null, pDefender, fDefenderDamageReduce, bSplashHit));

    protected bool HitCheck(
        ZVMDamageInst cZVMDamageInst,
        ZVMEventAttack cZVMEventAttack,
        ZVMDamageEffect pAttackerEffect,
        ZVMUnit? pAttackerUnit,
        ZVMUnit? pDefender,
        float fDefenderDamageReduce,
        bool bSplashHit
    )
    {
        // Team and master UID are those stored in the effect, so for the aims that spare or seek
        // the attacker itself, that is the master. The master's added attack range does not
        // lengthen the effect's reach.
        var effect = pAttackerEffect.GetDEData();
        return pDefender is { IsPlaying: true }
            && !effect.m_bDie
            && CollisionCheck(
                effect.m_PosXBefore,
                effect.m_PosX,
                pAttackerEffect.GetTemplet()?.m_fEffectSize ?? 0,
                effect.m_bRight,
                cZVMEventAttack,
                fAddRange: 0,
                pDefender.m_UnitSyncData.m_PosX,
                pDefender.m_UnitTemplet?.m_UnitSizeX ?? 0
            )
            && CanHit(cZVMDamageInst, cZVMEventAttack, effect.m_ZVM_TEAM_TYPE, effect.m_MasterGameUnitUID, pDefender)
            && Resolve(new(cZVMDamageInst, cZVMEventAttack, pAttackerUnit, pAttackerEffect, pDefender, fDefenderDamageReduce, bSplashHit));
    }

    static bool IsOver(ZVMDamageInst hits, ZVMEventAttack attack) =>
        hits.m_ReActResult == ZVM_REACT_TYPE.NRT_REVENGE || IsCountReached(hits, attack);

    /// <summary>
    /// A count of 1 stops after the first hit. A larger one stops the attack only with
    /// m_AttackUnitCountOnly; otherwise further units are still struck, and Resolve marks them as
    /// over the limit.
    /// </summary>
    static bool IsCountReached(ZVMDamageInst hits, ZVMEventAttack attack) =>
        (attack.m_AttackUnitCount == 1 && hits.m_AttackCount > 0)
        || (attack.m_AttackUnitCountOnly && hits.m_AttackCount >= attack.m_AttackUnitCount);

    /// <summary>Defenders shield those behind them.</summary>
    static void AddProtection(ref float protection, ZVMUnit unit)
    {
        if (!HasRole(unit, ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER))
        {
            return;
        }

        var stat = unit.m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_DEFENDER_PROTECT_RATE);
        // If the rate were 0.1, a stat of 0.5 would add 0.15 for this unit, up to the maximum.
        // Callers add it after the hit, so a defender does not lessen its own damage.
        protection = Math.Min(
            protection + ZVMUnitStatManager.m_fDEFENDER_PROTECT_RATE * (1 + stat),
            ZVMUnitStatManager.m_fDEFENDER_PROTECT_RATE_MAX
        );
    }

    bool CanHit(ZVMDamageInst hits, ZVMEventAttack attack, ZVM_TEAM_TYPE team, short attackerUID, ZVMUnit defender) =>
        !hits.m_listHitUnit.Contains(defender.m_UnitDataGame.m_GameUnitUID)
        && IsHitSide(
            attack.m_ZVM_DAMAGE_TARGET_TYPE,
            IsEnemy(team, defender.GetTeam()),
            defender.m_UnitDataGame.m_GameUnitUID == attackerUID
        )
        && IsHitKind(attack, defender)
        && defender.CheckEventCondition(attack.m_ConditionTarget);

    /// <summary>
    /// NDTT_MY_TEAM does not leave out the attacker itself. Aims not named here hit everyone, the
    /// attacker included.
    /// </summary>
    static bool IsHitSide(ZVM_DAMAGE_TARGET_TYPE aim, bool enemy, bool self) =>
        aim switch
        {
            ZVM_DAMAGE_TARGET_TYPE.NDTT_ENEMY => enemy,
            ZVM_DAMAGE_TARGET_TYPE.NDTT_MY_TEAM => !enemy,
            ZVM_DAMAGE_TARGET_TYPE.NDTT_MY_TEAM_NOT_SELF => !enemy && !self,
            ZVM_DAMAGE_TARGET_TYPE.NDTT_ALL_NOT_SELF => !self,
            ZVM_DAMAGE_TARGET_TYPE.NDTT_SELF_ONLY => self,
            _ => true,
        };

    static bool IsHitKind(ZVMEventAttack attack, ZVMUnit defender)
    {
        if (defender.m_UnitTemplet?.m_UnitTempletBase is not { } kind)
        {
            return false;
        }

        // Weight is asked before air or land: a flying boss needs m_bHitBossUnit, and m_bHitAir
        // plays no part. The flags for awakened and normal units must allow the hit as well.
        var heavy = IsHeavy(defender);
        return (
                heavy ? attack.m_bHitBossUnit
                : defender.IsAirUnit() ? attack.m_bHitAir
                : attack.m_bHitLand
            )
            && (kind.m_bAwaken ? attack.m_bHitAwakenUnit : attack.m_bHitNormalUnit)
            && (!attack.m_bHitSummonOnly || defender.IsSummonUnit())
            && kind.IsAllowUnitStyleType(attack.m_listAllowStyle, attack.m_listIgnoreStyle)
            && kind.IsAllowUnitRoleType(attack.m_listAllowRole, attack.m_listIgnoreRole);
    }

    /// <summary>Ships and bosses.</summary>
    static bool IsHeavy(ZVMUnit unit) => unit.IsBoss() || unit.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP;

    bool IsCostHit(ZVMEventAttack attack, ZVMUnit defender)
    {
        if (attack is { m_TargetCostLess: -1, m_TargetCostOver: -1 })
        {
            return true;
        }

        var cost = GetRespawnCost(defender.m_UnitTemplet?.m_StatTemplet, bLeader: false, defender.GetTeam());
        // -1 switches a bound off, and both bounds are exclusive: less than 5 and over 2 lets
        // costs of 3 and 4 through.
        return (attack.m_TargetCostLess == -1 || cost < attack.m_TargetCostLess)
            && (attack.m_TargetCostOver == -1 || cost > attack.m_TargetCostOver);
    }
}
