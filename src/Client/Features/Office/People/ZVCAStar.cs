namespace Veltrane.Client;

/// <summary>A way across the floor of a room, around all that stands there. The search is done once it is made.</summary>
public sealed partial class ZVCAStar
{
    /// <summary>Steps to the neighbouring cells, the straight ones first.</summary>
    static readonly (int X, int Y)[] Steps = [(0, 1), (1, 0), (0, -1), (-1, 0), (-1, 1), (1, 1), (1, -1), (-1, -1)];

    readonly Dictionary<OfficeFloorPosition, OfficeFloorPosition> cameFrom = [];
    readonly Dictionary<OfficeFloorPosition, float> costSoFar = [];
    readonly OfficeFloorPosition start;
    readonly OfficeFloorPosition goal;
    readonly (int X, int Y) size;
    readonly long[,] map;

    /// <param name="map">0 where one can walk.</param>
    public ZVCAStar(long[,] map, OfficeFloorPosition startPos, OfficeFloorPosition endPos)
    {
        this.map = map;
        var all = (map.GetLength(0), map.GetLength(1));
        if (!IsFree(startPos, all) || !IsFree(endPos, all))
        {
            return;
        }

        (size, start, goal) = (all, startPos, endPos);
        Search();
    }

    /// <summary>A diagonal step costs 1.4.</summary>
    public static float CalcSimpleCost(OfficeFloorPosition pos1, OfficeFloorPosition pos2)
    {
        var (x, y) = (Math.Abs(pos1.x - pos2.x), Math.Abs(pos1.y - pos2.y));
        return Math.Max(x, y) + (0.4f * Math.Min(x, y));
    }

    /// <summary>Without the first cell. Where start or goal is covered there was no search, and there is no way around anything.</summary>
    /// <param name="smoothen">Leaves out cells that one can walk past in a straight line.</param>
    /// <returns>None where the goal cannot be reached.</returns>
    public List<OfficeFloorPosition>? GetPath(bool smoothen)
    {
        var path = new List<OfficeFloorPosition>();
        for (var cell = goal; cell != start; cell = cameFrom[cell])
        {
            if (!cameFrom.ContainsKey(cell))
            {
                return null;
            }

            path.Add(cell);
        }

        if (smoothen)
        {
            path.Add(start);
        }

        path.Reverse();
        return smoothen ? SmoothenPath(path) : path;
    }

    void Search()
    {
        var waiting = new PriorityQueue<OfficeFloorPosition>();
        waiting.Enqueue(start, 0);
        (cameFrom[start], costSoFar[start]) = (start, 0);
        while (waiting.Count > 0 && waiting.Dequeue() is var current && current != goal)
        {
            foreach (var next in GetNeighbors(current))
            {
                var cost = costSoFar[current] + CalcSimpleCost(current, next);
                if (IsFree(next, size) && (!costSoFar.TryGetValue(next, out var known) || cost < known))
                {
                    (costSoFar[next], cameFrom[next]) = (cost, current);
                    waiting.Enqueue(next, cost + CalcSimpleCost(next, goal));
                }
            }
        }
    }

    IEnumerable<OfficeFloorPosition> GetNeighbors(OfficeFloorPosition position)
    {
        foreach (var (x, y) in Steps)
        {
            var next = new OfficeFloorPosition(position.x + x, position.y + y);
            if (IsInBound(next, size))
            {
                yield return next;
            }
        }
    }

    static bool IsInBound(OfficeFloorPosition cell, (int X, int Y) size) =>
        cell.x >= 0 && cell.y >= 0 && cell.x < size.X && cell.y < size.Y;

    bool IsFree(OfficeFloorPosition cell, (int X, int Y) size) => IsInBound(cell, size) && map[cell.x, cell.y] == 0;
}
