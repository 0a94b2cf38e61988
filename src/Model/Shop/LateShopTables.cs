namespace Veltrane.Model;

/// <summary>For the content check: what of the shop the game reads only on first use, or never checks.</summary>
public static class LateShopTables
{
    public static void Check()
    {
        ShopLevelUpPackageGroupTemplet.LoadOnce();
        ConsumerPackageGroupTemplet.LoadOnce();
        ZVMPointExchangeTemplet.LoadOnce();
        ShopSupplyTemplet.LoadOnce();
        ZVMTempletContainer<ShopSupplyTemplet>.Validate();
        ZVMTempletContainer<ShopLevelUpPackageGroupTemplet>.Validate();
        ZVMTempletContainer<ConsumerPackageGroupTemplet>.Validate();
        ZVMTempletContainer<ZVMPointExchangeTemplet>.Validate();
        foreach (var tab in ShopTabTemplet.Values)
        {
            tab.Validate();
        }
    }
}
