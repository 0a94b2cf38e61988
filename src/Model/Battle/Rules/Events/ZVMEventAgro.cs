namespace Veltrane.Model;

/// <summary>Makes enemies take the unit as target, or drop it.</summary>
[TableRecord]
public sealed partial class ZVMEventAgro : ZVMOneTimeEvent
{
    public bool m_bGetAgro = true;

    /// <summary>0: any distance.</summary>
    public float m_fRange;

    public float m_fDurationTime = 999999;

    /// <summary>0: no limit.</summary>
    public int m_MaxCount;
}
