namespace Veltrane.Client;

/// <summary>The widgets above a list of items: its order, the direction, and its filter. What they do is for the owner to say.</summary>
public sealed class SortBar : Component
{
    public ZVCUIComToggle m_cbtnSortTypeMenu = null!;
    public Label m_lbSortType = null!;
    public ZVCUIComToggle m_ctgDescending = null!;
    public ZVCUIComStateButton m_btnFilterOption = null!;
    public SceneObject m_objFilterSelected = null!;
    public SortMenu m_Menu = null!;

    public void Init(Action openMenu, Action turn, Action openFilter)
    {
        m_Menu.Opener = m_cbtnSortTypeMenu;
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
        m_Menu.Close();
    }
}
