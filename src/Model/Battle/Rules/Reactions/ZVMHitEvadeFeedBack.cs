namespace Veltrane.Model;

/// <summary>A reaction to a number of hits evaded.</summary>
[TableRecord]
public sealed partial class ZVMHitEvadeFeedBack : ZVMHitReaction
{
    public byte m_Count;

    public override byte NeededCount => m_Count;
}
