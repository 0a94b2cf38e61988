/*
 * What equipment can be ordered by, without a direction; Custom1 to Custom3 take their names from
 * the list's lstCustomSortFunc.
 */
namespace Veltrane.Client;

public sealed partial class ZVCEquipSortSystem
{
    public enum eSortCategory
    {
        None,
        Enhance,
        Tier,
        Rarity,
        UID,
        OperationPower,
        OptionWeightByClassType,
        Equipped,
        UnitType,
        EquipType,
        ID,
        Craftable,
        SetOption,
        Custom1,
        Custom2,
        Custom3,
    }
}
