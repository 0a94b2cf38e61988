namespace Veltrane.Model;

/// <summary>One skill at one level; all levels share the id.</summary>
public sealed partial class ZVMUnitSkillTemplet : IZVMTemplet
{
    public const int MAX_REQ_ITEM_TYPE_COUNT = 4;

    public int m_ID;
    public string m_strID = "";
    public int m_Level = 1;
    public string m_UnitSkillIcon = "";
    public string m_SkillName = "";
    public string m_SkillDesc = "";
    public int m_AttackCount;
    public ZVM_SKILL_TYPE m_ZVM_SKILL_TYPE;

    /// <summary>Limit break level that this level needs; that of level 1 is what the skill needs at all.</summary>
    public int m_UnlockReqUpgrade;

    /// <summary>What training up to this level costs.</summary>
    public List<ZVMUpgradeReqItem> m_lstUpgradeReqItem = [];

    public float m_fCooltimeSecond;

    /// <summary>Multiplies the attack of the skill's hits.</summary>
    public float m_fEmpowerFactor = 1;

    public List<SkillStatData> m_lstSkillStatData = [];

    public int Key => m_ID;

    public readonly record struct ZVMUpgradeReqItem(int ItemID, int ItemCount);
}
