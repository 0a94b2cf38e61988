/*
 * Sorts an item into kinds by comparing m_ItemMiscType with fixed lists, except for IsRatioOpened,
 * which returns a flag read from the table. Kinds may overlap: an emblem is also hidden in the
 * inventory. A type absent from a list gives false, so a new type has to be added wherever it
 * belongs.
 */
namespace Veltrane.Model;

public partial class ZVMItemMiscTemplet
{
    public bool IsPackageItem => m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_PACKAGE;

    /// <summary>
    /// Separate from IsPackageItem: an item has one type, so both are never true together.
    /// </summary>
    public bool IsCustomPackageItem => m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_CUSTOM_PACKAGE;

    public bool IsContractItem => m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_CONTRACT;

    /// <summary>The player sees how likely each content of the box is.</summary>
    public bool IsRatioOpened() => m_RandomBoxRatioBool;

    public bool IsChoiceItem() =>
        m_ItemMiscType
            is ZVM_ITEM_MISC_TYPE.IMT_CHOICE_UNIT
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_SHIP
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_EQUIP
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_MISC
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_OPERATOR
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_FURNITURE;

    public bool IsEmblem() => m_ItemMiscType is ZVM_ITEM_MISC_TYPE.IMT_EMBLEM or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK;

    /// <summary>
    /// The subtype plays no part: an IMT_INTERIOR item is hidden whether it is decoration or not.
    /// </summary>
    public bool IsHideInInven() =>
        m_ItemMiscType
            is ZVM_ITEM_MISC_TYPE.IMT_RESOURCE
                or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM
                or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK
                or ZVM_ITEM_MISC_TYPE.IMT_VIEW
                or ZVM_ITEM_MISC_TYPE.IMT_PIECE
                or ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND
                or ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME
                or ZVM_ITEM_MISC_TYPE.IMT_INTERIOR;
}
