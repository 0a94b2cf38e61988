/*
 * Names equipment slots; IsValidEquipPosition lets only the first four hold a piece.
 */
namespace Veltrane.Model;

public enum ITEM_EQUIP_POSITION : short
{
    IEP_WEAPON,
    IEP_DEFENCE,
    IEP_ACC,
    IEP_ACC2,
    IEP_MAX,
    IEP_ENCHANT,
    IEP_NONE,
}
