namespace Veltrane.Model;

/// <summary>After a number of hits taken.</summary>
[TableRecord]
public sealed partial class ZVMHitFeedBack : ZVMHitReaction
{
    public byte m_HitCount;

    public override byte NeededCount => m_HitCount;
}
