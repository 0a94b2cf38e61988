namespace Veltrane.Model;

public sealed partial class ZVMLimitBreakTemplet : IZVMTemplet
{
    /// <summary>The limit break level.</summary>
    public int m_iLBRank;

    /// <summary>The level cap there.</summary>
    public int m_iMaxLevel;

    public int Key => m_iLBRank;

    public static ZVMLimitBreakTemplet? Find(int key) => ZVMTempletContainer<ZVMLimitBreakTemplet>.Find(key);

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
