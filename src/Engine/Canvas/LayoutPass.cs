namespace Veltrane.Engine;

/// <summary>Layout groups place their children once a frame, before drawing, where something changed.</summary>
public static class LayoutPass
{
    /// <summary>The object's content or size wishes changed: the groups around it have to look again.</summary>
    public static void Mark(SceneObject target)
    {
    }

    /// <summary>Lays out a subtree at once, for code that needs sizes in this frame.</summary>
    public static void RunNow(SceneObject root)
    {
    }

    internal static void Run()
    {
    }

    internal static void Reset()
    {
    }
}
