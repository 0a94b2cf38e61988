/*
 * Runs an A* search over a SquareGrid inside the constructor, so the object holds a finished
 * result. The constructor takes locations from a priority queue and Expand records, for each one
 * reached, its cost and its predecessor. FindPath then only follows the predecessors from goal
 * back to start, and can be called repeatedly.
 */
namespace Veltrane.Model;

/// <summary>Searches the cheapest way over a grid when it is made.</summary>
public sealed class ZVMAStarSearch
{
    readonly Dictionary<ZVMAStarSearchLocation, ZVMAStarSearchLocation> cameFrom = [];
    readonly Dictionary<ZVMAStarSearchLocation, float> costSoFar = [];
    readonly ZVMAStarSearchLocation start;
    readonly ZVMAStarSearchLocation goal;

    public ZVMAStarSearch(SquareGrid graph, ZVMAStarSearchLocation start, ZVMAStarSearchLocation goal)
    {
        this.start = start;
        this.goal = goal;
        // Start is its own predecessor at cost 0. Tile costs are not negative, so no way back to
        // start is cheaper and this entry stays.
        cameFrom[start] = start;
        costSoFar[start] = 0;
        var frontier = new PriorityQueue<ZVMAStarSearchLocation>();
        frontier.Enqueue(start, 0);
        // Count is tested first because Dequeue needs an element. The search ends when the goal is
        // taken out, not when it is first seen, so a cheaper way found meanwhile still counts.
        while (frontier.Count > 0 && frontier.Dequeue() is var current && current != goal)
        {
            Expand(graph, frontier, current);
        }
    }

    public static float Heuristic(ZVMAStarSearchLocation a, ZVMAStarSearchLocation b) => Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y);

    /// <summary>From the first step to the goal, or empty when there is no way.</summary>
    public List<ZVMAStarSearchLocation> FindPath()
    {
        // Start itself is left out, so the list is also empty when start and goal are equal.
        var path = new List<ZVMAStarSearchLocation>();
        for (var location = goal; location != start; location = cameFrom[location])
        {
            if (!cameFrom.ContainsKey(location))
            {
                return [];
            }

            path.Add(location);
        }

        path.Reverse();
        return path;
    }

    void Expand(SquareGrid graph, PriorityQueue<ZVMAStarSearchLocation> frontier, ZVMAStarSearchLocation current)
    {
        foreach (var next in graph.Neighbors(current))
        {
            var newCost = costSoFar[current] + graph.Cost(current, next);
            // A location reached again more cheaply is queued a second time. Its older entry stays
            // in the queue and does no harm, since costSoFar already holds the lower cost when it
            // comes out.
            if (costSoFar.TryGetValue(next, out var known) && newCost >= known)
            {
                continue;
            }

            costSoFar[next] = newCost;
            cameFrom[next] = current;
            // On floor tiles from (0,0) to (2,0), the step to (1,0) costs 1 and has 1 left, so its
            // priority is 2.
            frontier.Enqueue(next, newCost + Heuristic(next, goal));
        }
    }
}
