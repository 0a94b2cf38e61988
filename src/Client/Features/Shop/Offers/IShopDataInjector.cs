namespace Veltrane.Client;

/// <summary>Anything within such a layout that wants to hear of the product.</summary>
public interface IShopDataInjector
{
    void TriggerInjectData(ShopItemTemplet productTemplet);
}
