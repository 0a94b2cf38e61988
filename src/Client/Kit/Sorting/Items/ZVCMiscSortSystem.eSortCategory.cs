/*
 * What items can be ordered by; Pairs adds the directions.
 */
namespace Veltrane.Client;

public sealed partial class ZVCMiscSortSystem
{
    public enum eSortCategory
    {
        None,
        ID,
        Point,
        Rarity,
        CanPlace,
        Custom1,
        Custom2,
        Custom3,
    }
}
