namespace Veltrane.Client;

/// <summary>The root of an event's page. Which parts the page has, its layout says: they are components of the same object.</summary>
public sealed class ZVCUIEventSubUI : Component
{
    readonly List<ZVCUIEventSubUIBase> m_listSubUI = [];

    public void Init()
    {
        m_listSubUI.AddRange(Object.Components.OfType<ZVCUIEventSubUIBase>());
        m_listSubUI.ForEach(static part => part.Init());
    }

    public void Open(ZVMEventTabTemplet tab) => m_listSubUI.ForEach(part => part.Open(tab));

    /// <summary>The event may have come round again while its page was kept, so the dates are told anew.</summary>
    public void Refresh() =>
        m_listSubUI.ForEach(static part =>
        {
            part.SetDateLimit();
            part.Refresh();
        });

    public void Close() => m_listSubUI.ForEach(static part => part.Close());

    public void Hide() => m_listSubUI.ForEach(static part => part.Hide());

    public void UnHide() => m_listSubUI.ForEach(static part => part.UnHide());

    /// <summary>True if a part had a use for the key. All parts hear it.</summary>
    public bool OnBackButton() => m_listSubUI.Count(static part => part.OnBackButton()) > 0;

    public void OnInventoryChange(ZVMItemMiscData itemData) => m_listSubUI.ForEach(part => part.OnInventoryChange(itemData));

    public IEnumerable<T> GetSubUIs<T>()
        where T : ZVCUIEventSubUIBase => m_listSubUI.OfType<T>();
}
