namespace Veltrane.Model;

/// <summary>From its time on, a damage effect's speed along its facing eases to the value.</summary>
[TableRecord]
public sealed partial class ZVMEventTargetDirSpeed
{
    public bool m_bAnimTime = true;
    public float m_fEventTime;
    public float m_fChangeTime;
    public float m_fTargetDirSpeed;
}
