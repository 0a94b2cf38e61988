namespace Veltrane.Model;

/// <summary>One skill at one level; all levels share the id.</summary>
public sealed partial class ZVMUnitSkillTemplet : IZVMTemplet
{
    public int m_ID;
    public string m_strID = "";
    public int m_Level = 1;
    public ZVM_SKILL_TYPE m_ZVM_SKILL_TYPE;

    /// <summary>Limit break level that this level needs; that of level 1 is what the skill needs at all.</summary>
    public int m_UnlockReqUpgrade;

    public int Key => m_ID;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
