namespace Veltrane.Client;

/// <summary>A popup that edits a list's set of filter options in place. Every change counts at once; OK only closes.</summary>
public abstract class OptionFilterPopup<T, TGroup, TOption> : Popup<T>
    where T : OptionFilterPopup<T, TGroup, TOption>
    where TGroup : notnull
    where TOption : struct, Enum
{
    readonly List<(TGroup Group, FilterRow Row, TOption[] Options, Action<FilterRow> AddChips)> rows = [];
    Action? onChanged;

    public FilterPanel m_Panel = null!;

    /// <summary>Lies over the rows while a stat, set or skill is picked.</summary>
    public FilterPickList? m_subFilter;

    public override string MenuName => "필 터";

    protected Dictionary<TOption, FilterChip> Chips { get; } = [];

    protected HashSet<TOption> Chosen { get; private set; } = [];

    public override void OnBackButton()
    {
        if (m_subFilter is { Object.ActiveSelf: true })
        {
            m_subFilter.Close();
        }
        else
        {
            base.OnBackButton();
        }
    }

    protected override void InitUI()
    {
        m_Panel.Init(Close, OnClickReset);
        AddRows();
    }

    protected abstract void AddRows();

    /// <summary>A row gets its chips when it is first offered.</summary>
    /// <param name="options">With the key of each one's text, or with a text that is the same in all languages.</param>
    protected void AddRow(TGroup group, string captionKey, params (TOption Option, string Text)[] options) =>
        AddRow(
            group,
            captionKey,
            [.. options.Select(static each => each.Option)],
            row =>
            {
                foreach (var (option, text) in options)
                {
                    Chips[option] = row.AddChip(option.ToString(), isOn => Choose(option, isOn));
                    Chips[option].SetData(ZVCStringTable.CheckExistString(text) ? ZVCStringTable.GetString(text) : text);
                }
            }
        );

    protected void AddRow(TGroup group, string captionKey, TOption[] options, Action<FilterRow> addChips) =>
        rows.Add((group, m_Panel.AddRow(captionKey), options, addChips));

    protected void AddGrades(TGroup group, TOption ssr, TOption sr, TOption r, TOption n) =>
        AddRow(group, "SI_DP_SORT_RARITY", (ssr, "SSR"), (sr, "SR"), (r, "R"), (n, "N"));

    /// <param name="canFind">Options that could only empty the list are locked, and a row of nothing else is left out.</param>
    protected void Show(IEnumerable<TGroup>? groups, HashSet<TOption> chosen, Func<TOption, bool> canFind, Action changed)
    {
        (Chosen, onChanged) = (chosen, changed);
        m_subFilter?.Close();
        var locked = new List<TOption>();
        foreach (var (group, row, options, addChips) in rows)
        {
            var isAsked = groups?.Contains(group) == true;
            List<TOption> useless = isAsked ? [.. options.Where(option => !chosen.Contains(option) && !canFind(option))] : [];
            row.Object.SetActive(isAsked && (options.Length == 0 || useless.Count < options.Length));
            if (row.Object.ActiveSelf && row.m_objChips.Children.Count == 0)
            {
                addChips(row);
            }

            locked.AddRange(row.Object.ActiveSelf ? useless : []);
        }

        // A locked chip would keep the mark of the last list.
        foreach (var chip in Chips.Values)
        {
            chip.m_Toggle.UnLock();
        }

        ShowChoices();
        locked.ForEach(option => Chips[option].m_Toggle.Lock());
        UIOpened();
    }

    protected virtual void ShowChoices()
    {
        foreach (var (option, chip) in Chips)
        {
            chip.Mark(Chosen.Contains(option));
        }
    }

    protected virtual void Choose(TOption option, bool isOn)
    {
        _ = isOn ? Chosen.Add(option) : Chosen.Remove(option);
        Report();
    }

    protected virtual bool OutlastsReset(TOption option) => false;

    protected virtual void OnClickReset()
    {
        m_subFilter?.Close();
        Chosen.RemoveWhere(option => !OutlastsReset(option));
        Report();
    }

    void Report()
    {
        ShowChoices();
        onChanged?.Invoke();
    }
}
