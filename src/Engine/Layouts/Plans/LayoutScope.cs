namespace Veltrane.Engine;

/// <summary>The objects that one file names: references reach no further, so an embedded layout's names never clash with others.</summary>
sealed class LayoutScope(string bundle)
{
    readonly Dictionary<string, List<ObjectPlan>> named = [];

    /// <summary>The bundle that asset names without one mean.</summary>
    public string Bundle { get; } = bundle;

    /// <summary>The names of the layout that this one is a variant of.</summary>
    public LayoutScope? Original { get; set; }

    public void Add(ObjectPlan plan)
    {
        if (!named.TryGetValue(plan.Name, out var same))
        {
            named.Add(plan.Name, same = []);
        }

        same.Add(plan);
    }

    /// <summary>
    /// The objects of that name nearest to the one that asks: below itself, else below its parent and so on upwards, there the
    /// highest. More than one is for the caller to complain about.
    /// </summary>
    public List<ObjectPlan> Find(string name, ObjectPlan from)
    {
        if (!named.TryGetValue(name, out var all))
        {
            return Original?.Find(name, from) ?? [];
        }

        if (all.Count == 1)
        {
            return all;
        }

        for (ObjectPlan? at = from; at is not null; at = at.Parent)
        {
            var near = all.FindAll(plan => plan.IsBelow(at));
            if (near.Count > 0)
            {
                var highest = near.Min(static plan => plan.Depth);
                return near.FindAll(plan => plan.Depth == highest);
            }
        }

        return [];
    }
}
