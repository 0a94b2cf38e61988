namespace Veltrane.Client;

/// <summary>The marks on the quick menu's shop button: how many goods want a look.</summary>
public sealed class ZVCPopupHamburgerMenuShop : Component
{
    public SceneObject? m_objReddot;
    public SceneObject? m_objReddot_RED;
    public SceneObject? m_objReddot_YELLOW;
    public Label? m_lbReddotCount;

    public void ContentsUpdate(bool isOpen)
    {
        var type = ShopReddotType.NONE;
        var count = isOpen ? ZVCShopManager.CheckTabReddotCount(out type) : 0;
        ZVCUtil.SetShopReddotImage(type, m_objReddot, m_objReddot_RED, m_objReddot_YELLOW);
        ZVCUtil.SetShopReddotLabel(type, m_lbReddotCount, count);
    }
}
