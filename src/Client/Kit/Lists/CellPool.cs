namespace Veltrane.Client;

/// <summary>Lends a looping list its cells: copies of one template, which are kept for the next entry that comes into view.</summary>
public sealed class CellPool<T>
    where T : Component
{
    readonly List<T> shown = [];
    readonly Stack<T> parked = [];

    /// <param name="init">Runs once for each new cell.</param>
    public CellPool(LoopingList list, T template, Action<T, int> fill, Action<T>? init = null)
    {
        list.GetCell = _ =>
        {
            if (!parked.TryPop(out var cell))
            {
                cell = template.Copy(list.Object);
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
            parked.Push(returned);
        };
        list.FillCell = (cell, index) => fill(cell.GetComponent<T>()!, index);
    }

    /// <summary>The cells in view, in no order.</summary>
    public IReadOnlyList<T> Shown => shown;
}
