namespace Veltrane.Model;

/// <summary>Furniture and decoration of the office's rooms. Each is an item too.</summary>
public sealed partial class ZVMOfficeInteriorTemplet : ZVMItemMiscTemplet
{
    /// <summary>Stands where a room needs an interior and there is none.</summary>
    public static readonly ZVMOfficeInteriorTemplet Invalid = new();

    public int InteriorScore;
    public InteriorTarget Target;

    /// <summary>By this the themes know their interiors.</summary>
    public string GroupID = "";

    /// <summary>Cells of the floor or wall that a piece of furniture takes.</summary>
    public int CellX;
    public int CellY;

    public InteriorCategory InteriorCategory =>
        m_ItemMiscSubType == ZVM_ITEM_MISC_SUBTYPE.IMST_INTERIOR_FURNITURE ? InteriorCategory.FURNITURE : InteriorCategory.DECO;

    public static new ZVMOfficeInteriorTemplet? Find(int key) => ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Find(key);
}
