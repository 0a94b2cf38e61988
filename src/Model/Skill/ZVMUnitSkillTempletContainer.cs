/*
 * Collects the levels of one skill and finds them by number. ZVMUnitSkillManager.Add creates the
 * container and passes it each row of that skill.
 */
namespace Veltrane.Model;

/// <summary>All levels of one skill.</summary>
public sealed partial class ZVMUnitSkillTempletContainer(int skillID, string strID)
{
    /// <summary>
    /// Sorted by level whatever the order of the rows. GetMaxSkillLevelFromLimitBreakLevel takes
    /// the first match and depends on this.
    /// </summary>
    readonly SortedList<int, ZVMUnitSkillTemplet> m_dicSkillTemplet = [];

    public int SkillID { get; } = skillID;

    public string SkillStrID { get; } = strID;

    /// <summary>
    /// Taken from the first row added, which need not be level 1; the types of later rows are not
    /// compared with it.
    /// </summary>
    public ZVM_SKILL_TYPE SkillType { get; private set; }

    /// <summary>By level, the lowest first.</summary>
    public IReadOnlyDictionary<int, ZVMUnitSkillTemplet> dicTemplets => m_dicSkillTemplet;

    /// <summary>The first row of a level stays.</summary>
    public void AddSkillTemplet(ZVMUnitSkillTemplet skillTemplet)
    {
        if (m_dicSkillTemplet.Count == 0)
        {
            SkillType = skillTemplet.m_ZVM_SKILL_TYPE;
        }

        if (!m_dicSkillTemplet.TryAdd(skillTemplet.m_Level, skillTemplet))
        {
            var kept = m_dicSkillTemplet[skillTemplet.m_Level];
            ZVMTempletError.Add(
                $"[UnitSkill] 동일 레벨의 스킬 템플릿이 이미 존재. level:{skillTemplet.m_Level} skillId:{skillTemplet.m_strID}/{kept.m_strID}"
            );
        }
    }

    public ZVMUnitSkillTemplet? GetSkillTemplet(int level) => m_dicSkillTemplet.GetValueOrDefault(level);
}
