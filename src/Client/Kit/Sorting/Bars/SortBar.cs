namespace Veltrane.Client;

/// <summary>The widgets above a list: its order, the direction, and its filter. What they do is for the owner to say.</summary>
public sealed class SortBar : Component
{
    public Label m_lbSortType = null!;
    public ZVCUIComToggle m_cbtnSortTypeMenu = null!;
    public ZVCUIComToggle m_ctgDescending = null!;
    public ZVCUIComStateButton m_btnFilterOption = null!;

    /// <summary>Lies over the filter button while a filter is in force.</summary>
    public SceneObject m_objFilterSelected = null!;

    /// <summary>Marks an order that the player has just picked.</summary>
    public SceneObject m_objSortSelect = null!;

    public SortMenu m_Menu = null!;

    public void Init(Action openMenu, Action turn, Action openFilter)
    {
        m_Menu.Closed = isPicked =>
        {
            m_cbtnSortTypeMenu.Select(false, bForce: true, bImmediate: true);
            m_objSortSelect.SetActive(isPicked);
        };
        ZVCUtil.SetToggleValueChangedDelegate(m_cbtnSortTypeMenu, isOn => (isOn ? openMenu : m_Menu.Close)());
        ZVCUtil.SetToggleValueChangedDelegate(m_ctgDescending, _ => turn());
        ZVCUtil.SetBindFunction(m_btnFilterOption, openFilter);
        m_Menu.Close();
    }

    public void Show(string order, bool isDescending, bool isFiltered)
    {
        m_lbSortType.Text = order;
        m_ctgDescending.Select(isDescending, bForce: true, bImmediate: true);
        m_objFilterSelected.SetActive(isFiltered);
    }
}
