/*
 * Shows one tab of the column with its pictures, ribbon, remaining time and red dot, and keeps the
 * page slots that unfold below it. SetData must come first, because AddSubSlot passes on the
 * callback stored there and the other methods read its templet. A click goes out through that
 * callback; the shop answers by calling SelectSubSlot on each tab, which sets the highlight and
 * folds or unfolds the pages.
 */
namespace Veltrane.Client;

/// <summary>An entry of the shop's column. The pages of its type unfold below it.</summary>
public sealed class ZVCUIShopTab : Component
{
    const string SpriteBundle = "ab_ui_zvm_ui_shop_sprite";

    readonly List<ZVCUIShopTabSlot> m_lstSubSlot = [];
    ShopTabTemplet m_tabTemplet = null!;
    Action<TabId> dOnTabSelected = null!;
    bool m_bSubTabOpened;

    public ZVCUIComStateButton m_ctglTab = null!;
    public Image m_imgIcon = null!;
    public Image? m_imgBG;
    public Image? m_imgBGUnSelected;
    public Label m_lbRemainTime = null!;
    public Image m_imgRibbon = null!;
    public Label m_lbRibbon = null!;
    public ShopReddot m_Reddot = null!;

    public string m_eType => m_tabTemplet.TabType;

    public void SetData(ShopTabTemplet tabTemplet, Action<TabId> onTabSelected)
    {
        (m_tabTemplet, dOnTabSelected) = (tabTemplet, onTabSelected);
        ZVCUtil.SetBindFunction(m_ctglTab, OnClick);
        m_ctglTab.SetTitleText(tabTemplet.GetTabName());
        SetPicture(m_imgIcon, tabTemplet.m_TabImageSelect);
        SetPicture(m_imgBG, tabTemplet.m_ImgBGSelected);
        SetPicture(m_imgBGUnSelected, tabTemplet.m_ImgBGUnSelected);
        SetRibbon(tabTemplet.m_TagImage);
        SetTimeText();
    }

    public void AddSubSlot(ZVCUIShopTabSlot subSlot, ShopTabTemplet page)
    {
        subSlot.SetData(page, dOnTabSelected);
        m_lstSubSlot.Add(subSlot);
    }

    public void SetRedDot()
    {
        m_Reddot.SetData(m_tabTemplet.TabId);
        m_lstSubSlot.ForEach(static page => page.SetRedDot());
    }

    public void SelectSubSlot(ShopTabTemplet chosen, bool bAnimate)
    {
        // Count visits every page, and must, because OnSelected also sets each page's button; Any
        // would stop at the first match and leave later buttons stale. For the same reason it
        // stands before the comparison.
        var isSelected = m_lstSubSlot.Count(page => page.OnSelected(chosen)) > 0 || chosen == m_tabTemplet;
        m_ctglTab.Select(isSelected, bForce: true);
        Unfold(isSelected, bAnimate);
    }

    /// <summary>
    /// Folds or unfolds the pages without changing the chosen tab.
    /// </summary>
    public void ChangeSubTabState() => Unfold(!m_bSubTabOpened, bAnimate: true);

    protected override void OnFrame()
    {
        // Frames may run before SetData has supplied a templet.
        if (ShopClock.Ticks && m_tabTemplet is not null)
        {
            SetTimeText();
        }
    }

    static void SetPicture(Image? image, string name)
    {
        image?.Sprite =
            name.Length == 0 ? null : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ZVMAssetName.ParseBundleName(SpriteBundle, name));
        // An image without a sprite is switched off instead of being drawn empty. A layout that
        // lacks the image skips both assignments.
        image?.Enabled = image.Sprite is not null;
    }

    void SetRibbon(ShopItemRibbon ribbonType)
    {
        m_imgRibbon.Object.SetActive(ribbonType != ShopItemRibbon.None);
        m_imgRibbon.Color = ZVCShopManager.GetRibbonColor(ribbonType);
        m_lbRibbon.Text = ZVCShopManager.GetRibbonString(ribbonType);
    }

    void SetTimeText()
    {
        m_lbRemainTime.Object.SetActive(m_tabTemplet.HasDateLimit);
        if (m_tabTemplet.HasDateLimit)
        {
            var left = ZVCUtilString.GetRemainTimeString(m_tabTemplet.EventDateEndUtc, 1);
            m_lbRemainTime.Text = ZVCStringTable.GetString("SI_PF_REMAIN_TIME_LEFT_ONE_PARAM", left);
        }
    }

    void OnClick()
    {
        // A selected heading has no page of its own to show, so another click only folds or
        // unfolds. An unselected one goes to the shop, which resolves it to the first page left of
        // its type.
        if (m_ctglTab.IsSelected() && m_tabTemplet.m_ShopDisplay == ShopDisplayType.None)
        {
            ChangeSubTabState();
        }
        else
        {
            dOnTabSelected(m_tabTemplet.TabId);
        }
    }

    void Unfold(bool isOpen, bool bAnimate)
    {
        m_bSubTabOpened = isOpen;
        m_lstSubSlot.ForEach(page => page.OnActive(isOpen, bAnimate));
    }
}
