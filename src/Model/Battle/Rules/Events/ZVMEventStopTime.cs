namespace Veltrane.Model;

/// <summary>Stops the world.</summary>
[TableRecord]
public sealed partial class ZVMEventStopTime : ZVMOneTimeEvent
{
    [NotRead]
    public ZVM_STOP_TIME_INDEX m_StopTimeIndex;

    public float m_fStopTime = -1;

    /// <summary>For this long the unit itself does not stop; -1: no change.</summary>
    public float m_fStopReserveTime = -1;

    [NotRead]
    public bool m_bStopSelf = true;

    /// <summary>False without a kind of stop.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        cZVMLua.GetData("m_bMyStop", ref m_bStopSelf);
        return cZVMLua.Overlay(nameof(m_StopTimeIndex), ref m_StopTimeIndex);
    }
}
