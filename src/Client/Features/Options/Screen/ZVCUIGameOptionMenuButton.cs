/*
 * Drives the look of one tab and tells its owner when the tab is chosen. Init takes the present
 * colours as the unselected look and stores the selected ones. A change of the toggle then reaches
 * Select, which paints and, on selection only, runs the callback, while Show paints alone.
 */
namespace Veltrane.Client;

/// <summary>A tab of the options.</summary>
public sealed class ZVCUIGameOptionMenuButton : Component
{
    (Color Icon, Color Text, Color SubText) original;
    (Color Icon, Color Text, Color SubText) selected;
    OnSelected? dOnSelected;

    public ZVCUIComToggle m_Toggle = null!;
    public Image m_Icon = null!;
    public Label m_Text = null!;
    public Label? m_SubText;

    public delegate void OnSelected();

    public void Init(Color selectedIconColor, Color selectedTextColor, Color selectedSubTextColor, OnSelected onSelected)
    {
        // Must run while the controls still have their unselected colours, since Paint goes back
        // to these.
        original = (m_Icon.Color, m_Text.Color, m_SubText?.Color ?? default);
        (selected, dOnSelected) = ((selectedIconColor, selectedTextColor, selectedSubTextColor), onSelected);
        ZVCUtil.SetToggleValueChangedDelegate(m_Toggle, Select);
    }

    /// <summary>Changes the look without running any handler.</summary>
    public void Show(bool isSelected)
    {
        m_Toggle.Select(isSelected, bForce: true);
        Paint(isSelected);
    }

    void Select(bool bSelect)
    {
        Paint(bSelect);
        if (bSelect)
        {
            dOnSelected?.Invoke();
        }
    }

    void Paint(bool isSelected)
    {
        (m_Icon.Color, m_Text.Color, var subText) = isSelected ? selected : original;
        m_SubText?.Color = subText;
    }
}
