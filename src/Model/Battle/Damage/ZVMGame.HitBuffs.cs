/*
 * Carries out what a hit brings besides damage: buffs given, buffs taken away and the throw of the
 * victim. DealDamage calls ProcessHitBuff, which strips the defender and then runs the attacker's
 * and the defender's buffs through ChangeHitBuff. Resolve calls ProcessHitEvent for the throw
 * after that. The counts in ZVMDamageInst limit how many buffs an attack gives, and they carry
 * over from one victim to the next.
 */
namespace Veltrane.Model;

// The buffs that hits give and take, and how they throw their victims.
public partial class ZVMGame
{
    protected void ProcessHitBuff(ZVMDamageInst cZVMDamageInst, ZVMUnit? pAttackerUnit, ZVMUnit pDefender)
    {
        if (pAttackerUnit is null || cZVMDamageInst.m_Templet is not { } damage)
        {
            return;
        }

        // Stripping comes first; the other way round it could take away the buffs that this very
        // hit gives.
        Strip(pDefender, damage);
        foreach (var buff in damage.AttackerBuffs)
        {
            ProcessAttackerBuff(cZVMDamageInst, pAttackerUnit, buff);
        }

        foreach (var buff in damage.DefenderBuffs)
        {
            ProcessDefenderBuff(cZVMDamageInst, pAttackerUnit, pDefender, buff);
        }

        if (!pAttackerUnit.IsEnv)
        {
            pDefender.ReflectBuffs(pAttackerUnit);
        }
    }

    protected void ProcessAttackerBuff(ZVMDamageInst cZVMDamageInst, ZVMUnit cAttackerUnit, ZVMHitBuff hitBuff)
    {
        // m_AtkBuffCount is shared by all buffs in the attacker's list, so one given earlier also
        // counts against the limit of the next.
        if (ChangeHitBuff(cAttackerUnit, cAttackerUnit, hitBuff, cZVMDamageInst.m_AtkBuffCount))
        {
            cZVMDamageInst.m_AtkBuffCount++;
        }
    }

    protected void ProcessDefenderBuff(ZVMDamageInst cZVMDamageInst, ZVMUnit cAttackerUnit, ZVMUnit cDefenderUnit, ZVMHitBuff hitBuff)
    {
        if (ChangeHitBuff(cAttackerUnit, cDefenderUnit, hitBuff, cZVMDamageInst.m_DefBuffCount))
        {
            cZVMDamageInst.m_DefBuffCount++;
        }
    }

    /// <summary>Throws the defender. Armour holds enemies, but not allies, in their place.</summary>
    protected void ProcessHitEvent(ZVMDamageInst cZVMDamageInst, ZVMUnit? pAttackerUnit, ZVMUnit pDefender, bool bFromDE)
    {
        // A defender without a templet base is turned away too, because null differs from false.
        if (
            pAttackerUnit is null
            || cZVMDamageInst.m_Templet is not { m_EventMove: { } move } damage
            || pDefender.IsBoss()
            || pDefender.m_UnitTemplet?.m_UnitTempletBase?.IsShip() != false
        )
        {
            return;
        }

        var armor = pDefender.m_UnitFrameData.CurrentSuperArmorLevel;
        // Three ways to be thrown: the move ignores armour, the defender is no enemy, or the
        // armour gives way. Armour must be lower than the crash level; an equal level holds. The
        // status holds an enemy even without armour.
        if (
            damage.m_CrashSuperArmorLevel == ZVM_SUPER_ARMOR_LEVEL.NSAL_INVALID
            || !pAttackerUnit.IsEnemy(pDefender)
            || (
                !pDefender.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NO_DAMAGE_BACK_SPEED)
                && (armor == ZVM_SUPER_ARMOR_LEVEL.NSAL_NO || armor < damage.m_CrashSuperArmorLevel)
            )
        )
        {
            pDefender.ApplyEventMove(move, bUseEventTimer: false, bStateEnd: false, bFromDE);
        }
    }

    /// <summary>Timed statuses go first; what is left of the count goes for buffs.</summary>
    static void Strip(ZVMUnit defender, ZVMDamageTemplet damage)
    {
        if (damage.m_DeleteBuffCount > 0)
        {
            // With a count of 3 and 1 status ended, 2 are left for buffs.
            var ended = defender.DispelStatusTime(bDebuff: false, damage.m_DeleteBuffCount);
            defender.DispelRandomBuff(damage.m_DeleteBuffCount - ended, bDispelDebuff: false);
            defender.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_DISPEL);
        }

        if (damage.m_DeleteConfuseBuff)
        {
            defender.DeleteStatusBuff(ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE, bForceRemove: false, bAffectOnly: true);
        }
    }

    /// <summary>True when the buff was given, which counts against how often the attack can give it.</summary>
    static bool ChangeHitBuff(ZVMUnit attacker, ZVMUnit receiver, ZVMHitBuff hitBuff, int given)
    {
        if (!attacker.CheckEventCondition(hitBuff.m_Condition) || ZVMBuffManager.GetBuffTempletByStrID(hitBuff.m_HitBuff) is not { } buff)
        {
            return false;
        }

        // Removal comes before the limit, so it happens however many buffs were given, and the
        // false below keeps it out of the count.
        if (hitBuff.m_bRemove)
        {
            receiver.DeleteBuff(hitBuff.m_HitBuff, bFromEnemy: !receiver.IsAlly(attacker));
        }

        // With m_RangeSonCount at 2, counts of 0 and 1 let the buff through and 2 stops it.
        if (hitBuff.m_bRemove || given >= buff.m_RangeSonCount)
        {
            return false;
        }

        // Skill level 5 gives 4 here; with a base level of 1 and 2 more per skill level, the buff
        // gets level 1 + 4 * 2 = 9. Results past 255 wrap in the cast to byte.
        var raised = GetSkillLevelsAboveFirst(attacker);
        receiver.AddBuffByID(
            buff.m_BuffID,
            unchecked((byte)(hitBuff.m_HitBuffStatBaseLevel + raised * hitBuff.m_HitBuffStatAddLVBySkillLV)),
            unchecked((byte)(hitBuff.m_HitBuffTimeBaseLevel + raised * hitBuff.m_HitBuffTimeAddLVBySkillLV)),
            attacker.m_UnitDataGame.m_GameUnitUID,
            bUseMasterStat: true,
            bRangeSon: false,
            bStateEndRemove: false,
            hitBuff.m_HitBuffOverlap
        );
        return true;
    }

    /// <summary>How many levels above the first the skill is that the unit uses; 0 without one.</summary>
    static int GetSkillLevelsAboveFirst(ZVMUnit unit) =>
        unit.m_UnitStateNow is { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER } state
        && unit.GetStateSkill(state) is { } skill
            ? skill.m_Level - 1
            : 0;
}
