using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps a line as an arc from an end to a start, pulled towards a third object that it can place by itself.</summary>
public sealed class ZVC_FX_LINE_RENDERER_ARC : Component
{
    (Vector3 Start, Vector3 Arc, Vector3 End)? built;
    bool init;

    /// <summary>None: the own object.</summary>
    public SceneObject? StartPoint;
    public SceneObject? EndPoint;
    public SceneObject? ArcPoint;

    /// <summary>None: the one on the own object.</summary>
    public LineRenderer? LR;

    /// <summary>The line has two to the power of this many pieces.</summary>
    public int Resolution = 1;

    /// <summary>Longer lines are wider; only with one of the other two adjustments.</summary>
    public bool AutoAdjustWidth;
    public float WidthFactor = 0.5f;
    public float WidthPower = 0.5f;

    /// <summary>The apex stays within the maximum distance of the end, whatever the skewness is.</summary>
    public bool AutoAdjustSkew;
    public float MaximumDistance = 500;

    /// <summary>Where the apex lies: 0 at the end, 1 at the start.</summary>
    public float Skewness = 0.5f;
    public bool AutoAdjustArc;

    /// <summary>The apex rises with the distance instead of by the multiplier.</summary>
    public bool WeightedArc;
    public ArcAxis Axis;
    public float Arched = 1;
    public int ArcMultiplier = 1;

    public enum ArcAxis
    {
        Top,
        Bottom,
        Right,
        Left,
    }

    protected override void OnActivated()
    {
        (LR, StartPoint, built) = (LR ?? GetComponent<LineRenderer>(), StartPoint ?? Object, null);
        init = LR != null && EndPoint != null && ArcPoint != null;
        LR?.UseWorldSpace = true;
    }

    protected override void OnFrame()
    {
        if (!init)
        {
            return;
        }

        var (start, end) = (StartPoint!.Position, EndPoint!.Position);
        if (AutoAdjustSkew || AutoAdjustArc)
        {
            Adjust(start, end);
        }

        var arc = ArcPoint!.Position;
        if (built == (start, arc, end))
        {
            return;
        }

        built = (start, arc, end);
        var vertexCount = 1 << Resolution;
        LR!.Points.Clear();
        for (var i = 0; i <= vertexCount; i++)
        {
            LR.Points.Add(ZVC_FX_PATH.Bezier.GetPoint(end, arc, start, (float)i / vertexCount));
        }
    }

    void Adjust(Vector3 start, Vector3 end)
    {
        var distance = Vector3.Distance(start, end);
        if (AutoAdjustWidth)
        {
            LR!.WidthMultiplier = distance * WidthFactor * WidthPower;
        }

        if (AutoAdjustArc)
        {
            var skew = Math.Clamp(AutoAdjustSkew && distance > 0 ? MaximumDistance / distance : Skewness, 0, 1);
            var outward = Axis switch
            {
                ArcAxis.Top => Vector3.UnitY,
                ArcAxis.Bottom => -Vector3.UnitY,
                ArcAxis.Right => Vector3.UnitZ,
                _ => -Vector3.UnitZ,
            };
            ArcPoint!.Position = Vector3.Lerp(end, start, skew) + (outward * Arched * (WeightedArc ? distance : ArcMultiplier));
        }
    }
}
