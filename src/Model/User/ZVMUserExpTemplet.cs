namespace Veltrane.Model;

/// <summary>One player level.</summary>
public sealed partial class ZVMUserExpTemplet : IZVMTemplet
{
    public int m_iLevel;

    /// <summary>From this level to the next; 0 on the last.</summary>
    public int m_lExpRequired;

    public long m_ZeroduzeCap;

    public int Key => m_iLevel;

    public static ZVMUserExpTemplet? Find(int key) => ZVMTempletContainer<ZVMUserExpTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
