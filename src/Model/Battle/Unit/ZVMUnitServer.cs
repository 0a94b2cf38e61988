namespace Veltrane.Model;

/// <summary>A unit of the authority: it tells the host what followers must know.</summary>
public partial class ZVMUnitServer : ZVMUnit
{
    protected ZVMGameServerHost m_ZVMGameServerHost = null!;

    public ZVMUnitServer() => m_ZVM_UNIT_CLASS_TYPE = ZVM_UNIT_CLASS_TYPE.NCT_UNIT_SERVER;
}
