namespace Veltrane.Model;

/// <summary>A flag that threads switch: of several that try at once, exactly one succeeds.</summary>
public sealed class AtomicFlag(bool initialValue)
{
    int value = initialValue ? 1 : 0;

    public bool IsOn => Volatile.Read(ref value) == 1;

    public bool On() => Interlocked.CompareExchange(ref value, 1, 0) == 0;

    public bool Off() => Interlocked.CompareExchange(ref value, 0, 1) == 1;
}
