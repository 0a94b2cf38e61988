namespace Veltrane.Model;

/// <summary>Hyper skills by hand, and the skills of ships.</summary>
public partial class ZVMUnit
{
    /// <summary>Empty for all but ships.</summary>
    public List<ZVMShipSkillTemplet> m_listShipSkillTemplet = [];
    public List<int> m_listShipSkillStateID = [];

    /// <summary>Seconds until a ship may use a skill by itself again.</summary>
    protected float m_fCheckUseShipSkillAuto;

    /// <summary>Whether a hyper skill can start now; with bUse it does.</summary>
    public bool CanUseManualSkill(bool bUse, out bool bHyper, out byte skillStateID) => throw new NotImplementedException();

    public ZVM_ERROR_CODE CanUseShipSkill(int m_ShipSkillID) => throw new NotImplementedException();

    public bool UseShipSkill(int shipSkillID, float fPosX) => throw new NotImplementedException();

    protected void ProcessAutoShipSkill() => throw new NotImplementedException();
}
