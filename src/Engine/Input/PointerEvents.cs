using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Turns the pointers' state into events. Each kind goes to the nearest object, from the topmost hit upwards, that handles it: a press
/// lands on the button in a list's cell, a drag and the wheel on the list around it.
/// </summary>
public static class PointerEvents
{
    /// <summary>A second click at the same place within that time is for the same object, or for none.</summary>
    public const double DoubleClickSeconds = 0.25;

    static readonly List<PointerTracker> Trackers = [];

    /// <summary>How far, in pixels, a pressed pointer moves before that is a drag.</summary>
    public static float DragThreshold { get; set; } = 10;

    /// <summary>
    /// Lies over the whole screen while an answer is awaited. A press that ends an edit may bring it; the click then counts once it is gone.
    /// </summary>
    public static SceneObject? WaitCover { get; set; }

    /// <summary>The topmost object that catches hits at a point of the screen.</summary>
    public static SceneObject? HitAt(Vector2 screenPoint) => HitTest.First(screenPoint);

    /// <summary>All objects that catch hits there, topmost first.</summary>
    public static void HitAll(Vector2 screenPoint, List<SceneObject> into)
    {
        into.Clear();
        HitTest.All(screenPoint, into);
    }

    internal static void Step()
    {
        foreach (var tracker in Trackers)
        {
            tracker.IsReported = false;
        }

        for (var i = 0; i < Input.Pointers.Count; i++)
        {
            var pointer = Input.Pointers[i];
            var tracker = TrackerOf(pointer.Id);
            tracker.IsReported = true;
            tracker.Step(pointer, i == 0 ? Input.Wheel : Vector2.Zero);
        }

        for (var i = Trackers.Count - 1; i >= 0; i--)
        {
            if (!Trackers[i].IsReported)
            {
                var gone = Trackers[i];
                Trackers.RemoveAt(i);
                gone.Leave();
            }
        }
    }

    internal static void Reset()
    {
        Trackers.Clear();
        Selection.Reset();
        DragThreshold = 10;
        WaitCover = null;
    }

    static PointerTracker TrackerOf(int id)
    {
        foreach (var tracker in Trackers)
        {
            if (tracker.Id == id)
            {
                return tracker;
            }
        }

        var added = new PointerTracker(id);
        Trackers.Add(added);
        return added;
    }
}
