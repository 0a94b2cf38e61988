namespace Veltrane.Client;

/// <summary>The root of a layout that stands for a product.</summary>
public interface IShopPrefab
{
    void SetData(ShopItemTemplet productTemplet);

    bool IsHideLockObject();
}
