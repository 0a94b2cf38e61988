namespace Veltrane.Model;

/// <summary>Furniture and decoration of the office's rooms. Each is an item too.</summary>
public sealed partial class ZVMOfficeInteriorTemplet : ZVMItemMiscTemplet
{
    /// <summary>Stands where a room needs an interior and there is none.</summary>
    public static readonly ZVMOfficeInteriorTemplet Invalid = new();

    public static new ZVMOfficeInteriorTemplet? Find(int key) => ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Find(key);
}
