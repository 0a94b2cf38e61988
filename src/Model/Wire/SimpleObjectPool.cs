using System.Collections.Concurrent;

namespace Veltrane.Model;

/// <summary>Keeps every released object until it is taken again. Usable from any thread.</summary>
public sealed class SimpleObjectPool<T>(Func<T> factoryMethod)
    where T : class
{
    readonly ConcurrentQueue<T> objects = new();

    public T CreateInstance() => objects.TryDequeue(out var free) ? free : factoryMethod();

    public void ToRecycleBin(T value) => objects.Enqueue(value);
}
