namespace Veltrane.Model;

/// <summary>Shows a text above the unit.</summary>
[TableRecord]
public sealed partial class ZVMEventText
{
    /// <summary>Tables cannot give it one: it always holds.</summary>
    [NotRead]
    public ZVMEventCondition m_Condition = new();

    public bool m_bAnimTime = true;
    public float m_fEventTime;
    public bool m_bStateEndTime;
    public string m_Text = "";
    public float m_fTime;
}
