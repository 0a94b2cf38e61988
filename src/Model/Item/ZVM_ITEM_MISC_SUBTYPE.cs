namespace Veltrane.Model;

public enum ZVM_ITEM_MISC_SUBTYPE : short
{
    NONE,

    /// <summary>The player also chooses the set option of the equipment.</summary>
    IMST_EQUIP_CHOICE_SET_OPTION,
    IMST_INTERIOR_DECO,
    IMST_INTERIOR_FURNITURE,
}
