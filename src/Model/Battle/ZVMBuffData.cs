namespace Veltrane.Model;

/// <summary>A buff on a unit.</summary>
public partial class ZVMBuffData
{
    public ZVMBuffSyncData m_BuffSyncData = new();
    public ZVMBuffTemplet? m_ZVMBuffTemplet;

    /// <summary>-1 for a buff that is no barrier.</summary>
    public float m_fBarrierHP = -1;
}
