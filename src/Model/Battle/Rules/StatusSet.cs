using System.Collections;
using System.Numerics;

namespace Veltrane.Model;

/// <summary>A set of status effects. Battles ask it for every unit in every frame, so it is one word of bits.</summary>
public sealed class StatusSet : ICollection<ZVM_UNIT_STATUS_EFFECT>
{
    uint bits;

    public int Count => BitOperations.PopCount(bits);

    public bool IsReadOnly => false;

    public bool Contains(ZVM_UNIT_STATUS_EFFECT item) => (bits & Bit(item)) != 0;

    public bool Overlaps(StatusSet other) => (bits & other.bits) != 0;

    public void Add(ZVM_UNIT_STATUS_EFFECT item) => bits |= Bit(item);

    public bool Remove(ZVM_UNIT_STATUS_EFFECT item)
    {
        var held = Contains(item);
        bits &= ~Bit(item);
        return held;
    }

    public void Clear() => bits = 0;

    public void CopyTo(ZVM_UNIT_STATUS_EFFECT[] array, int arrayIndex)
    {
        foreach (var item in this)
            array[arrayIndex++] = item;
    }

    /// <summary>In the order of the enumeration.</summary>
    public IEnumerator<ZVM_UNIT_STATUS_EFFECT> GetEnumerator()
    {
        for (var rest = bits; rest != 0; rest &= rest - 1)
            yield return (ZVM_UNIT_STATUS_EFFECT)BitOperations.TrailingZeroCount(rest);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    static uint Bit(ZVM_UNIT_STATUS_EFFECT item) => 1u << (int)item;
}
