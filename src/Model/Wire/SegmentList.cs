namespace Veltrane.Model;

/// <summary>Segments in byte order, chained through themselves, so that moving them costs no memory.</summary>
struct SegmentList
{
    public TailBuffer? First { get; private set; }

    public TailBuffer? Last { get; private set; }

    public int Count { get; private set; }

    public readonly int TotalSize
    {
        get
        {
            var total = 0;
            for (var segment = First; segment != null; segment = segment.next)
            {
                total += segment.size;
            }

            return total;
        }
    }

    public TailBuffer Add(TailBuffer segment)
    {
        if (Last == null)
        {
            First = segment;
        }
        else
        {
            Last.next = segment;
        }

        Last = segment;
        Count++;
        return segment;
    }

    /// <summary>Takes all segments out of the other list.</summary>
    public void Absorb(ref SegmentList other)
    {
        if (other.First == null)
        {
            return;
        }

        if (Last == null)
        {
            First = other.First;
        }
        else
        {
            Last.next = other.First;
        }

        Last = other.Last;
        Count += other.Count;
        other = default;
    }

    public void RecycleFirst()
    {
        var segment = First ?? throw new InvalidOperationException("the buffer is empty");
        First = segment.next;
        if (First == null)
        {
            Last = null;
        }

        Count--;
        segment.ToRecycleBin();
    }

    public void RecycleAll()
    {
        while (First != null)
        {
            RecycleFirst();
        }
    }
}
