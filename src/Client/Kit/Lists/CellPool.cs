namespace Veltrane.Client;

/// <summary>Lends a looping list its cells: copies of a template, which are kept for the next entry that comes into view.</summary>
public sealed class CellPool<T>
    where T : Component
{
    readonly List<T> shown = [];

    /// <summary>The spare cells of each template. A copy shares those of its template.</summary>
    readonly Dictionary<T, Stack<T>> parking = [];

    /// <param name="init">Runs once for each new cell.</param>
    public CellPool(LoopingList list, T template, Action<T, int> fill, Action<T>? init = null)
        : this(list, () => template, fill, init) { }

    /// <summary>For a list that shows now one kind of cell and now another.</summary>
    public CellPool(LoopingList list, Func<T> currentTemplate, Action<T, int> fill, Action<T>? init = null)
    {
        list.GetCell = _ =>
        {
            var template = currentTemplate();
            var parked = parking.GetValueOrDefault(template) ?? (parking[template] = []);
            if (!parked.TryPop(out var cell))
            {
                cell = template.Copy(list.Object);
                parking[cell] = parked;
                init?.Invoke(cell);
            }

            shown.Add(cell);
            return cell.Object;
        };
        list.ReturnCell = cell =>
        {
            var returned = cell.GetComponent<T>()!;
            cell.Hide();
            cell.SetParent(list.Object);
            shown.Remove(returned);
            parking[returned].Push(returned);
        };
        list.FillCell = (cell, index) => fill(cell.GetComponent<T>()!, index);
    }

    /// <summary>The cells in view, in no order.</summary>
    public IReadOnlyList<T> Shown => shown;
}
