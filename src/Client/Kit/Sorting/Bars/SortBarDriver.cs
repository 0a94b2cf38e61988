namespace Veltrane.Client;

/// <summary>Joins a <see cref="SortBar"/> to one kind of list. The list keeps order and filter; this changes them and tells the screen.</summary>
public abstract class SortBarDriver : Component
{
    /// <param name="bResetScroll">The filter has changed, not the order.</param>
    public delegate void OnSorted(bool bResetScroll);

    OnSorted? dOnSorted;

    public SortBar m_Bar = null!;

    public void Init(OnSorted? onSorted)
    {
        dOnSorted = onSorted;
        m_Bar.Init(OnSortMenuOpen, OnCheckAscend, OnClickFilterBtn);
    }

    /// <summary>Closes the menu and shows how the list stands, without telling the screen.</summary>
    public virtual void ResetUI()
    {
        m_Bar.m_Menu.Close();
        SetUIByCurrentSortSystem();
    }

    protected abstract void SetUIByCurrentSortSystem();

    protected abstract void OnSortMenuOpen();

    protected abstract void OnCheckAscend();

    protected abstract void OnClickFilterBtn();

    protected void ProcessUIFromCurrentDisplayedSortData(bool bResetScroll)
    {
        SetUIByCurrentSortSystem();
        dOnSorted?.Invoke(bResetScroll);
    }
}
