/*
 * Holds a mold's id, name and icon name, and finds molds by id in the shared container; Join and
 * Validate do nothing.
 */
namespace Veltrane.Model;

/// <summary>What a crafting slot can make.</summary>
public sealed partial class ZVMItemMoldTemplet : IZVMTemplet
{
    public int m_MoldID;
    public string m_MoldName = "";
    public string m_MoldIconName = "";

    public int Key => m_MoldID;

    public static ZVMItemMoldTemplet? Find(int key) => ZVMTempletContainer<ZVMItemMoldTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
