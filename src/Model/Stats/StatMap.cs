namespace Veltrane.Model;

/// <summary>One layer of a stat record: a number for each stat, 0 where the layer says nothing.</summary>
/// <remarks>A window into the record's one block of numbers, so that copying a record is one copy.</remarks>
public readonly struct StatMap(float[] record, int start)
{
    public const int Count = (int)ZVM_STAT_TYPE.NST_END;

    /// <summary>By <see cref="ZVM_STAT_TYPE"/>.</summary>
    public Span<float> Numbers => record.AsSpan(start, Count);

    /// <summary>0 for the markers of an empty or random stat.</summary>
    public float this[ZVM_STAT_TYPE stat] => IsStat(stat) ? record[start + (int)stat] : 0;

    /// <summary>The markers take no value.</summary>
    public void Set(ZVM_STAT_TYPE stat, float value)
    {
        if (IsStat(stat))
        {
            record[start + (int)stat] = value;
        }
    }

    public void Add(ZVM_STAT_TYPE stat, float value)
    {
        if (IsStat(stat))
        {
            record[start + (int)stat] += value;
        }
    }

    static bool IsStat(ZVM_STAT_TYPE stat) => (uint)stat < Count;
}
