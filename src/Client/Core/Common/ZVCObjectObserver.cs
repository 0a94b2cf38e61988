namespace Veltrane.Client;

/// <summary>Where a hunt for leaks would follow objects. No build hunts, so nothing is kept.</summary>
public static class ZVCObjectObserver
{
    public static void AddObject(string key, object obj) { }

    public static void AddObject(string key, WeakReference objRef) { }

    public static void ClearDeadReference() { }
}
