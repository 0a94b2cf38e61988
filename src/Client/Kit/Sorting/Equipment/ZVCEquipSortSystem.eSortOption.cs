/*
 * Gives the orders of equipment in both directions. None stands last, so the default value of the
 * type is Enhance_High; code that looks for a first option has to name its own fallback, as
 * OpenEquipSortMenu does with Rarity_High.
 */
namespace Veltrane.Client;

public sealed partial class ZVCEquipSortSystem
{
    public enum eSortOption
    {
        Enhance_High,
        Enhance_Low,
        Tier_High,
        Tier_Low,
        Rarity_High,
        Rarity_Low,
        UID_First,
        UID_Last,
        SetOption_High,
        SetOption_Low,
        OperationPower_High,
        OperationPower_Low,
        OptionWeightByClassType_High,
        OptionWeightByClassType_Low,
        Equipped_First,
        Equipped_Last,
        UnitType_First,
        UnitType_Last,
        EquipType_FIrst,
        EquipType_Last,
        ID_First,
        ID_Last,
        Craftable_First,
        Craftable_Last,
        CustomAscend1,
        CustomDescend1,
        CustomAscend2,
        CustomDescend2,
        CustomAscend3,
        CustomDescend3,
        None,
    }
}
