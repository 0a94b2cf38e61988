namespace Veltrane.Model;

public sealed partial class ZVMOperatorSkillTemplet : IZVMTemplet
{
    public int m_OperSkillID;
    public string m_OperSkillStrID = "";
    public OperatorSkillType m_OperSkillType;

    /// <summary>Text id of the tactical command or battle condition.</summary>
    public string m_OperSkillTarget = "";

    public int m_MaxSkillLevel;

    public int Key => m_OperSkillID;

    public static ZVMOperatorSkillTemplet? Find(int skillID) => ZVMTempletContainer<ZVMOperatorSkillTemplet>.Find(skillID);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
