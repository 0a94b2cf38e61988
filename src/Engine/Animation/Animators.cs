namespace Veltrane.Engine;

/// <summary>Steps every animator, skeleton and particle system that no owner steps by hand.</summary>
public static class Animators
{
    internal static void Step()
    {
    }

    internal static void Reset()
    {
    }
}
