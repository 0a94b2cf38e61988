namespace Veltrane.Model;

/// <summary>All levels of one skill.</summary>
public sealed partial class ZVMUnitSkillTempletContainer(int skillID, string strID)
{
    readonly SortedDictionary<int, ZVMUnitSkillTemplet> m_dicSkillTemplet = [];

    public int SkillID { get; } = skillID;

    public string SkillStrID { get; } = strID;

    public ZVM_SKILL_TYPE SkillType { get; private set; }

    public IReadOnlyDictionary<int, ZVMUnitSkillTemplet> dicTemplets => m_dicSkillTemplet;

    public void AddSkillTemplet(ZVMUnitSkillTemplet skillTemplet)
    {
        if (m_dicSkillTemplet.Count == 0)
            SkillType = skillTemplet.m_ZVM_SKILL_TYPE;

        m_dicSkillTemplet.TryAdd(skillTemplet.m_Level, skillTemplet);
    }

    public ZVMUnitSkillTemplet? GetSkillTemplet(int level) => m_dicSkillTemplet.GetValueOrDefault(level);
}
