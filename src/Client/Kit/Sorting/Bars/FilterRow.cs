namespace Veltrane.Client;

/// <summary>The options of one kind in a filter popup.</summary>
public sealed class FilterRow : Component
{
    public Label m_lbCaption = null!;
    public SceneObject m_objChips = null!;
    public ZVCUIComToggle m_pfbChip = null!;

    public ZVCUIComToggle AddChip(string text, Action<bool> onChanged)
    {
        var chip = m_pfbChip.Copy(m_objChips);
        chip.SetTitleText(text);
        ZVCUtil.SetToggleValueChangedDelegate(chip, onChanged);
        return chip;
    }
}
