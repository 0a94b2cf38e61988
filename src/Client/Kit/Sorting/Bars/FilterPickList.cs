/*
 * Shows whatever entries were handed over at the latest opening. The cell pool is made once, and
 * its callback reads the field when a cell is filled, so Open replaces the entries before it sizes
 * the list.
 */
namespace Veltrane.Client;

/// <summary>A list to pick one stat, set, skill or theme from.</summary>
public sealed class FilterPickList : Component
{
    /// <param name="Pick">Null where it cannot be picked.</param>
    public sealed record Entry(string Name, Sprite? Icon, bool IsMarked, Action? Pick);

    List<Entry> entries = [];

    public Label m_lbTitle = null!;
    public FittingPanel m_Panel = null!;
    public LoopingList m_List = null!;
    public FilterPickSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public void Open(string title, IEnumerable<Entry> offered, Action? close = null)
    {
        if (m_List.GetCell is null)
        {
            _ = new CellPool<FilterPickSlot>(m_List, m_pfbSlot, (slot, index) => slot.SetData(entries[index]));
        }

        entries = [.. offered];
        m_lbTitle.Text = title;
        // A caller that passes its own action must hide the list itself.
        ZVCUtil.SetBindFunction(m_btnClose, close ?? Close);
        m_Panel.Fit(entries.Count);
        m_List.TotalCount = entries.Count;
        m_List.JumpTo(0);
        Object.Show();
    }

    public void Close() => Object.Hide();
}
