/*
 * Fills the furniture, decoration and theme tabs and follows the choice made in them.
 * BuildFunitureList divides the items into two lists, SelectTab wraps the one for its tab in a
 * sort system or takes the themes, and ShowList gives the scroll list its length. Cells are filled
 * by index, so m_eCurrentCategory and the list behind it have to be set before ShowList runs. A
 * click comes in through OnSlotSelected and ends in ShowSelection, which keeps cells, preview and
 * install button in step.
 */
using static Veltrane.Client.ZVCMiscSortSystem;

namespace Veltrane.Client;

// What the three tabs list, in which order, and which entry is chosen.
public sealed partial class ZVCUIPopupOfficeInteriorSelect
{
    readonly List<ZVMOfficeInteriorTemplet> m_lstFuniture = [];
    readonly List<ZVMOfficeInteriorTemplet> m_lstDecoration = [];

    /// <summary>Made when the tab is first shown.</summary>
    List<ZVMOfficeThemePresetTemplet>? m_lstThemePreset;

    Category m_eCurrentCategory = Category.FURNITURE;

    /// <summary>None on the themes' tab. The next tab takes over what the player has chosen here.</summary>
    ZVCMiscSortSystem? m_ssActive;

    /// <summary>
    /// Shared by the furniture and decoration tabs; -1 stands for no choice, here and for themes.
    /// </summary>
    int m_SelectedFunitureID = -1;
    int m_SelectedThemeID = -1;

    public ZVCUIComToggle m_tglTabFuniture = null!;
    public ZVCUIComToggle m_tglTabBackground = null!;
    public ZVCUIComToggle m_tglTabThemePreset = null!;
    public ZVCUIComMiscSortOptions? m_SortOptions;
    public ZVCUIComOfficeFurniturePreview m_Preview = null!;
    public ZVCUIComOfficeInteriorDetail m_Detail = null!;
    public ZVCUIComOfficeInteriorInteractionBubble m_Bubble = null!;

    public enum Category
    {
        /// <summary>Floors, walls and views.</summary>
        DECO,
        FURNITURE,
        THEME,
    }

    static long CountOwned(ZVMItemMiscTemplet item) => Office?.GetInteriorCount(item.Key) ?? 0;

    void BindTab(ZVCUIComToggle toggle, Category category) =>
        ZVCUtil.SetToggleValueChangedDelegate(
            toggle,
            isOn =>
            {
                // The handler hears of both directions; reacting to a toggle that goes off would
                // bring back the tab being left.
                if (isOn)
                {
                    SelectTab(category);
                }
            }
        );

    void BuildFunitureList()
    {
        m_lstFuniture.Clear();
        m_lstDecoration.Clear();
        // The list view shows what it was given, whether owned or not; the storeroom shows held
        // ids with a count other than 0.
        var ids =
            m_eMode == Mode.Listview
                ? m_dicFurnitureListView.Where(static entry => entry.Value != 0).Select(static entry => entry.Key)
                : (Office?.GetAllInteriorData() ?? [])
                    .Select(static held => held.itemId)
                    .Where(static id => Office?.GetInteriorCount(id) is not 0);
        // Ids without a templet drop out at OfType. Whatever is not FURNITURE goes to the
        // decoration list.
        foreach (var row in ids.Select(ZVMOfficeInteriorTemplet.Find).OfType<ZVMOfficeInteriorTemplet>())
        {
            (row.InteriorCategory == InteriorCategory.FURNITURE ? m_lstFuniture : m_lstDecoration).Add(row);
        }
    }

