/*
 * Gives an attacker the templet's reflection buffs whose condition holds, then those of the
 * current state whose moment has come.
 */
namespace Veltrane.Model;

// Buffs for whoever hits the unit.
public partial class ZVMUnit
{
    internal void ReflectBuffs(ZVMUnit attacker)
    {
        foreach (var buff in m_UnitTemplet!.m_listReflectionBuffData)
        {
            if (CheckEventCondition(buff.m_Condition))
            {
                Give(attacker, buff);
            }
        }

        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var buff in state.m_listZVMEventBuff)
        {
            // Events meant for the end of the state are left out, since a hit is not that moment.
            if (buff is { m_bReflection: true, m_bStateEndTime: false } && FiresAt(buff.m_Condition, buff.m_bAnimTime, buff.m_fEventTime))
            {
                Reflect(attacker, buff, state);
            }
        }
    }

    /// <summary>The levels grow with the skill of the unit's state.</summary>
    void Reflect(ZVMUnit attacker, ZVMEventBuff buff, ZVMUnitState state)
    {
        // Level 1 adds nothing, and neither does a state without a skill. At skill level 3, a buff
        // level of 1 with 2 per skill level becomes 1 + 2 * 2 = 5. The casts below keep the low
        // byte, so 260 would become 4.
        var raised = Math.Max(0, (GetStateSkill(state)?.m_Level ?? 0) - 1);
        GiveBuff(
            attacker,
            buff.m_BuffStrID,
            unchecked((byte)(buff.m_BuffStatLevel + raised * buff.m_BuffStatLevelPerSkillLevel)),
            unchecked((byte)(buff.m_BuffTimeLevel + raised * buff.m_BuffTimeLevelPerSkillLevel)),
            unchecked((byte)buff.m_Overlap)
        );
    }
}
