using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class Canvas
{
    static readonly List<Canvas> Sorted = [];

    /// <summary>Through a screen point, as the canvas's camera sees it.</summary>
    public Ray RayAt(Vector2 screenPoint)
    {
        if (Camera is { } view)
        {
            return view.ScreenToRay(screenPoint);
        }

        var root = Outer is { } outer ? outer.Outermost : this;
        var local = (screenPoint / root.ScaleFactor) - (root.Object.Size * root.Object.Pivot);
        return new Ray(root.Object.ToWorld(new Vector3(local, -1)), Vector3.UnitZ);
    }

    Canvas Outermost => Outer?.Outermost ?? this;

    /// <summary>A canvas that is only a part of another one hears no pointers unless it asks for them.</summary>
    internal bool TakesHits => IsRunning && (Outer is null || Object.GetComponent<PointerReceiver>() is { IsRunning: true });

    /// <summary>The canvases that are drawn as blocks of their own, the last drawn first.</summary>
    internal static List<Canvas> TopmostFirst()
    {
        Sorted.Clear();
        foreach (var canvas in Running)
        {
            if (canvas.Camera is not { IsRunning: false } && (canvas.OverrideSorting || canvas.Outer is null))
            {
                Sorted.Add(canvas);
            }
        }

        Sorted.Sort(static (a, b) => b.CompareTo(a));
        return Sorted;
    }

    int CompareTo(Canvas other)
    {
        if (ReferenceEquals(this, other))
        {
            return 0;
        }

        var order = (Camera?.Order ?? 0).CompareTo(other.Camera?.Order ?? 0);
        order = order != 0 ? order : LayerIndex.CompareTo(other.LayerIndex);
        order = order != 0 ? order : SortingOrder.CompareTo(other.SortingOrder);
        return order != 0 ? order : Object.ComparePlace(other.Object);
    }
}
