/*
 * Passes a click on to the owning dropdown: the value is set first, then closing the list destroys
 * this row.
 */
namespace Veltrane.Engine;

/// <summary>One option of an open dropdown.</summary>
sealed class DropdownRow : Component, IPointerClick
{
    public Dropdown? Owner { get; init; }

    public int Index { get; init; }

    public void OnPointerClick(PointerEventData eventData)
    {
        if (Owner is { } owner)
        {
            owner.Value = Index;
            owner.Close();
        }
    }
}
