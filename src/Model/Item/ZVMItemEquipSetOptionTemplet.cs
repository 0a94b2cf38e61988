namespace Veltrane.Model;

public sealed partial class ZVMItemEquipSetOptionTemplet : IZVMTemplet
{
    public int m_EquipSetID;

    /// <summary>Pieces in one complete set.</summary>
    public int m_EquipSetPart;

    public int Key => m_EquipSetID;

    public static ZVMItemEquipSetOptionTemplet? Find(int key) => ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
