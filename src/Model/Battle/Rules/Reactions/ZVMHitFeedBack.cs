namespace Veltrane.Model;

/// <summary>A reaction to a number of hits taken.</summary>
[TableRecord]
public sealed partial class ZVMHitFeedBack : ZVMHitReaction
{
    public byte m_HitCount;

    public override byte NeededCount => m_HitCount;
}
