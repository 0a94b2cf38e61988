/*
 * Checks one unit's template for contradictions, with Validate as the entry. It tests the
 * equipment preset, the skills, the second style, the skill count and last the rearmament data.
 * Faults passed to ZVMTempletError.Add let the checks go on, so one unit can report several; the
 * others go to Log.ErrorAndExit.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitTempletBase
{
    public void Validate()
    {
        // Goes by enum order: a preset type below NEPT_COUNTER means that none was worked out for
        // the style.
        if (IsUnitStyleType() && EquipPresetType < ZVM_EQUIP_PRESET_TYPE.NEPT_COUNTER)
        {
            ZVMTempletError.Add($"[UnitTemplet:{m_UnitID}] 장비 프리셋 타입 계산 오류. styleType:{m_ZVM_UNIT_STYLE_TYPE}");
        }

        ValidateSkills();
        // NUST_TRAINER and all styles after it in the enum are refused as a second style.
        if (m_ZVM_UNIT_STYLE_TYPE_SUB >= ZVM_UNIT_STYLE_TYPE.NUST_TRAINER)
        {
            Log.ErrorAndExit(
                $"[UnitTempletBase] 잘못된 유닛 서브타입. m_UnitID : {m_UnitID}, m_ZVM_UNIT_STYLE_TYPE_SUB : {m_ZVM_UNIT_STYLE_TYPE_SUB}"
            );
        }

        if (m_lstSkillStrID.Count > ZVMMain.MAX_SKILL_COUNT_PER_UNIT)
        {
            Log.ErrorAndExit($"[UnitTempletBase] 유닛 스킬의 개수가 비정상. unitId:{m_UnitID} skillCount:{m_lstSkillStrID.Count}");
        }

        ValidateRearmament();
    }

    void ValidateSkills()
    {
        foreach (var skill in m_lstSkillStrID)
        {
            if (MissingSkillKind(skill) is { } kind)
            {
                Log.ErrorAndExit($"[UnitTempletBase] {kind} 스킬 정보가 존재하지 않음 m_UnitID:{m_UnitID} m_SkillStrID:{skill}");
            }
        }
    }

    /// <summary>Null when the skill exists, or when units of this type have no skill table.</summary>
    string? MissingSkillKind(string skill) =>
        m_ZVM_UNIT_TYPE switch
        {
            ZVM_UNIT_TYPE.NUT_NORMAL when ZVMUnitSkillManager.GetSkillTempletContainer(skill) is null => "유닛",
            ZVM_UNIT_TYPE.NUT_SHIP when ZVMShipSkillManager.GetShipSkillTempletByStrID(skill) is null => "함선",
            ZVM_UNIT_TYPE.NUT_OPERATOR when ZVMTempletContainer<ZVMOperatorSkillTemplet>.Find(skill) is null => "오퍼레이터",
            _ => null,
        };

    void ValidateRearmament()
    {
        // Without a base unit only a grade can contradict, and the messages further down read
        // BaseUnit, so the method ends here.
        if (BaseUnit is null)
        {
            if (m_RearmGrade >= 1)
            {
                ZVMTempletError.Add($"[Unit]{DebugName} 재무장 그룹이 없는 유닛인데 rearmGrade가 설정됨:{m_RearmGrade}");
            }

            return;
        }

        if (m_bMonster)
        {
            ZVMTempletError.Add($"[Unit]{DebugName} 몬스터는 재무장 불가. baseUnit:{BaseUnit.DebugName}");
        }

        if (m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            ZVMTempletError.Add($"[Unit]{DebugName} 재무장은 유닛 타입만 가능. unitType:{m_ZVM_UNIT_TYPE} baseUnit:{BaseUnit.DebugName}");
        }

        // IsRearmUnit asks for a grade above 0, so a unit of grade 0 may lack a leader skill.
        if (IsRearmUnit && !m_lstSkillStrID.Any(IsLeaderSkill))
        {
            Log.ErrorAndExit($"[Unit]{DebugName} 재무장 유닛은 리더스킬을 가져야 함.");
        }
    }

    /// <summary>
    /// A skill without a container gives null, which does not equal NST_LEADER, so it counts as no
    /// leader skill.
    /// </summary>
    static bool IsLeaderSkill(string skill) => ZVMUnitSkillManager.GetSkillTempletContainer(skill)?.SkillType == ZVM_SKILL_TYPE.NST_LEADER;
}
