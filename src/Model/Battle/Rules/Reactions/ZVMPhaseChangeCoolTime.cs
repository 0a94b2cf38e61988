namespace Veltrane.Model;

/// <summary>The cooldown that a state gets with a new phase.</summary>
[TableRecord]
public sealed partial class ZVMPhaseChangeCoolTime
{
    public string m_StateName = "";
    public float m_fCoolTime;
}
