namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventDie : ZVMOneTimeEvent
{
    /// <summary>Without the dying state.</summary>
    public bool m_bImmediateDie;
}
