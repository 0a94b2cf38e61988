using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>A band where its object has been lately, fading towards its end.</summary>
public sealed class TrailRenderer : Drawable
{
    readonly List<Vector3> points = [];
    readonly List<double> times = [];

    /// <summary>Seconds until a place is forgotten.</summary>
    public float Duration { get; set; } = 0.5f;

    public float Width { get; set; } = 1;

    public float WidthMultiplier { get; set; } = 1;

    /// <summary>Off: nothing is added, and what is there fades out.</summary>
    public bool Emitting { get; set; } = true;

    /// <summary>A shorter way makes no new point.</summary>
    public float MinDistance { get; set; } = 4;

    public void Clear()
    {
        points.Clear();
        times.Clear();
    }

    public override void Draw(DrawList list, in Color tint)
    {
        var ink = Color * tint;
        var ribbon = CollectionsMarshal.AsSpan(points);
        Ribbon.Draw(list, ribbon, (0, Width * WidthMultiplier), (ink.WithAlpha(0), ink), Material?.MainTexture ?? Texture.White, Material);
    }

    protected override void OnDeactivated() => Clear();

    protected override void OnLateFrame()
    {
        var old = 0;
        while (old < times.Count && Time.Now - times[old] > Duration)
        {
            old++;
        }

        points.RemoveRange(0, old);
        times.RemoveRange(0, old);
        if (Emitting)
        {
            Follow(Object.Position);
        }
    }

    /// <summary>The newest point rides on the object until it is far enough from the one before.</summary>
    void Follow(Vector3 at)
    {
        if (points.Count > 1 && Vector3.Distance(points[^2], at) < MinDistance)
        {
            (points[^1], times[^1]) = (at, Time.Now);
            return;
        }

        points.Add(at);
        times.Add(Time.Now);
    }
}
