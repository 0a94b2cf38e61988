/*
 * Lists the single criteria of a mold order; None has the value 0, so GetCurActiveOption yields it
 * when there is no second option.
 */
namespace Veltrane.Client;

public sealed partial class ZVCMoldSortSystem
{
    public enum eSortOption
    {
        None,
        Craftable_High,
        Craftable_Low,
        Tier_High,
        Tier_Low,
        Rarity_High,
        Rarity_Low,
        HaveMold_First,
        HaveMold_Last,
        EquipType_FIrst,
        EquipType_Last,
        UnitType_First,
        UnitType_Last,
        ID_First,
        ID_Last,
    }
}
