namespace Veltrane.Model;

/// <summary>A chain of battles that is played as one attempt.</summary>
public sealed partial class ZVMShadowPalaceTemplet : IZVMTemplet
{
    public int PALACE_ID;
    public int BATTLE_GROUP_ID;

    public int Key => PALACE_ID;

    public static ZVMShadowPalaceTemplet? Find(int key) => ZVMTempletContainer<ZVMShadowPalaceTemplet>.Find(key);
}
