namespace Veltrane.Client;

public sealed partial class ZVCUIUnitSelectList
{
    public enum eUnitSlotSelectState
    {
        NONE,
        SELECTED,

        /// <summary>Not selected, and the selection is full.</summary>
        DISABLE,

        /// <summary>Selected for dismissal.</summary>
        DELETE,
    }
}
