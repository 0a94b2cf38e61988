namespace Veltrane.Client;

/// <summary>The quick menu's way to the shop. Its mark says how many goods want a look.</summary>
public sealed class ZVCPopupHamburgerMenuShop : ZVCPopupHamburgerMenuSimpleButton
{
    public SceneObject? m_objReddot_RED;
    public SceneObject? m_objReddot_YELLOW;
    public Label? m_lbReddotCount;

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        var count = ZVCShopManager.CheckTabReddotCount(out var type);
        ZVCUtil.SetShopReddotImage(type, m_objReddot, m_objReddot_RED, m_objReddot_YELLOW);
        ZVCUtil.SetShopReddotLabel(type, m_lbReddotCount, count);
    }
}
