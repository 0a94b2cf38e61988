namespace Veltrane.Model;

public sealed partial class ZVMItemEquipSetOptionTemplet : IZVMTemplet
{
    public int m_EquipSetID;

    /// <summary>Pieces in one complete set.</summary>
    public int m_EquipSetPart;

    /// <summary>What one complete set gives: a value, and a share of the stat.</summary>
    public ZVM_STAT_TYPE m_StatType_1 = ZVM_STAT_TYPE.NST_RANDOM;
    public float m_StatValue_1;
    public float m_StatRate_1;
    public ZVM_STAT_TYPE m_StatType_2 = ZVM_STAT_TYPE.NST_RANDOM;
    public float m_StatValue_2;
    public float m_StatRate_2;

    public int Key => m_EquipSetID;

    public static ZVMItemEquipSetOptionTemplet? Find(int key) => ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
