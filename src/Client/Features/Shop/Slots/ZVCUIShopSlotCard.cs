/*
 * Draws the goods of a slot as a picture or, failing that, as an icon. Both SetGoodsImage methods
 * end in ShowGoods, which shows one of the two images and colours the grade. Products may bring a
 * picture, while supply entries use the icon.
 */
namespace Veltrane.Client;

/// <summary>A product with its picture and description. One without a picture shows the icon of what it gives.</summary>
public class ZVCUIShopSlotCard : ZVCUIShopSlotBase
{
    public Image? m_imgItem;
    public Image? m_imgIcon;

    /// <summary>Takes the colour of the grade.</summary>
    public Image? m_imgGrade;
    public Label? m_lbDescription;

    protected override void SetGoodsImage(ShopItemTemplet shopTemplet, bool bFirstBuy)
    {
        // The override wins over the product's own picture.
        var name = m_OverrideImageAsset.Length > 0 ? m_OverrideImageAsset : OwnPicture(shopTemplet);
        var picture =
            name.Length == 0 || m_imgItem is null
                ? null
                : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ZVMAssetName.ParseBundleName(SHOP_ICON_BUNDLE_NAME, name));
        ShowGoods(picture, shopTemplet.m_ItemType, shopTemplet.m_ItemID);
        m_lbDescription?.Text = ZVCUtilString.GetShopDescriptionText(shopTemplet.GetItemDesc(), bFirstBuy);
    }

    protected override void SetGoodsImage(ZVMShopRandomListData shopRandomTemplet)
    {
        ShowGoods(null, shopRandomTemplet.itemType, shopRandomTemplet.itemId);
        m_lbDescription?.Text = ZVCUISlot.GetDesc(ZVCUISlot.SlotData.MakeShopItemData(shopRandomTemplet));
    }

    /// <summary>
    /// A subclass can override this to use another picture of the product.
    /// </summary>
    protected virtual string OwnPicture(ShopItemTemplet product) => product.m_CardImage;

    protected void ShowGoods(Sprite? picture, ZVM_REWARD_TYPE type, int id)
    {
        ZVCUtil.SetGameobjectActive(m_imgItem, picture is not null);
        ZVCUtil.SetGameobjectActive(m_imgIcon, picture is null);
        m_imgItem?.Sprite = picture;
        // The icon is fetched only when no picture is shown, and cleared otherwise.
        m_imgIcon?.Sprite = picture is null ? ZVCResourceUtility.GetRewardInvenIcon(type, id) : null;
        // The grade belongs to the goods, so it is coloured with or without a picture.
        m_imgGrade?.Color = Palette.OfGrade((int)ZVCShopManager.GetGrade(type, id));
    }
}
