/*
 * Makes a row's chips by copying one template into the chip holder; each copy reports its toggle
 * to the delegate the caller passed.
 */
namespace Veltrane.Client;

/// <summary>The options of one kind in a filter popup.</summary>
public sealed class FilterRow : Component
{
    public Label m_lbCaption = null!;
    public SceneObject m_objChips = null!;
    public FilterChip m_pfbChip = null!;

    public FilterChip AddChip(string name, Action<bool> onChanged)
    {
        var chip = m_pfbChip.Copy(m_objChips);
        chip.Object.Name = name;
        ZVCUtil.SetToggleValueChangedDelegate(chip.m_Toggle, onChanged);
        return chip;
    }
}
