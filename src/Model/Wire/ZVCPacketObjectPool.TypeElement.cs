/*
 * Keeps the idle objects of one class in a first-in, first-out queue that several threads may use
 * at once. Clean only runs the class's cleaner, so a caller returning a used object must call it
 * before Push.
 */
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

public static partial class ZVCPacketObjectPool
{
    /// <summary>The free objects of one type.</summary>
    internal sealed class TypeElement(Action<object> cleaner)
    {
        readonly ConcurrentQueue<object> objects = new();

        public void Clean(object value) => cleaner(value);

        public bool TryPop([NotNullWhen(true)] out object? value) => objects.TryDequeue(out value);

        public void Push(object value) => objects.Enqueue(value);
    }
}