    void SelectTab(Category category)
    {
        m_eCurrentCategory = category;
        var toggle = category switch
        {
            Category.THEME => m_tglTabThemePreset,
            Category.DECO => m_tglTabBackground,
            _ => m_tglTabFuniture,
        };
        toggle.Select(true, bForce: true, bImmediate: true);
        m_SortOptions?.Object.SetActive(category != Category.THEME);
        if (category == Category.THEME)
        {
            m_ssActive = null;
            // Kept while the popup is open; CloseInternal drops it, so the next opening looks at
            // the player's stock anew.
            m_lstThemePreset ??= MakeThemePresetList();
            ShowList(m_lstThemePreset.Count, bResetScroll: true);
            OnSelectTheme(-1);
            return;
        }

        // The options come from the tab before if it had a sort system; after the themes' tab or
        // at the opening of a list view there is none, and filter and sort begin at their
        // defaults.
        m_ssActive = new(
            ZVCScenManager.CurrentUserData(),
            category == Category.FURNITURE ? m_lstFuniture : m_lstDecoration,
            m_ssActive?.Options ?? new() { setFilterOption = [], lstSortOption = GetDefaultInteriorSortList() }
        );
        m_SortOptions?.RegisterCategories(GetDefaultInteriorFilterCategory(), GetDefaultInteriorSortCategory());
        m_SortOptions?.RegisterMiscSort(m_ssActive);
        m_SortOptions?.ResetUI();
        m_ssActive.FilterList(m_ssActive.FilterSet);
        // Forced, because -1 may already be stored while preview and button still show a theme.
        OnSelectFuniture(-1, bForce: true);
        OnSorted(bResetScroll: true);
    }

    /// <summary>Those that the player has something of, unless the row wants to be seen by everybody.</summary>
    static List<ZVMOfficeThemePresetTemplet> MakeThemePresetList() =>
        [
            .. ZVMTempletContainer<ZVMOfficeThemePresetTemplet>.Values.Where(static theme =>
                theme.EnableByTag
                && (theme.AlwaysAppearOnList || theme.AllInteriors.Any(static piece => Office?.GetInteriorCount(piece) > 0))
            ),
        ];

    /// <summary>
    /// Also the callback that m_SortOptions gets in InitUI, because a new filter can change the
    /// length of the list.
    /// </summary>
    void OnSorted(bool bResetScroll) => ShowList(m_ssActive?.SortedMiscList.Count ?? 0, bResetScroll);

    void ShowList(int count, bool bResetScroll)
    {
        m_objEmptyList.SetActive(count == 0);
        m_ScrollRect.Show(count, bResetScroll);
    }

    void OnSlotSelected(ZVCUISlot.SlotData? slotData, bool bLocked)
    {
        if (bLocked || slotData is null)
        {
            return;
        }

        if (m_eCurrentCategory == Category.THEME)
        {
            OnSelectTheme(slotData.ID);
        }
        else
        {
            OnSelectFuniture(slotData.ID, bForce: false);
        }
    }

    void OnSelectFuniture(int id, bool bForce)
    {
        if (id == m_SelectedFunitureID && !bForce)
        {
            return;
        }

        m_SelectedFunitureID = id;
        var row = ZVMItemMiscTemplet.FindInterior(id);
        ShowSelection(id, row is not null);
        m_Detail.SetData(row);
        m_Bubble.SetData(row);
        if (row is not null)
        {
            m_Preview.SetData(row);
        }
    }

    void OnSelectTheme(int id)
    {
        m_SelectedThemeID = id;
        var theme = ZVMOfficeThemePresetTemplet.Find(id);
        ShowSelection(id, theme is not null);
        m_Detail.Object.Hide();
        m_Bubble.Object.Hide();
        m_Preview.SetData(theme);
    }

    void ShowSelection(int id, bool exists)
    {
        m_objNoneSelected.SetActive(!exists);
        m_Preview.Object.SetActive(exists);
        m_csbtnInstall.SetLock(!exists);
        foreach (var cell in cells?.Shown ?? [])
        {
            // exists is tested too, so an id without a row, such as -1, marks no cell.
            cell.SetSelected(exists && cell.GetSlotData()?.ID == id);
        }
    }
}
