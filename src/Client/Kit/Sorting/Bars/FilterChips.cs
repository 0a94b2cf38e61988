namespace Veltrane.Client;

/// <summary>The chips of a filter popup. In the layout each row is named after its category, and each chip after its option.</summary>
public sealed class FilterChips<TCategory, TOption>
    where TCategory : struct, Enum
    where TOption : struct, Enum
{
    readonly List<(TCategory Category, SceneObject Row)> rows = [];
    readonly List<(TOption Option, ZVCUIComToggle Chip)> chips = [];
    HashSet<TOption> edited = [];

    /// <param name="changed">The player has put an option into the set or taken one out.</param>
    public FilterChips(SceneObject parent, Action changed)
    {
        rows.AddRange(parent.Children.Select(static row => (Enum.Parse<TCategory>(row.Name), row)));
        foreach (var chip in parent.GetComponentsBelow<ZVCUIComToggle>(withInactive: true))
        {
            var option = Enum.Parse<TOption>(chip.Object.Name);
            chips.Add((option, chip));
            chip.OnValueChanged.Add(isOn =>
            {
                _ = isOn ? edited.Add(option) : edited.Remove(option);
                changed();
            });
        }
    }

    public void Offer(HashSet<TCategory> categories) => rows.ForEach(each => each.Row.SetActive(categories.Contains(each.Category)));

    /// <summary>The chips show this very set, and change it.</summary>
    public void Edit(HashSet<TOption> options)
    {
        edited = options;
        chips.ForEach(each => each.Chip.Select(options.Contains(each.Option), bForce: true, bImmediate: true));
    }
}
