/*
 * Straightens a path that the search has found, and keeps the cells that the search has yet to
 * visit in order. SmoothenPath follows the path from an anchor and keeps a cell only where
 * Walkable finds no free line from the anchor to the cell after it. PriorityQueue is a sorted
 * linked list whose head is the cell that Search looks at next.
 */
namespace Veltrane.Client;

// Straight lines in place of steps.
public sealed partial class ZVCAStar
{
    /// <summary>Whether the straight line crosses free cells only.</summary>
    public bool Walkable(OfficeFloorPosition start, OfficeFloorPosition end)
    {
        var (left, right) = start.x <= end.x ? (start, end) : (end, start);
        // A vertical line has no slope and would divide by zero; its rows come straight from its
        // two ends.
        var slope = left.x == right.x ? 0 : (right.y - left.y) / (float)(right.x - left.x);
        for (var x = left.x; x <= right.x; x++)
        {
            // All rows that the line touches within this column.
            var (from, to) = left.x == right.x ? (left.y, right.y) : (RowAt(x - 0.5f), RowAt(x + 0.5f));
            // From (0, 0) to (2, 1) the slope is 0.5, and column 1 spans RowAt(0.5) = 0 to
            // RowAt(1.5) = 1, so both of its cells must be free.
            for (var y = Math.Min(from, to); y <= Math.Max(from, to); y++)
            {
                if (map[x, y] != 0)
                {
                    return false;
                }
            }
        }

        return true;

        // The clamp keeps the half column beyond either end from adding rows.
        int RowAt(float x) => (int)MathF.Floor(left.y + (slope * (Math.Clamp(x, left.x, right.x) - left.x)) + 0.5f);
    }

    List<OfficeFloorPosition> SmoothenPath(List<OfficeFloorPosition> path)
    {
        if (path.Count < 3)
        {
            return path;
        }

        var (anchor, smooth) = (path[0], new List<OfficeFloorPosition>());
        for (var i = 1; i < path.Count; i++)
        {
            // The last cell is always kept, and testing for it first keeps path[i + 1] within the
            // list.
            if (i == path.Count - 1 || !Walkable(anchor, path[i + 1]))
            {
                anchor = path[i];
                smooth.Add(anchor);
            }
        }

        return smooth;
    }

    /// <summary>Of equal priorities the latest comes out first.</summary>
    sealed class PriorityQueue<T>
    {
        readonly LinkedList<(T Item, float Priority)> elements = [];

        public int Count => elements.Count;

        public void Enqueue(T item, float priority)
        {
            var before = elements.Last;
            while (before is not null && before.Value.Priority >= priority)
            {
                before = before.Previous;
            }

            if (before is null)
            {
                elements.AddFirst((item, priority));
            }
            else
            {
                elements.AddAfter(before, (item, priority));
            }
        }

        public T Dequeue()
        {
            // Needs at least one element, so Search tests Count before it calls this.
            var first = elements.First!.Value.Item;
            elements.RemoveFirst();
            return first;
        }
    }
}
