/*
 * Identifies a deck by value, so that it can be compared or serve as a dictionary key. Both
 * equality operators and both Equals methods go through Compare, which needs type and number to
 * match.
 */
namespace Veltrane.Model;

/// <summary>Names a deck: its type and its number within the type.</summary>
public partial struct ZVMDeckIndex : ISerializable, IEquatable<ZVMDeckIndex>
{
    /// <summary>
    /// The default value, so its type is NDT_NONE and its number 0.
    /// </summary>
    public static readonly ZVMDeckIndex None;

    public ZVM_DECK_TYPE m_eDeckType;
    public byte m_iIndex;

    public ZVMDeckIndex(ZVM_DECK_TYPE eDeckType)
        : this(eDeckType, 0) { }

    public ZVMDeckIndex(ZVM_DECK_TYPE eDeckType, int Index)
    {
        // A negative number, such as the -1 of a failed search, overrides the type asked for with
        // NDT_NONE.
        m_eDeckType = Index < 0 ? ZVM_DECK_TYPE.NDT_NONE : eDeckType;
        m_iIndex = (byte)Index;
    }

    public static bool operator ==(ZVMDeckIndex left, ZVMDeckIndex right) => left.Compare(right);

    public static bool operator !=(ZVMDeckIndex left, ZVMDeckIndex right) => !left.Compare(right);

    public readonly bool Compare(ZVMDeckIndex rhs) => m_eDeckType == rhs.m_eDeckType && m_iIndex == rhs.m_iIndex;

    public readonly bool Equals(ZVMDeckIndex other) => Compare(other);

    public override readonly bool Equals(object? obj) => obj is ZVMDeckIndex other && Compare(other);

    /// <summary>
    /// Must use the same fields as Compare, or equal indexes could land in different hash buckets.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(m_eDeckType, m_iIndex);

    public override readonly string ToString() => $"DeckIndex {m_eDeckType} {m_iIndex}";
}
