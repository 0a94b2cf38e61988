namespace Veltrane.Model;

public partial class ZVMItemMiscTemplet : IZVMTemplet
{
    public int m_ItemMiscID;
    public string m_ItemMiscStrID = "";
    public string m_ItemMiscName = "";
    public string m_ItemMiscIconName = "";
    public ZVM_ITEM_MISC_TYPE m_ItemMiscType;
    public ZVM_ITEM_GRADE m_ZVM_ITEM_GRADE;
    public string? m_OpenTag;

    public int Key => m_ItemMiscID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVMItemMiscTemplet? Find(int key) => ZVMTempletContainer<ZVMItemMiscTemplet>.Find(key);

    public bool IsEmblem() => m_ItemMiscType is ZVM_ITEM_MISC_TYPE.IMT_EMBLEM or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK;

    public bool IsHideInInven() => m_ItemMiscType
        is ZVM_ITEM_MISC_TYPE.IMT_RESOURCE
        or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM
        or ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK
        or ZVM_ITEM_MISC_TYPE.IMT_VIEW
        or ZVM_ITEM_MISC_TYPE.IMT_PIECE
        or ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND
        or ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME
        or ZVM_ITEM_MISC_TYPE.IMT_INTERIOR;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
