namespace Veltrane.Client;

/// <summary>A popup that edits a list's set of filter options in place. Every change counts at once; OK only closes.</summary>
public abstract class OptionFilterPopup<T, TGroup, TOption> : Popup<T>
    where T : OptionFilterPopup<T, TGroup, TOption>
    where TGroup : notnull
    where TOption : struct, Enum
{
    readonly Dictionary<TGroup, FilterRow> rows = [];
    Action? onChanged;

    public FilterPanel m_Panel = null!;

    protected Dictionary<TOption, ZVCUIComToggle> Chips { get; } = [];

    protected HashSet<TOption> Chosen { get; private set; } = [];

    protected override void InitUI()
    {
        m_Panel.Init(Close, OnClickReset);
        AddRows();
        Object.Hide();
    }

    protected abstract void AddRows();

    /// <param name="options">With the key of each one's text, or with a text that is the same in all languages.</param>
    protected FilterRow AddRow(TGroup group, string captionKey, params (TOption Option, string Text)[] options)
    {
        var row = rows[group] = m_Panel.AddRow(captionKey);
        foreach (var (option, text) in options)
        {
            Chips[option] = row.AddChip(
                ZVCStringTable.CheckExistString(text) ? ZVCStringTable.GetString(text) : text,
                isOn => Choose(option, isOn)
            );
        }

        return row;
    }

    protected void Show(IEnumerable<TGroup>? groups, HashSet<TOption> chosen, Action changed)
    {
        (Chosen, onChanged) = (chosen, changed);
        foreach (var (group, row) in rows)
        {
            row.Object.SetActive(groups?.Contains(group) == true);
        }

        ShowChoices();
        UIOpened();
    }

    protected virtual void ShowChoices()
    {
        foreach (var (option, chip) in Chips)
        {
            chip.Select(Chosen.Contains(option), bForce: true, bImmediate: true);
        }
    }

    protected virtual void Choose(TOption option, bool isOn)
    {
        _ = isOn ? Chosen.Add(option) : Chosen.Remove(option);
        Report();
    }

    protected virtual void OnClickReset()
    {
        Chosen.Clear();
        Report();
    }

    void Report()
    {
        ShowChoices();
        onChanged?.Invoke();
    }
}
