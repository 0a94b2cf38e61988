namespace Veltrane.Model;

/// <summary>A reaction to a number of critical hits dealt.</summary>
[TableRecord]
public sealed partial class ZVMHitCriticalFeedBack : ZVMHitReaction
{
    public byte m_Count;

    public override byte NeededCount => m_Count;
}
