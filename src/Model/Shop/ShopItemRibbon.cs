namespace Veltrane.Model;

/// <summary>The ribbon on a product's card or a tab's button.</summary>
public enum ShopItemRibbon
{
    None,
    ONE_PLUS_ONE,
    FIRST_PURCHASE,
    NEW,
    LIMITED,
    TIME_LIMITED,
    POPULAR,
    SPECIAL,
    EVENT,
    HOT,
    BEST,
}
