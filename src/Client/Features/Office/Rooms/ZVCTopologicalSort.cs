namespace Veltrane.Client;

/// <summary>
/// Sorts things of which some have to come after some others, and the rest may stand anywhere. One sorter serves every frame, and makes
/// no garbage but the list that it is given to fill.
/// </summary>
/// <param name="relationFunc">
/// Whether two things are related at all, and how they compare: positive where the first one has to come after the second. Unrelated
/// ones are compared, too, when their groups are merged.
/// </param>
public sealed class ZVCTopologicalSort<T>(Func<T, T, (bool HasDependancy, int Comparison)> relationFunc)
{
    /// <summary>In the order in which a walk along the relations finds them.</summary>
    readonly List<int> group = [];
    readonly Queue<int> ready = [];
    List<int> merged = [];
    List<int> merging = [];
    Relation[] relations = [];
    bool[] hasGroup = [];
    int[] waitedFor = [];
    ulong[] dependencies = [];
    ulong[] direct = [];
    int words;
    bool hasWarned;

    IReadOnlyList<T> m_lstTarget = [];

    /// <summary>Fills the list, each thing after those that it depends on.</summary>
    /// <returns>False where they go round in a circle.</returns>
    public bool DoSort(IReadOnlyList<T> lstTarget, List<T> sorted)
    {
        Begin(lstTarget);
        for (var i = 0; i < lstTarget.Count; i++)
        {
            if (hasGroup[i])
            {
                continue;
            }

            group.Clear();
            Grow(i);
            FindDirectDependencies();
            if (!SortGroup())
            {
                WarnOnce();
                return false;
            }
        }

        hasWarned = false;
        sorted.Clear();
        for (var i = merged.Count - 1; i >= 0; i--)
        {
            sorted.Add(lstTarget[merged[i]]);
        }

        return true;
    }

    void Begin(IReadOnlyList<T> lstTarget)
    {
        var count = lstTarget.Count;
        m_lstTarget = lstTarget;
        merged.Clear();
        words = (count + 63) / 64;
        if (hasGroup.Length < count)
        {
            (hasGroup, waitedFor, relations) = (new bool[count], new int[count], new Relation[count * count]);
            (dependencies, direct) = (new ulong[count * words], new ulong[count * words]);
        }

        Array.Clear(hasGroup);
        Array.Clear(relations);
    }

    Relation GetRelation(int indexA, int indexB)
    {
        ref var known = ref relations[(indexA * m_lstTarget.Count) + indexB];
        if (!known.IsKnown)
        {
            var (hasDependancy, comparison) = relationFunc(m_lstTarget[indexA], m_lstTarget[indexB]);
            known = new(true, hasDependancy, comparison);
            relations[(indexB * m_lstTarget.Count) + indexA] = new(true, hasDependancy, -comparison);
        }

        return known;
    }

    bool IsADefendsOnB(int indexA, int indexB) => GetRelation(indexA, indexB) is { HasDependancy: true, Comparison: > 0 };

    void Grow(int index)
    {
        hasGroup[index] = true;
        group.Add(index);
        for (var other = 0; other < m_lstTarget.Count; other++)
        {
            if (!hasGroup[other] && GetRelation(index, other).HasDependancy)
            {
                Grow(other);
            }
        }
    }

    /// <summary>Leaves out what follows from two others. A row of bits for each thing, a bit for each place in the group.</summary>
    void FindDirectDependencies()
    {
        var size = group.Count;
        Array.Clear(dependencies, 0, size * words);
        for (var a = 0; a < size; a++)
        {
            for (var b = 0; b < size; b++)
            {
                if (a != b && IsADefendsOnB(group[a], group[b]))
                {
                    dependencies[(a * words) + (b / 64)] |= 1UL << (b % 64);
                }
            }
        }

        Array.Copy(dependencies, direct, size * words);
        for (var a = 0; a < size; a++)
        {
            for (var b = 0; b < size; b++)
            {
                if (Has(dependencies, a, b))
                {
                    for (var word = 0; word < words; word++)
                    {
                        direct[(a * words) + word] &= ~dependencies[(b * words) + word];
                    }
                }
            }
        }
    }

    bool Has(ulong[] rows, int a, int b) => (rows[(a * words) + (b / 64)] & (1UL << (b % 64))) != 0;

    /// <summary>From the last to the first, and merged with the groups before.</summary>
    bool SortGroup()
    {
        var size = group.Count;
        Array.Clear(waitedFor, 0, size);
        for (var a = 0; a < size; a++)
        {
            for (var b = 0; b < size; b++)
            {
                waitedFor[b] += Has(direct, a, b) ? 1 : 0;
            }
        }

        ready.Clear();
        for (var a = 0; a < size; a++)
        {
            if (waitedFor[a] == 0)
            {
                ready.Enqueue(a);
            }
        }

        sortedGroup.Clear();
        while (ready.TryDequeue(out var next))
        {
            sortedGroup.Add(group[next]);
            for (var b = 0; b < size; b++)
            {
                if (Has(direct, next, b) && --waitedFor[b] == 0)
                {
                    ready.Enqueue(b);
                }
            }
        }

        if (sortedGroup.Count < size)
        {
            return false;
        }

        MergeSortedIndices();
        return true;
    }

    readonly List<int> sortedGroup = [];

    /// <summary>Each keeps its own order; the comparison of the two heads says which one is next.</summary>
    void MergeSortedIndices()
    {
        var (a, b) = (0, 0);
        merging.Clear();
        while (a < merged.Count || b < sortedGroup.Count)
        {
            var takesA = b == sortedGroup.Count || (a < merged.Count && ComesFirst(merged[a], sortedGroup[b]));
            merging.Add(takesA ? merged[a++] : sortedGroup[b++]);
        }

        (merged, merging) = (merging, merged);
    }

    bool ComesFirst(int indexA, int indexB) =>
        GetRelation(indexA, indexB).Comparison switch
        {
            0 => indexA < indexB,
            var comparison => comparison > 0,
        };

    /// <summary>Warns only once, since the fault may last for as long as somebody stands there.</summary>
    void WarnOnce()
    {
        if (!hasWarned)
        {
            hasWarned = true;
            Log.Warn("Cycle Detected");
        }
    }

    readonly record struct Relation(bool IsKnown, bool HasDependancy, int Comparison);
}
