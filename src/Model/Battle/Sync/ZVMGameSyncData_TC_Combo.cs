/*
 * Carries the combo count of one team for one m_TCID.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_TC_Combo : ISerializable
{
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE;
    public int m_TCID;
    public int m_Combo;
}
