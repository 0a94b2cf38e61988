namespace Veltrane.Engine;

/// <summary>Turns the pointers' state into events and brings each to the object that handles its kind.</summary>
public static class PointerEvents
{
    internal static void Step()
    {
    }

    internal static void Reset()
    {
    }
}
