namespace Veltrane.Client;

public sealed partial class ZVCUIComFoldableList
{
    /// <summary>
    /// An entry: a category, or something in the category of its major key. No struct: sorting those is compiled at the first opening.
    /// </summary>
    public sealed record Element(int MajorKey, int MinorKey, int MinorSortKey, bool isMajor)
    {
        public (int, int) KeyPair => (MajorKey, MinorKey);

        public bool isMinor => !isMajor;

        public int CompareTo(Element other) =>
            (MajorKey, isMinor, MinorSortKey, MinorKey).CompareTo((other.MajorKey, other.isMinor, other.MinorSortKey, other.MinorKey));
    }
}
