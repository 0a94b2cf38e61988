/*
 * CustomAscend1 to CustomDescend3 have to stay together, since GetDataComparer matches them as a
 * range; None is the default value.
 */
namespace Veltrane.Client;

public sealed partial class ZVCMiscSortSystem
{
    public enum eSortOption
    {
        None,
        ID_First,
        ID_Last,
        Point_High,
        Point_Low,
        Rarity_High,
        Rarity_Low,
        CanPlace,
        CannotPlace,
        CustomAscend1,
        CustomDescend1,
        CustomAscend2,
        CustomDescend2,
        CustomAscend3,
        CustomDescend3,
    }
}
