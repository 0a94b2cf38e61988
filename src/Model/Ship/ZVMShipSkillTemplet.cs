namespace Veltrane.Model;

public sealed partial class ZVMShipSkillTemplet : IZVMTemplet
{
    public int m_ShipSkillID;
    public string m_ShipSkillStrID = "";

    public int Key => m_ShipSkillID;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
