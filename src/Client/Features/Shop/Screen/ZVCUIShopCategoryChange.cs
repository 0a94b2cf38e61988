/*
 * Shows and hides the department buttons laid over the shop; a slot reports its choice through the
 * callback given to Init, and the shop's ChangeCategory closes the overlay.
 */
namespace Veltrane.Client;

/// <summary>The choice of a department, laid over the shop.</summary>
public sealed class ZVCUIShopCategoryChange : Component
{
    public List<ZVCUIComStateButton> m_lstClose = null!;
    public List<ZVCUIShopCategoryChangeSlot> m_lstSlot = null!;

    public void Init(Action<ZVCShopManager.ShopTabCategory> onSelectCategory)
    {
        m_lstSlot.ForEach(slot => slot.Init(onSelectCategory));
        m_lstClose.ForEach(button => ZVCUtil.SetBindFunction(button, Close));
    }

    public void Open()
    {
        Object.Show();
        // Init sets no red dots, so each opening reads them afresh.
        m_lstSlot.ForEach(static slot => slot.CheckReddot());
    }

    public void Close() => Object.Hide();
}
