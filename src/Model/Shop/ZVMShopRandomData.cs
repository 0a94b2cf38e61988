namespace Veltrane.Model;

/// <summary>The random supply shop. The entries' keys are what a purchase names.</summary>
public sealed partial class ZVMShopRandomData : ISerializable
{
    public Dictionary<int, ZVMShopRandomListData> datas = [];

    /// <summary>UTC ticks.</summary>
    public long nextRefreshDate;

    public int refreshCount;
}
