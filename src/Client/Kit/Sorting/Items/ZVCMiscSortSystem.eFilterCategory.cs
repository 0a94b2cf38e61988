/*
 * Keys of the rows that ZVCPopupFilterMisc can show.
 */
namespace Veltrane.Client;

public sealed partial class ZVCMiscSortSystem
{
    public enum eFilterCategory
    {
        InteriorTarget,
        InteriorCategory,
        InteriorCanPlace,
        Theme,
        Have,
        Tier,
    }
}
