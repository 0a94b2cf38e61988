namespace Veltrane.Model;

/// <summary>Who a unit is in its battle.</summary>
public sealed partial class ZVMUnitDataGame
{
    public short m_GameUnitUID;
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_A1;
}
