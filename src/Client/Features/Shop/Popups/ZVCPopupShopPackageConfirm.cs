/*
 * Shows a package's contents, either to buy it or merely to look. A null onBuy makes it a preview:
 * title and button text change and the cancel button disappears. Open sets the texts and leaves
 * the rest to Show of the base class, while ShowGoods fills the slots and the remaining sale time,
 * which OnFrame keeps current.
 */
namespace Veltrane.Client;

/// <summary>Shows what a package holds, and confirms its purchase.</summary>
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BUY_PACKAGE_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopPackageConfirm : ShopConfirmPopup<ZVCPopupShopPackageConfirm>
{
    /// <summary>
    /// Slots are kept and reused between openings; the list only grows.
    /// </summary>
    readonly List<ZVCUISlot> m_lstItemSlot = [];

    public Label m_lbTitle = null!;
    public Label m_lbSaleTime = null!;
    public Label m_lbBuy = null!;
    public SceneObject m_rt_Package_Contents = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_SHOP_PACKAGE_INFO");

    /// <summary>A second one, to lie over the first.</summary>
    public static ZVCPopupShopPackageConfirm? OpenNewInstance() => MakeAnother();

    public void Open(ShopItemTemplet product, ZVCUIShop.OnProductBuyDelegate? onBuy, List<int>? lstSelection = null)
    {
        m_lbTitle.Text = ZVCStringTable.GetString(onBuy is null ? "SI_PF_SHOP_ITEM_PACKAGE_PREVIEW" : "SI_PF_SHOP_ITEM_PURCHASE_CONFIRM");
        m_lbBuy.Text = ZVCStringTable.GetString(onBuy is null ? "SI_DP_CONFIRM" : "SI_DP_SHOP_PURCHASE");
        m_lbItemName.Text = product.GetItemName();
        m_lbItemDesc.Text = product.GetItemDesc().ReplaceLineEndings(" ");
        m_btnCancel.Object.SetActive(onBuy is not null);
        // The last argument is true only for a misc product that is not a custom package. Without
        // a misc templet the comparison with null yields false.
        Show(product, onBuy, lstSelection, product.MiscProductTemplet?.IsCustomPackageItem == false);
    }

    public void OpenPreview(ShopItemTemplet product) => Open(product, null);

    protected override void OnFrame()
    {
        if (ShopClock.Ticks)
        {
            ShowSaleTime();
        }
    }

    protected override void ShowGoods(ShopItemTemplet product, int count)
    {
        base.ShowGoods(product, count);
        var package = product.MiscProductTemplet!;
        // One slot for each fixed content and one for each custom group: 3 contents and 2 groups
        // need 5. After a larger package there may be more slots than needed, so all are handed to
        // Fill.
        while (m_lstItemSlot.Count < ZVCShopManager.GetPackageContents(package).Count + package.CustomPackageTemplets.Count)
        {
            m_lstItemSlot.Add(ZVCUISlot.GetNewInstance(m_rt_Package_Contents)!);
        }

        PackageSlots.Fill(m_lstItemSlot, package, m_lstSelection, count);
        ShowSaleTime();
    }

    /// <summary>
    /// Blank before a product is set and for one without an end date.
    /// </summary>
    void ShowSaleTime() => m_lbSaleTime.Text = Product is { HasDateLimit: true } ? ShopPrice.TimeLeft(Product.EventDateEndUtc) : "";
}
