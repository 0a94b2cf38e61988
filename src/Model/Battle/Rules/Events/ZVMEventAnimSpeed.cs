namespace Veltrane.Model;

/// <summary>The unit's animation speed from then on.</summary>
[TableRecord]
public sealed partial class ZVMEventAnimSpeed
{
    /// <summary>Tables cannot give it one: it always holds.</summary>
    [NotRead]
    public ZVMEventCondition m_Condition = new();

    public bool m_bAnimTime = true;
    public float m_fEventTime;
    public float m_fAnimSpeed = 1;
}
