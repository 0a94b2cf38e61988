namespace Veltrane.Client;

/// <summary>For lists short enough to have an object for every entry; long ones take a <see cref="CellPool{T}"/>.</summary>
public static class CopyLists
{
    /// <summary>Shows a row for each entry and hides those that are left. What each row shows is up to the loop over the pairs.</summary>
    public static IEnumerable<(TRow, TEntry)> ShowFor<TRow, TEntry>(this IReadOnlyList<TRow> rows, IReadOnlyCollection<TEntry> entries)
        where TRow : Component
    {
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Object.SetActive(i < entries.Count);
        }

        return rows.Zip(entries);
    }

    /// <summary>The same, with as many copies of the template as there are entries.</summary>
    public static IEnumerable<(TRow, TEntry)> ShowCopies<TRow, TEntry>(
        this List<TRow> copies,
        IReadOnlyCollection<TEntry> entries,
        TRow template,
        SceneObject parent,
        Action<TRow>? init = null
    )
        where TRow : Component
    {
        copies.ShowCopies(entries.Count, template, parent, init);
        return copies.Zip(entries);
    }

    /// <summary>Copies the template until the list has that many, and shows just so many.</summary>
    public static void ShowCopies<T>(this List<T> copies, int count, T template, SceneObject parent, Action<T>? init = null)
        where T : Component
    {
        while (copies.Count < count)
        {
            copies.Add(template.Copy(parent));
            init?.Invoke(copies[^1]);
        }

        foreach (var (i, copy) in copies.Index())
        {
            copy.Object.SetActive(i < count);
        }
    }
}
