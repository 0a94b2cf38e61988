/*
 * Presents one department as a button with picture and name, and hands its category to the
 * callback from Init when clicked.
 */
namespace Veltrane.Client;

public sealed class ZVCUIShopCategoryChangeSlot : Component
{
    public ZVCShopManager.ShopTabCategory m_eCategory;
    public ZVCUIComStateButton m_Button = null!;
    public Image m_Image = null!;
    public Label m_lbName = null!;
    public ShopReddot m_objReddotRoot = null!;

    public void Init(Action<ZVCShopManager.ShopTabCategory> onSelectCategory)
    {
        // A department without a table row hides its slot and leaves the button unbound.
        if (ZVCShopCategoryTemplet.Find(m_eCategory) is not { } category)
        {
            Object.Hide();
            return;
        }

        m_Image.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ZVCUIShop.ThumbnailBundle, category.m_ThumbnailImg);
        m_lbName.Text = ZVCStringTable.GetString(category.m_TabCategoryName);
        ZVCUtil.SetBindFunction(m_Button, () => onSelectCategory(m_eCategory));
    }

    /// <summary>
    /// The overlay calls this on hidden slots too; without a row the list of tabs is simply empty.
    /// </summary>
    public void CheckReddot() =>
        m_objReddotRoot.SetData((ZVCShopCategoryTemplet.Find(m_eCategory)?.m_UseTabID ?? []).Select(static type => new TabId(type, 0)));
}
