/*
 * Shortens cooldowns at two points. GetCoolTimeReducedByOperator cuts a length before it is
 * stored, while ProcessCoolTime and DecreaseSkillStateCoolTime take time off the entries in
 * m_dicStateCoolTime, by frame and by a given amount. GetCoolTimeBonus picks the rate for
 * ProcessCoolTime. An entry that reaches zero stays in the dictionary, so neither loop changes the
 * collection it walks.
 */
namespace Veltrane.Model;

// How fast cooldowns run out.
public partial class ZVMUnit
{
    /// <summary>A ship's operator shortens its cooldowns, less so when players have banned the operator.</summary>
    public float GetCoolTimeReducedByOperator(float fCoolTime)
    {
        // Any missing piece, or a rate that is not above zero, returns the time unchanged.
        if (
            m_UnitTemplet?.m_UnitTempletBase is not { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_SHIP } ship
            || m_ZVMGame.GetGameData() is not { } game
            || GetTeamData()?.m_Operator is not { } navigator
            || ZVMUnitManager.GetUnitTempletBase(navigator.id) is null
            || ZVMUnitManager.GetUnitStatTemplet(navigator.id)?.m_StatData is not { } stats
            || stats.GetStatBase(ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE) / ZVMUnitStatManager.OperatorUnit
                is not (> 0 and var reduction)
        )
        {
            return fCoolTime;
        }

        if (ship.IsShip() && game.IsPVP() && game.IsBanOperator(navigator.id))
        {
            // With 0.1 per level, level 3 and a cap of 0.2, the ban counts 0.2, a reduction of
            // 0.25 becomes 0.2, and 10 seconds become 8.
            var ban = ZVMUnitStatManager.m_fPercentPerBanLevel * game.GetBanOperatorLevel(navigator.id);
            reduction *= 1 - Math.Min(ban, ZVMUnitStatManager.m_fMaxPercentPerBanLevel);
        }

        var reduced = Math.Max(0, fCoolTime - reduction * fCoolTime);
        Log.Debug($"GetCoolTimeReducedByOperator success input : {fCoolTime}, output : {reduced}");
        return reduced;
    }

    public void DecreaseSkillStateCoolTime(float fDecreaseTime)
    {
        if (fDecreaseTime <= 0 || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE))
        {
            return;
        }

        foreach (var (stateID, coolTime) in m_dicStateCoolTime)
        {
            // A ship's skill that is a skill of its attack lists too loses the time twice.
            if (coolTime.m_CoolTime > 0 && IsSkill(m_UnitTemplet!.GetAttackStateType(stateID)))
            {
                coolTime.m_CoolTime = Math.Max(0, coolTime.m_CoolTime - fDecreaseTime);
            }

            if (coolTime.m_CoolTime > 0 && m_listShipSkillStateID.Contains(stateID))
            {
                coolTime.m_CoolTime = Math.Max(0, coolTime.m_CoolTime - fDecreaseTime);
            }
        }
    }

    protected void ProcessCoolTime()
    {
        if (m_dicStateCoolTime.Count == 0 || IsOutOfSupply)
        {
            return;
        }

        var teamBonus =
            IsATeam() ? m_ZVMGame.GetCoolTimeReduceTeamA()
            : IsBTeam() ? m_ZVMGame.GetCoolTimeReduceTeamB()
            : 0;
        foreach (var (stateID, coolTime) in m_dicStateCoolTime)
        {
            if (coolTime.m_CoolTime > 0 && GetCoolTimeBonus(stateID) is { } bonus)
            {
                // Rates add up: a team bonus of 0.1 and a bonus of 0.2 take 1.3 seconds off per
                // second. The inner Max lets negative rates stop the clock but never turn it back.
                coolTime.m_CoolTime = Math.Max(0, coolTime.m_CoolTime - Math.Max(1 + teamBonus + bonus, 0) * m_DeltaTime);
            }
        }
    }

    /// <summary>Null for a cooldown that stands still.</summary>
    float? GetCoolTimeBonus(int stateID)
    {
        var type = m_UnitTemplet!.GetAttackStateType(stateID);
        var unit = m_UnitTemplet.m_UnitTempletBase;
        var skill = IsSkill(type);
        if (skill && unit?.m_StopDefaultCoolTime == true)
        {
            return null;
        }

        if (skill || m_listShipSkillStateID.Contains(stateID))
        {
            return HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE) ? null : GetStat(ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE);
        }

        // Ordinary attacks follow attack speed, except for monsters; those and states that are no
        // attack run at the plain rate plus the team's bonus.
        return type != ZVM_UNIT_ATTACK_STATE_TYPE.INVALID && unit?.m_bMonster != true ? GetStat(ZVM_STAT_TYPE.NST_ATTACK_SPEED_RATE) : 0;
    }

    /// <summary>
    /// Relies on the order of the enum: a value placed between SKILL and AIR_HYPER counts as a
    /// skill.
    /// </summary>
    static bool IsSkill(ZVM_UNIT_ATTACK_STATE_TYPE type) =>
        type is >= ZVM_UNIT_ATTACK_STATE_TYPE.SKILL and <= ZVM_UNIT_ATTACK_STATE_TYPE.AIR_HYPER;
}
