namespace Veltrane.Client;

/// <summary>A chain of comparisons: the first that tells two records apart decides.</summary>
public sealed class ZVCDataComparerer<T>(params ZVCDataComparerer<T>.CompareFunc[] funcs) : IComparer<T>
{
    readonly List<CompareFunc> m_lstFunc = [.. funcs];

    /// <summary>Negative puts <paramref name="lhs"/> first.</summary>
    public delegate int CompareFunc(T lhs, T rhs);

    /// <summary>Null adds nothing.</summary>
    public void AddFunc(CompareFunc? func)
    {
        if (func is not null)
        {
            m_lstFunc.Add(func);
        }
    }

    public int GetComparerCount() => m_lstFunc.Count;

    public int Compare(T? x, T? y)
    {
        for (var link = 0; link < m_lstFunc.Count; link++)
        {
            if (m_lstFunc[link](x!, y!) is not 0 and var order)
            {
                return order;
            }
        }

        return 0;
    }
}
