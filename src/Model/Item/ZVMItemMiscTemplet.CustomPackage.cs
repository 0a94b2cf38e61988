using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

public partial class ZVMItemMiscTemplet
{
    /// <summary>Whether the choice, an element's index for each group, is one that this package offers.</summary>
    public bool ValidateCustompackageSelection([NotNullWhen(true)] IReadOnlyList<int>? selectIndices) =>
        SelectCustomPackageElement(selectIndices, out _);

    /// <summary>The chosen elements in the order of the groups. A choice that fails later still gives those before it.</summary>
    public bool SelectCustomPackageElement(
        [NotNullWhen(true)] IReadOnlyList<int>? selectIndices,
        [NotNullWhen(true)] out List<ZVMCustomPackageElement>? elements
    )
    {
        elements = null;
        if (selectIndices is null || !IsCustomPackageItem || selectIndices.Count != customRewardTemplets.Count)
        {
            return false;
        }

        elements = new(customRewardTemplets.Count);
        foreach (var (group, index) in customRewardTemplets.Zip(selectIndices))
        {
            if (group.Get(index) is not { EnableByTag: true } element)
            {
                return false;
            }

            elements.Add(element);
        }

        return true;
    }
}
