/*
 * Lets the player pick one style from a menu that hangs on a toggle, and reports the choice
 * through a callback. Init wires the toggle and the menu to each other and has to run before the
 * toggle can open anything. SetFilterButtonList picks the styles to offer, and a click goes
 * through OnSelectFilter, which updates the display before it calls back.
 */
using static Veltrane.Model.ZVM_UNIT_STYLE_TYPE;

namespace Veltrane.Client;

/// <summary>A drop-down of the styles of units or of ships, for a list that is narrowed by style alone.</summary>
public sealed class ZVCUIComUnitFilterOptionList : Component
{
    /// <param name="type">NUST_INVALID: all.</param>
    public delegate void OnFilterOptionChange(ZVM_UNIT_STYLE_TYPE type);

    static readonly ZVM_UNIT_STYLE_TYPE[] lstUnitFilter = [NUST_INVALID, NUST_COUNTER, NUST_SOLDIER, NUST_MECHANIC];

    static readonly ZVM_UNIT_STYLE_TYPE[] lstShipFilter =
    [
        NUST_INVALID,
        NUST_SHIP_ASSAULT,
        NUST_SHIP_CRUISER,
        NUST_SHIP_HEAVY,
        NUST_SHIP_SPECIAL,
        NUST_SHIP_PATROL,
    ];

    ZVM_UNIT_STYLE_TYPE[] styles = lstUnitFilter;
    ZVM_UNIT_STYLE_TYPE chosen;
    OnFilterOptionChange? dOnFilterOptionChange;

    public ZVCUIComToggle m_tglFilterOption = null!;
    public SortMenu m_Menu = null!;

    public void Init(OnFilterOptionChange? onFilterOptionChange)
    {
        dOnFilterOptionChange = onFilterOptionChange;
        // However the menu closes, the toggle goes back to off; otherwise it would look open with
        // no menu below it.
        m_Menu.Closed = _ => m_tglFilterOption.Select(false, bForce: true);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglFilterOption, SetOpenFilterOption);
    }

    public void SetFilterButtonList(ZVM_UNIT_TYPE eType)
    {
        styles = eType == ZVM_UNIT_TYPE.NUT_SHIP ? lstShipFilter : lstUnitFilter;
        // A style of the old list may not exist in the new one, so the choice falls back to all.
        SetFilterState(NUST_INVALID);
    }

    /// <summary>Shows the filter's state without calling back.</summary>
    public void SetFilterState(ZVM_UNIT_STYLE_TYPE type)
    {
        chosen = type;
        m_tglFilterOption.SetTitleText(ZVCUnitSortSystem.GetFilterName(type));
        m_Menu.Close();
    }

    public void SetOpenFilterOption(bool bOpen)
    {
        if (!bOpen)
        {
            m_Menu.Close();
            return;
        }

        // Callers can also open the menu without a click on the toggle, so the toggle is set to
        // match here.
        m_tglFilterOption.Select(true, bForce: true);
        m_Menu.Open(
            from style in styles
            select new SortMenu.Order(style, ZVCUnitSortSystem.GetFilterName(style), style == chosen, () => OnSelectFilter(style))
        );
    }

    void OnSelectFilter(ZVM_UNIT_STYLE_TYPE type)
    {
        SetFilterState(type);
        dOnFilterOptionChange?.Invoke(type);
    }
}
