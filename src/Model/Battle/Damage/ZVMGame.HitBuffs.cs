namespace Veltrane.Model;

/// <summary>The buffs that hits give and take, and how they throw their victims.</summary>
public partial class ZVMGame
{
    protected void ProcessHitBuff(ZVMDamageInst cZVMDamageInst, ZVMUnit? pAttackerUnit, ZVMUnit pDefender)
    {
        if (pAttackerUnit is null || cZVMDamageInst.m_Templet is not { } damage)
            return;
        Strip(pDefender, damage);
        if (damage.m_AttackerBuff.Length > 0)
        {
            ProcessAttackerBuff(
                cZVMDamageInst,
                pAttackerUnit,
                damage.m_AttackerBuff,
                damage.m_AttackerBuffStatBaseLevel,
                damage.m_AttackerBuffStatAddLVBySkillLV,
                damage.m_AttackerBuffTimeBaseLevel,
                damage.m_AttackerBuffTimeAddLVBySkillLV,
                bRemove: false,
                overlap: 1);
        }

        foreach (var buff in damage.m_listAttackerHitBuff)
        {
            if (pAttackerUnit.CheckEventCondition(buff.m_Condition))
            {
                ProcessAttackerBuff(
                    cZVMDamageInst,
                    pAttackerUnit,
                    buff.m_HitBuff,
                    buff.m_HitBuffStatBaseLevel,
                    buff.m_HitBuffStatAddLVBySkillLV,
                    buff.m_HitBuffTimeBaseLevel,
                    buff.m_HitBuffTimeAddLVBySkillLV,
                    buff.m_bRemove,
                    buff.m_HitBuffOverlap);
            }
        }

        if (damage.m_DefenderBuff.Length > 0)
        {
            ProcessDefenderBuff(
                cZVMDamageInst,
                pAttackerUnit,
                pDefender,
                damage.m_DefenderBuff,
                damage.m_DefenderBuffStatBaseLevel,
                damage.m_DefenderBuffStatAddLVBySkillLV,
                damage.m_DefenderBuffTimeBaseLevel,
                damage.m_DefenderBuffTimeAddLVBySkillLV,
                bRemove: false,
                overlap: 1);
        }

        foreach (var buff in damage.m_listDefenderHitBuff)
        {
            if (pAttackerUnit.CheckEventCondition(buff.m_Condition))
            {
                ProcessDefenderBuff(
                    cZVMDamageInst,
                    pAttackerUnit,
                    pDefender,
                    buff.m_HitBuff,
                    buff.m_HitBuffStatBaseLevel,
                    buff.m_HitBuffStatAddLVBySkillLV,
                    buff.m_HitBuffTimeBaseLevel,
                    buff.m_HitBuffTimeAddLVBySkillLV,
                    buff.m_bRemove,
                    buff.m_HitBuffOverlap);
            }
        }

        if (!pAttackerUnit.IsEnv)
            pDefender.ReflectBuffs(pAttackerUnit);
    }

    protected void ProcessAttackerBuff(
        ZVMDamageInst cZVMDamageInst,
        ZVMUnit? cAttackerUnit,
        string hitBuff,
        byte hitBuffBaseLevel,
        byte hitBuffAddLVBySkillLV,
        byte hitBuffTimeBaseLevel,
        byte hitBuffTimeAddLVBySkillLV,
        bool bRemove,
        byte overlap)
    {
        if (cAttackerUnit is null || ZVMBuffManager.GetBuffTempletByStrID(hitBuff) is not { } buff)
            return;
        if (bRemove)
        {
            cAttackerUnit.DeleteBuff(hitBuff, bFromEnemy: false);
            return;
        }

        if (cZVMDamageInst.m_AtkBuffCount >= buff.m_RangeSonCount)
            return;
        var raised = GetSkillLevelsAboveFirst(cAttackerUnit);
        GiveHitBuff(
            cAttackerUnit,
            cAttackerUnit,
            buff,
            Raise(hitBuffBaseLevel, raised, hitBuffAddLVBySkillLV),
            Raise(hitBuffTimeBaseLevel, raised, hitBuffTimeAddLVBySkillLV),
            overlap);
        cZVMDamageInst.m_AtkBuffCount++;
    }

