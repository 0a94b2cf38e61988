/*
 * Keys of the rows in ZVCPopupFilterEquip; a screen passes those it wants to Open.
 */
namespace Veltrane.Client;

public sealed partial class ZVCEquipSortSystem
{
    public enum eFilterCategory
    {
        UnitType,
        EquipType,
        Tier,
        Rarity,
        Equipped,
        Locked,
        Have,
        SetOptionPart,
        SetOptionType,
        Upgrade,
        StatType,
        PrivateEquip,
    }
}
