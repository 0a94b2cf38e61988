namespace Veltrane.Model;

public partial class ZVMItemMiscTemplet
{
    /// <summary>The player can open it, choose from it or spend it himself.</summary>
    public bool IsUsable =>
        m_ItemMiscType
            is ZVM_ITEM_MISC_TYPE.IMT_PACKAGE
                or ZVM_ITEM_MISC_TYPE.IMT_RANDOMBOX
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_UNIT
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_SHIP
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_EQUIP
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_MISC
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_OPERATOR
                or ZVM_ITEM_MISC_TYPE.IMT_CONTRACT
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_FURNITURE;
}
