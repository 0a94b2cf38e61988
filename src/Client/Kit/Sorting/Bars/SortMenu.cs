namespace Veltrane.Client;

/// <summary>The orders that a list offers, dropping down below its sort button. A click beside it closes it, and so does the back button.</summary>
public sealed class SortMenu : Component
{
    /// <param name="Id">The name of its row's object, by which lessons point at it.</param>
    public sealed record Order(Enum Id, string Name, bool IsChosen, Action Choose);

    readonly List<ZVCUIComToggle> rows = [];

    public ZVCUIComToggle m_pfbRow = null!;
    public SceneObject m_objRows = null!;
    public PointerTriggers m_etOutside = null!;

    /// <summary>For the switch that opened the menu; told whether an order was picked.</summary>
    [NotInLayout]
    public Action<bool>? Closed { get; set; }

    public void Open(IEnumerable<Order> offered)
    {
        List<Order> orders = [.. offered];
        foreach (var (row, order) in rows.ShowCopies(orders, m_pfbRow, m_objRows))
        {
            row.Object.Name = order.Id.ToString();
            row.SetTitleText(order.Name);
            row.Select(order.IsChosen, bForce: true, bImmediate: true);
            ZVCUtil.SetToggleValueChangedDelegate(row, _ => Choose(order));
        }

        ZVCUtil.SetEventTriggerDelegate(m_etOutside, Close);
        Object.Show();
    }

    public void Close()
    {
        Object.Hide();
        Closed?.Invoke(false);
    }

    protected override void OnActivated() => ZVCUIManager.CloseMenu = Close;

    protected override void OnDeactivated()
    {
        if (ZVCUIManager.CloseMenu == Close)
        {
            ZVCUIManager.CloseMenu = null;
        }
    }

    void Choose(Order order)
    {
        Object.Hide();
        order.Choose();
        Closed?.Invoke(true);
    }
}
