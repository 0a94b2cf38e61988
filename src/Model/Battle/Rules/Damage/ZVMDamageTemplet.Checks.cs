/*
 * Decides whether the side effects of a hit work on a target, and checks the buffs that a templet
 * names. The checks for stun, cooldown and status first ask whether the effect has any strength,
 * then leave the unit's style to CanApply. Validate needs the buff table and reports what it
 * cannot find.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDamageTemplet
{
    /// <summary>
    /// Without a target templet there is no style to rule out, so the answer is yes.
    /// </summary>
    public bool CanApply(
        ZVMUnitTempletBase? targetUnit,
        HashSet<ZVM_UNIT_STYLE_TYPE> hsAllowStyle,
        HashSet<ZVM_UNIT_STYLE_TYPE> hsIgnoreStyle
    ) => targetUnit is null || targetUnit.IsAllowUnitStyleType(hsAllowStyle, hsIgnoreStyle);

    /// <summary>
    /// A stun time of 0, the default, gives false even without a target templet.
    /// </summary>
    public bool CanApplyStun(ZVMUnitTempletBase? defenderUnitTempletBase) =>
        m_fStunTime > 0 && CanApply(defenderUnitTempletBase, m_StunAllowStyleType, m_StunIgnoreStyleType);

    public bool CanApplyCooltimeDamage(ZVMUnitTempletBase? defenderUnitTempletBase) =>
        m_fCoolTimeDamage > 0 && CanApply(defenderUnitTempletBase, m_CoolTimeDamageAllowStyleType, m_CoolTimeDamageIgnoreStyleType);

    public bool CanApplyStatus(ZVMUnitTempletBase? targetUnit) =>
        m_ApplyStatusEffect != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE
        && m_fApplyStatusTime > 0
        && CanApply(targetUnit, m_StatusAllowStyleType, m_StatusIgnoreStyleType);

    /// <summary>Reports buffs that do not exist.</summary>
    public void Validate()
    {
        // Checks the raw columns and lists, not the joined ones, so that a report can name the
        // place to correct.
        CheckBuff(nameof(m_AttackerBuff), m_AttackerBuff);
        CheckBuff(nameof(m_DefenderBuff), m_DefenderBuff);
        CheckHitBuffs(nameof(m_listAttackerHitBuff), m_listAttackerHitBuff);
        CheckHitBuffs(nameof(m_listDefenderHitBuff), m_listDefenderHitBuff);
    }

    void CheckBuff(string field, string buffStrID)
    {
        // An empty name means that the hit has no such buff.
        if (buffStrID.Length > 0 && ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is null)
        {
            Report(field, field, buffStrID);
        }
    }

    void CheckHitBuffs(string field, List<ZVMHitBuff> hitBuffs)
    {
        foreach (var hitBuff in hitBuffs)
        {
            if (!hitBuff.Validate())
            {
                Report(field, nameof(ZVMHitBuff.m_HitBuff), hitBuff.m_HitBuff);
            }
        }
    }

    /// <summary>
    /// The name comes from the base half, as this half stores none.
    /// </summary>
    void Report(string field, string column, string value) =>
        Log.ErrorAndExit(
            $"[ZVMDamageTemplet] {field} is invalid. DamageTempletStrID [{m_DamageTempletBase.m_DamageTempletName}], {column} [{value}]"
        );
}
