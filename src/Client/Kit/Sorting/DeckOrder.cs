namespace Veltrane.Client;

static class DeckOrder
{
    /// <summary>Two decks go by their numbers, whatever their types and in either direction.</summary>
    public static int CompareDecked(this ZVMDeckIndex lhs, ZVMDeckIndex rhs, bool deckedFirst)
    {
        var (left, right) = (lhs.m_eDeckType != ZVM_DECK_TYPE.NDT_NONE, rhs.m_eDeckType != ZVM_DECK_TYPE.NDT_NONE);
        return left && right ? lhs.m_iIndex.CompareTo(rhs.m_iIndex)
            : deckedFirst ? right.CompareTo(left)
            : left.CompareTo(right);
    }
}
