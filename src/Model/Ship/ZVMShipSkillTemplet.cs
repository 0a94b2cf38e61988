namespace Veltrane.Model;

public sealed partial class ZVMShipSkillTemplet : IZVMTemplet
{
    public int m_ShipSkillID;
    public string m_ShipSkillStrID = "";
    public ZVM_SKILL_TYPE m_ZVM_SKILL_TYPE;
    public ZVM_SHIP_SKILL_USE_TYPE m_ZVM_SHIP_SKILL_USE_TYPE = ZVM_SHIP_SKILL_USE_TYPE.NSSUT_ENEMY;

    /// <summary>The state that the ship takes when it uses the skill.</summary>
    public string m_UnitStateName = "";

    public int Key => m_ShipSkillID;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
