namespace Veltrane.Client;

public sealed partial class ZVCUIComFoldableList
{
    /// <summary>An entry: a category, or something in the category of its major key.</summary>
    public record struct Element(int MajorKey, int MinorKey, int MinorSortKey, bool isMajor)
    {
        public readonly (int, int) KeyPair => (MajorKey, MinorKey);

        public readonly bool isMinor => !isMajor;

        public readonly int CompareTo(Element other) =>
            (MajorKey, isMinor, MinorSortKey, MinorKey).CompareTo((other.MajorKey, other.isMinor, other.MinorSortKey, other.MinorKey));
    }
}
