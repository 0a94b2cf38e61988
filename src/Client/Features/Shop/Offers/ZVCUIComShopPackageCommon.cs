namespace Veltrane.Client;

/// <summary>The contents of a package, in their order.</summary>
public class ZVCUIComShopPackageCommon : Component, IShopPrefab
{
    public List<ZVCUIComSlotDataInjector> m_lstDataSlot = [];
    public bool m_bHideLockObject;

    public bool IsHideLockObject() => m_bHideLockObject;

    public void SetData(ShopItemTemplet productTemplet)
    {
        if (productTemplet.MiscProductTemplet is { IsPackageItem: true } package)
        {
            Show(package, ZVCShopManager.GetPackageContents(package));
        }
        else
        {
            Log.Error($"Product {productTemplet.m_ProductID} is not a Package Item!");
        }
    }

    protected virtual void Show(ZVMItemMiscTemplet package, List<ZVMRandomBoxItemTemplet> contents)
    {
        foreach (var (index, display) in m_lstDataSlot.Index())
        {
            display.SetData(contents.ElementAtOrDefault(index));
        }
    }
}
