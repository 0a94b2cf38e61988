/*
 * Decides whether a hit is answered with a revenge, and starts it. Strong hits are checked against
 * hyper skills, skills and the flags of the state, weak ones only against the state's normal
 * revenge. The search for a skill is not a mere test, because a skill that fits is started on the
 * spot. A successful answer is written into the hit, where the attacking side reads it.
 */
namespace Veltrane.Model;

// Answers to hits: the attacker staggers, and the unit may strike back.
public partial class ZVMUnit
{
    bool IsAwaken => m_UnitTemplet?.m_UnitTempletBase?.m_bAwaken == true;

    bool TakeRevenge(ZVMDamageInst hit, ZVMDamageTemplet damage, ZVMUnitState state, bool buffDamage)
    {
        // An awakened attacker is answered only by an awakened unit, and a unit in the air answers
        // nobody.
        if ((hit.m_bAttackerAwaken && !IsAwaken) || !m_UnitFrameData.m_bFootOnLand)
        {
            return false;
        }

        var simple = state.m_bNormalRevengeState && damage.m_CrashSuperArmorLevel < ZVM_SUPER_ARMOR_LEVEL.NSAL_SKILL && !buffDamage;
        // The order matters: a usable skill changes the state while this condition is evaluated,
        // and the first success ends the search.
        if (!(IsStrong(damage) ? CanAnswer(damage, state, simple) || state.m_bSuperRevengeState : simple))
        {
            return false;
        }

        hit.m_ReActResult = ZVM_REACT_TYPE.NRT_REVENGE;
        var frame = m_UnitFrameData;
        // Speeds from earlier blows in this frame would otherwise carry the unit away during its
        // answer.
        frame.m_fSpeedX = frame.m_fSpeedZ = frame.m_fSpeedY = 0;
        frame.m_fDamageSpeedX = frame.m_fDamageSpeedZ = frame.m_fDamageSpeedJumpY = 0;
        frame.m_fDamageSpeedKeepTimeX = frame.m_fDamageSpeedKeepTimeZ = frame.m_fDamageSpeedKeepTimeJumpY = 0;
        StateChange(state.m_RevengeChangeState);
        return true;
    }

    /// <summary>
    /// One of the three is enough, so a hit with a weak reaction is still strong if it stuns.
    /// </summary>
    static bool IsStrong(ZVMDamageTemplet damage) =>
        damage.m_ReActType >= ZVM_REACT_TYPE.NRT_DAMAGE_A
        || damage.m_fStunTime > 0
        || ZVMUnitStatusTemplet.IsCrowdControlStatus(damage.m_ApplyStatusEffect);

    /// <summary>Hyper skills answer everything, skills only what lets itself be answered.</summary>
    bool CanAnswer(ZVMDamageTemplet damage, ZVMUnitState state, bool simple) =>
        Answer(m_UnitTemplet!.m_listHyperSkillStateData)
        || simple
        || (
            (damage.m_CrashSuperArmorLevel <= ZVM_SUPER_ARMOR_LEVEL.NSAL_SKILL || damage.m_bCanRevenge)
            && Answer(m_UnitTemplet.m_listSkillStateData)
        )
        || (state.m_bRevengeState && damage.m_CrashSuperArmorLevel < ZVM_SUPER_ARMOR_LEVEL.NSAL_HYPER);

    /// <summary>
    /// True means that the state has already changed to the skill's, so call it only when the
    /// answer is really wanted.
    /// </summary>
    bool Answer(List<ZVMAttackStateData> skills)
    {
        if (
            skills.Count == 0
            || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE)
            || !CanUseAttack(skills, ZVM_ATTACK_STATE_DATA_TYPE.NASDT_REVENGE, bAirUnit: false, fDistToTarget: 0, out var index)
        )
        {
            return false;
        }

        StateChange(skills[index].m_StateName);
        return true;
    }
}
