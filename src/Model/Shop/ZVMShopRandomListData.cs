/*
 * Holds one entry of the random supply shop.
 */
namespace Veltrane.Model;

public sealed partial class ZVMShopRandomListData : ISerializable
{
    public int itemId;
    public ZVM_REWARD_TYPE itemType;
    public int itemCount;
    public int priceItemId;
    public int price;

    /// <summary>Already bought.</summary>
    public bool isBuy;

    /// <summary>Percent.</summary>
    public int discountRatio;

    /// <summary>
    /// Divides last and drops the fraction: 15 percent off 99 gives 85 * 99 / 100 = 84.
    /// </summary>
    public int GetPrice() => discountRatio < 1 ? price : (100 - discountRatio) * price / 100;
}
