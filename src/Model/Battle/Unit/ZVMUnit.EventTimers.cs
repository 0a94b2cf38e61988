/*
 * Tells the event timers whether a condition holds for this unit and which clocks to go by. The
 * public check uses the unit's present phase and asks about skills, while the internal one lets an
 * effect bring its own phase and leave the skills out. All parts of a condition must hold, and the
 * first that fails ends the check.
 */
namespace Veltrane.Model;

// What timed events ask about the unit.
public partial class ZVMUnit
{
    public override bool CheckEventCondition(ZVMEventCondition cCondition) =>
        CheckEventCondition(cCondition, m_UnitFrameData.m_PhaseNow, asksSkills: true);

    /// <summary>For an effect of the unit, which keeps the phase that it was made in.</summary>
    internal bool CheckEventCondition(ZVMEventCondition cCondition, int phase, bool asksSkills)
    {
        // Stays ahead of HasSkills, which reads the skill IDs of the condition.
        cCondition.CheckSkillID();
        return IsForBattle(cCondition)
            && cCondition.CanUsePhase(phase)
            && cCondition.CanUseBuff(m_UnitSyncData.m_dicBuffData)
            && cCondition.CanUseStatus(this)
            && (!cCondition.m_bLeaderUnit || IsLeader())
            && (!asksSkills || HasSkills(cCondition))
            && cCondition.CheckHPRate(this)
            && (
                m_ZVMGame.GetMapTemplet() is not { } map
                || cCondition.CanUseMapPosition(map.GetMapFactor(m_UnitSyncData.m_PosX, StartsLeft))
            )
            && cCondition.CanUseLevelRange(this);
    }

    /// <summary>
    /// The earlier reading comes first in the pair, for the animation or the state clock.
    /// </summary>
    protected override (float Before, float Now) GetClock(bool anim) =>
        anim
            ? (m_UnitFrameData.m_fAnimTimeBack, m_UnitFrameData.m_fAnimTime)
            : (m_UnitFrameData.m_fStateTimeBack, m_UnitFrameData.m_fStateTime);

    protected override bool IsStart(float now) => now.IsNearlyZero();

    /// <summary>
    /// Passes without game data. Otherwise a PVP battle needs m_bUsePVP and a PVE battle m_bUsePVE.
    /// </summary>
    bool IsForBattle(ZVMEventCondition condition) =>
        (condition is { m_bUsePVE: true, m_bUsePVP: true })
        || m_ZVMGame.GetGameData() is not { } game
        || ((condition.m_bUsePVP || !game.IsPVP()) && (condition.m_bUsePVE || !game.IsPVE()));

    /// <summary>A summoned unit counts as its master.</summary>
    bool IsLeader() =>
        GetTeamData()?.GetLeaderUnitData() is { } leader
        && (IsSummonUnit() ? GetMasterUnit()?.m_UnitData : m_UnitData)?.m_UnitUID == leader.m_UnitUID;

    /// <summary>
    /// An ID of -1 asks for nothing. If the unit's or master's data is missing, the level tested is
    /// -1.
    /// </summary>
    bool HasSkills(ZVMEventCondition condition) =>
        (condition.m_SkillID == -1 || condition.CanUseSkill(m_UnitData?.GetSkillLevel(condition.m_SkillStrID) ?? -1))
        && (
            condition.m_MasterSkillID == -1
            || condition.CanUseMasterSkill(GetMasterUnit()?.m_UnitData?.GetSkillLevel(condition.m_MasterSkillStrID) ?? -1)
        );
}