    protected void ProcessDefenderBuff(
        ZVMDamageInst cZVMDamageInst,
        ZVMUnit? cAttackerUnit,
        ZVMUnit? cDefenderUnit,
        string hitBuff,
        byte hitBuffBaseLevel,
        byte hitBuffAddLVBySkillLV,
        byte hitBuffTimeBaseLevel,
        byte hitBuffTimeAddLVBySkillLV,
        bool bRemove,
        byte overlap)
    {
        if (cAttackerUnit is null || cDefenderUnit is null || ZVMBuffManager.GetBuffTempletByStrID(hitBuff) is not { } buff)
            return;
        if (bRemove)
        {
            cDefenderUnit.DeleteBuff(hitBuff, bFromEnemy: !cDefenderUnit.IsAlly(cAttackerUnit));
            return;
        }

        if (cZVMDamageInst.m_DefBuffCount >= buff.m_RangeSonCount)
            return;
        var raised = GetSkillLevelsAboveFirst(cAttackerUnit);
        GiveHitBuff(
            cAttackerUnit,
            cDefenderUnit,
            buff,
            Raise(hitBuffBaseLevel, raised, hitBuffAddLVBySkillLV),
            Raise(hitBuffTimeBaseLevel, raised, hitBuffTimeAddLVBySkillLV),
            overlap);
        cZVMDamageInst.m_DefBuffCount++;
    }

    /// <summary>Throws the defender. Armour holds enemies, but not allies, in their place.</summary>
    protected void ProcessHitEvent(ZVMDamageInst cZVMDamageInst, ZVMUnit? pAttackerUnit, ZVMUnit pDefender, bool bFromDE)
    {
        if (pAttackerUnit is null
            || cZVMDamageInst.m_Templet is not { m_EventMove: { } move } damage
            || pDefender.IsBoss()
            || pDefender.m_UnitTemplet?.m_UnitTempletBase?.IsShip() != false)
            return;
        var armor = pDefender.m_UnitFrameData.CurrentSuperArmorLevel;
        if (damage.m_CrashSuperArmorLevel == ZVM_SUPER_ARMOR_LEVEL.NSAL_INVALID
            || !pAttackerUnit.IsEnemy(pDefender)
            || (!pDefender.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NO_DAMAGE_BACK_SPEED)
                && (armor == ZVM_SUPER_ARMOR_LEVEL.NSAL_NO || armor < damage.m_CrashSuperArmorLevel)))
            pDefender.ApplyEventMove(move, bUseEventTimer: false, bStateEnd: false, bFromDE);
    }

    /// <summary>Timed statuses go first; what is left of the count goes for buffs.</summary>
    static void Strip(ZVMUnit defender, ZVMDamageTemplet damage)
    {
        if (damage.m_DeleteBuffCount > 0)
        {
            var ended = defender.DispelStatusTime(bDebuff: false, damage.m_DeleteBuffCount);
            defender.DispelRandomBuff(damage.m_DeleteBuffCount - ended, bDispelDebuff: false);
            defender.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_DISPEL);
        }

        if (damage.m_DeleteConfuseBuff)
            defender.DeleteStatusBuff(ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE, bForceRemove: false, bAffectOnly: true);
    }

    static void GiveHitBuff(ZVMUnit giver, ZVMUnit receiver, ZVMBuffTemplet buff, byte statLevel, byte timeLevel, byte overlap) => receiver.AddBuffByID(
        buff.m_BuffID,
        statLevel,
        timeLevel,
        giver.m_UnitDataGame.m_GameUnitUID,
        bUseMasterStat: true,
        bRangeSon: false,
        bStateEndRemove: false,
        overlap);

    /// <summary>Of the skill that the unit is using; 0 without one.</summary>
    static int GetSkillLevelsAboveFirst(ZVMUnit unit) =>
        unit.m_UnitStateNow is { m_ZVM_SKILL_TYPE: ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER } state && unit.GetStateSkill(state) is { } skill
            ? skill.m_Level - 1
            : 0;

    static byte Raise(byte level, int raised, byte perLevel) => unchecked((byte)(level + raised * perLevel));
}
