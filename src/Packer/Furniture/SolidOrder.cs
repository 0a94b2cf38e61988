/*
 * Orders solids for painting by comparing every pair with Solid.Covers and then repeatedly taking
 * the first one left that hides none of the others left.
 */
namespace Veltrane.Packer;

static class SolidOrder
{
    /// <summary>The solids from behind forward. Those that cut into each other keep the order of the file.</summary>
    public static IEnumerable<Solid> Sort(IReadOnlyList<Solid> solids)
    {
        var behind = solids.Select(static _ => new HashSet<int>()).ToArray();
        for (var i = 0; i < solids.Count; i++)
        {
            for (var j = 0; j < i; j++)
            {
                var covers = solids[i].Covers(solids[j]);
                if (covers != 0)
                {
                    behind[covers > 0 ? i : j].Add(covers > 0 ? j : i);
                }
            }
        }

        var left = Enumerable.Range(0, solids.Count).ToList();
        while (left.Count > 0)
        {
            // In a cycle each one left hides another, so FindIndex gives -1 and Max takes the
            // first, which lets the loop end.
            var next = Math.Max(0, left.FindIndex(i => !behind[i].Overlaps(left)));
            yield return solids[left[next]];
            left.RemoveAt(next);
        }
    }
}
