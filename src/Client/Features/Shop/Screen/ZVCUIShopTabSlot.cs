/*
 * Shows one page below a tab and slides it by changing its height. OnActive sets the goal in
 * isOpen, and OnFrame moves Height towards it until the slot is full or hidden.
 */
namespace Veltrane.Client;

/// <summary>A page below a tab, which slides open and shut.</summary>
public sealed class ZVCUIShopTabSlot : Component
{
    ShopTabTemplet m_tabTemplet = null!;
    bool isOpen;

    public ZVCUIComStateButton m_btnContent = null!;
    public Image m_imgSelected = null!;
    public Image m_imgSpecialBG = null!;
    public ShopReddot m_Reddot = null!;
    public float m_fMaxHeight = 52;

    /// <summary>Height per second.</summary>
    public float fActiveSpeed = 300;

    float Height
    {
        get => Object.SizeDelta.Y;
        set
        {
            Object.SizeDelta = Object.SizeDelta with { Y = Math.Clamp(value, 0, m_fMaxHeight) };
            // Reads isOpen, so that must be set before Height. An opening slot is active even at
            // height 0; a closing one is hidden once the value reaches 0 or less.
            Object.SetActive(isOpen || value > 0);
        }
    }

    public void SetData(ShopTabTemplet shopTabTemplet, Action<TabId> clicked)
    {
        m_tabTemplet = shopTabTemplet;
        m_btnContent.SetTitleText(shopTabTemplet.GetTabName());
        ZVCUtil.SetBindFunction(m_btnContent, () => clicked(shopTabTemplet.TabId));
        m_imgSpecialBG.Object.SetActive(shopTabTemplet.m_SpecialColorCode.Length > 0);
        if (m_imgSpecialBG.Object.ActiveSelf)
        {
            m_imgSelected.Color = ZVCUtil.GetColor("#" + shopTabTemplet.m_SpecialColorCode.TrimStart('#'));
            // Takes the special colour but keeps the background's own transparency.
            m_imgSpecialBG.Color = m_imgSelected.Color with { A = m_imgSpecialBG.Color.A };
        }

        Height = 0;
    }

    public void SetRedDot() => m_Reddot.SetData(m_tabTemplet.TabId);

    public bool OnSelected(ShopTabTemplet chosen)
    {
        m_btnContent.Select(chosen == m_tabTemplet, bForce: true);
        return chosen == m_tabTemplet;
    }

    public void OnActive(bool Active, bool bAnimate)
    {
        // A page whose time is over stays shut even when its tab unfolds.
        isOpen = Active && ShopCustomer.IsOpen(m_tabTemplet);
        Height =
            bAnimate ? Height
            : isOpen ? m_fMaxHeight
            : 0;
    }

    protected override void OnFrame()
    {
        if (!isOpen || Height < m_fMaxHeight)
        {
            // At 300 per second a height of 52 takes about 0.17 seconds; the setter clamps any
            // overshoot.
            Height += (isOpen ? 1 : -1) * fActiveSpeed * Time.Delta;
        }
    }
}
