namespace Veltrane.Model;

public static partial class ZVMSkinManager
{
    public static ZVMSkinTemplet? GetSkinTemplet(int skinID) => ZVMTempletContainer<ZVMSkinTemplet>.Find(skinID);
}
