namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    /// <summary>The kind of screen that opens the filter popup.</summary>
    public enum FILTER_OPEN_TYPE
    {
        NONE,
        NORMAL,
        COLLECTION,
        SELECTION,
        ALLUNIT_DEV,
    }
}
