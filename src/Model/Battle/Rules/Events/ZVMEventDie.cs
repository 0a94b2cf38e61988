namespace Veltrane.Model;

[TableRecord]
public sealed partial class ZVMEventDie : ZVMOneTimeEvent
{
    /// <summary>The unit dies at once, without going through the dying state.</summary>
    public bool m_bImmediateDie;
}
