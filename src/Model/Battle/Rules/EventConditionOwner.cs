namespace Veltrane.Model;

/// <summary>A record that counts only while its start condition holds.</summary>
public abstract class EventConditionOwner
{
    const string NoSkill = "-1";

    public abstract ZVMEventCondition Condition { get; }

    /// <summary>Reports a condition on a skill that the unit, or any ship of its group, lacks.</summary>
    public void ValidateSkillId(ZVMUnitTempletBase templet)
    {
        var id = Condition.m_SkillStrID;
        if (id.Length == 0 || id == NoSkill || templet.m_bMonster || HasSkill(templet, id))
        {
            return;
        }

        var kind = templet.IsShip() ? "함선의" : "유닛의";
        ZVMTempletError.Add($"[EventCondition] {templet.DebugName} {kind} {GetType().Name}에있는 스킬아이디 ({id})가 잘못되었습니다.");
    }

    /// <summary>Reports a record of a summoned unit whose condition names a skill that the summoner lacks.</summary>
    public void ValidateMasterSkillId(ZVMUnitTempletBase ownerTemplet, ZVMUnitTempletBase templet)
    {
        var id = Condition.m_MasterSkillStrID;
        if (id.Length == 0 || HasSkill(ownerTemplet, id))
        {
            return;
        }

        var kind = ownerTemplet.IsShip() ? "함선이 소환하는" : "유닛의 소환하는";
        ZVMTempletError.Add(
            $"[EventCondition] {ownerTemplet.DebugName} {kind} {templet.DebugName}의 마스터 스킬아이디 ({id})가 잘못되었습니다."
        );
    }

    // Every form of a ship shares the battle files, but not the skills.
    static bool HasSkill(ZVMUnitTempletBase templet, string skillStrID) =>
        templet.IsShip()
            ? ZVMTempletContainer<ZVMUnitTempletBase>.Values.Any(other =>
                other.m_ShipGroupID == templet.m_ShipGroupID && other.GetSkillIndex(skillStrID) >= 0
            )
            : templet.GetSkillIndex(skillStrID) >= 0;
}
