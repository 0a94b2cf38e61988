namespace Veltrane.Client;

/// <summary>How many to buy: by two buttons that repeat while held, their keys, or the wheel over its popup.</summary>
public sealed class BuyCountSelector : Component
{
    int m_iMaxBuyCount = 1;
    bool m_bUseMinusToMax;
    Action? onChanged;

    public ZVCUIComStateButton m_btnBuyCountMinus = null!;
    public ZVCUIComStateButton m_btnBuyCountPlus = null!;
    public Label m_lbBuyCount = null!;

    /// <summary>By how many a button counts once it has been held for long.</summary>
    public int FastStep = 5;

    public int Count { get; private set; } = 1;

    public void Init(ZVCUIBase popup, Action changed)
    {
        onChanged = changed;
        Bind(m_btnBuyCountMinus, -1, HotkeyEventType.Minus);
        Bind(m_btnBuyCountPlus, 1, HotkeyEventType.Plus);

        void Bind(ZVCUIComStateButton button, int step, HotkeyEventType key)
        {
            button.BindStep(() => SetCount(Count + step), () => OnClick(step));
            button.SetHotkey(key, popup, bUpDownEvent: true);
            (button.m_fPressGapMax, button.m_iFastRepeatValue) = (0.35f, FastStep);
        }
    }

    /// <summary>Begins at one, and goes as far as the stock and the player's means.</summary>
    public void Reset(ShopItemTemplet product, bool canChange)
    {
        var (user, left) = (ZVCScenManager.CurrentUserData(), ZVCShopManager.GetBuyCountLeft(product.m_ProductID));
        var most = canChange ? Math.Min(left < 0 ? int.MaxValue : left, ShopCustomer.MostAtOnce) : 1;
        m_iMaxBuyCount = Math.Max(
            1,
            Enumerable.Range(1, most).TakeWhile(count => user?.HaveEnoughResourceToBuy(product, count) == true).Count()
        );

        // One slip must not offer all of a precious currency.
        m_bUseMinusToMax = left > 0 || product.m_PriceItemID is not (ZVMMain.IMI_QUARTZ or ZVMMain.IMI_PACKAGE_MEDAL);
        Object.SetActive(canChange);
        SetCount(1);
    }

    public void Turn(int steps) => SetCount(Count + steps);

    void OnClick(int step) => SetCount(Count + step < 1 && m_bUseMinusToMax ? m_iMaxBuyCount : Count + step);

    void SetCount(int count)
    {
        Count = Math.Clamp(count, 1, m_iMaxBuyCount);
        m_lbBuyCount.Text = $"{Count:N0}";
        onChanged?.Invoke();
    }
}
