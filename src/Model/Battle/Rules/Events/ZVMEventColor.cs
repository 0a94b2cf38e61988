namespace Veltrane.Model;

/// <summary>Tints the unit.</summary>
[TableRecord]
public sealed partial class ZVMEventColor : ZVMOneTimeEvent
{
    public float m_fColorR = 1;
    public float m_fColorG = 1;
    public float m_fColorB = 1;

    /// <summary>Seconds to the tint, and back from it.</summary>
    public float m_fTrackTime;
    public float m_fColorTime;
}
