namespace Veltrane.Model;

/// <summary>How a tab lays out its products.</summary>
public enum ShopDisplayType
{
    None = -1,
    Main,
    FullDisplay,
    Card_Special,
    Card,
    Skin,
    Item,
    Item_Extend,
    CustomPackage,
    Custom,
    Interior,
    InteriorPackage,
    Reserved_01,
    Reserved_02,
    Reserved_03,
    Chain,
    Bundle,
}
