/*
 * Adds up promised costs per key, so that a caller can subtract Total from what is owned.
 */
namespace Veltrane.Client;

/// <summary>Costs that are promised and not yet paid, by what they are for.</summary>
sealed class CostHolds
{
    readonly Dictionary<long, float> held = [];

    public float Total
    {
        get
        {
            var total = 0f;
            foreach (var cost in held.Values)
            {
                total += cost;
            }

            return total;
        }
    }

    public void Add(long key, float cost) => held[key] = held.GetValueOrDefault(key) + cost;

    public void Release(long key, float cost)
    {
        if (held.TryGetValue(key, out var before))
        {
            // Stops at 0: releasing 5 from a hold of 3 leaves 0, not a credit of 2. An unknown key
            // is ignored.
            held[key] = Math.Max(before - cost, 0);
        }
    }

    public void Clear() => held.Clear();
}
