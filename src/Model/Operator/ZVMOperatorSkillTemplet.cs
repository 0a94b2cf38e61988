/*
 * Describes one operator skill, found in the templet container by number or by text id.
 * LoadFromLUA turns one table row into a skill, or into null if the row is outside the contents
 * version or lacks a required value. Skill levels elsewhere are measured against the maximum held
 * here.
 */
namespace Veltrane.Model;

public sealed partial class ZVMOperatorSkillTemplet : IZVMTemplet
{
    public int m_OperSkillID;
    public string m_OperSkillStrID = "";
    public string m_OperSkillNameStrID = "";
    public string m_OperSkillDescStrID = "";
    public string m_OperSkillIcon = "";
    public OperatorSkillType m_OperSkillType;

    /// <summary>Text id of the tactical command or battle condition.</summary>
    public string m_OperSkillTarget = "";

    /// <summary>
    /// Enhancing stops at this level, and the power calculation divides by it, so it has to be
    /// above zero.
    /// </summary>
    public int m_MaxSkillLevel;

    /// <summary>The operator filter offers the skill.</summary>
    public bool UseFilter;

    public int Key => m_OperSkillID;

    public static ZVMOperatorSkillTemplet? Find(int skillID) => ZVMTempletContainer<ZVMOperatorSkillTemplet>.Find(skillID);

    public static ZVMOperatorSkillTemplet? Find(string strID) => ZVMTempletContainer<ZVMOperatorSkillTemplet>.Find(strID);

    /// <summary>
    /// Walks through the loaded skills and builds a new list on each call; the list is empty if
    /// none has the type.
    /// </summary>
    public static List<string> GetAllSkillStrID_ByType(OperatorSkillType type) =>
        [
            .. ZVMTempletContainer<ZVMOperatorSkillTemplet>
                .Values.Where(skill => skill.m_OperSkillType == type)
                .Select(skill => skill.m_OperSkillStrID),
        ];

    public static ZVMOperatorSkillTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // UseFilter is optional and false by default, so it stays out of the completeness check
        // below.
        var skill = new ZVMOperatorSkillTemplet { UseFilter = lua.GetBoolean("UseFilter", false) };
        // The single & runs each read even after one has failed, where && would stop at the first;
        // one missing value is enough to drop the row.
        var complete =
            lua.GetData("m_OperSkillID", ref skill.m_OperSkillID)
            & lua.GetData("m_OperSkillStrID", ref skill.m_OperSkillStrID)
            & lua.GetData("m_OperSkillNameStrID", ref skill.m_OperSkillNameStrID)
            & lua.GetData("m_OperSkillDescStrID", ref skill.m_OperSkillDescStrID)
            & lua.GetData("m_OperSkillIcon", ref skill.m_OperSkillIcon)
            & lua.GetData("m_OperSkillType", out skill.m_OperSkillType)
            & lua.GetData("m_OperSkillTarget", ref skill.m_OperSkillTarget)
            & lua.GetData("m_MaxSkillLevel", ref skill.m_MaxSkillLevel);
        return complete ? skill : null;
    }
}
