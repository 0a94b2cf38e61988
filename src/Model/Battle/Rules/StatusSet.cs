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
        {
            array[arrayIndex++] = item;
        }
    }

    /// <summary>In the order of the enumeration. The walk sees the set as it is now.</summary>
    public Enumerator GetEnumerator() => new(bits);

    IEnumerator<ZVM_UNIT_STATUS_EFFECT> IEnumerable<ZVM_UNIT_STATUS_EFFECT>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    static uint Bit(ZVM_UNIT_STATUS_EFFECT item) => 1u << (int)item;

    /// <summary>PERF: a value, so that battles walk sets without garbage.</summary>
    public struct Enumerator(uint bits) : IEnumerator<ZVM_UNIT_STATUS_EFFECT>
    {
        uint rest = bits;

        public ZVM_UNIT_STATUS_EFFECT Current { get; private set; }

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            if (rest == 0)
            {
                return false;
            }

            Current = (ZVM_UNIT_STATUS_EFFECT)BitOperations.TrailingZeroCount(rest);
            rest &= rest - 1;
            return true;
        }

        public readonly void Dispose() { }

        readonly void IEnumerator.Reset() => throw new NotSupportedException();
    }
}
