namespace Veltrane.Model;

/// <summary>What the tables of level-up and consumer packages share.</summary>
static class Packages
{
    /// <summary>Groups the rows by package. The passes of start-up are over by now, so they are joined here.</summary>
    public static void LoadOnce<TStep, TPackage>(
        string file,
        string table,
        Func<ZVMLua, TStep?> read,
        Func<IGrouping<int, TStep>, TPackage> make
    )
        where TStep : PackageStep
        where TPackage : class, IZVMTemplet
    {
        if (!ZVMTempletContainer<TPackage>.HasValue)
        {
            ZVMTempletLoader
                .LoadCommonPath(TableFiles.Scripts, file, table, read)
                .GroupBy(static step => step.Key)
                .Select(make)
                .AddToContainer();
            ZVMTempletContainer<TPackage>.Join();
        }
    }

    public static List<ShopItemTemplet> ProductsOf(PURCHASE_EVENT_REWARD_TYPE type, int packageID) =>
        [
            .. ZVMTempletContainer<ShopItemTemplet>.Values.Where(product =>
                product.m_bEnabled && product.m_PurchaseEventType == type && product.m_PurchaseEventValue == packageID
            ),
        ];

    public static string IDs(List<ShopItemTemplet> products) => string.Join(',', products.Select(static product => product.m_ProductID));
}
