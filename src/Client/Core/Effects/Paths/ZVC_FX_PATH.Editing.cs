using System.Numerics;

namespace Veltrane.Client;

// For tools that change a path. An index counts handles, too.
public sealed partial class ZVC_FX_PATH
{
    /// <summary>How far the handles of an added curve reach; the curve is five times as long.</summary>
    public float StepPerSize = 30;

    /// <summary>One for each control point; those that are left out are free.</summary>
    public BezierControlPointMode[] modes = [];

    public enum BezierControlPointMode
    {
        Free,

        /// <summary>The two handles lie on one line, each with its own length.</summary>
        Aligned,
        Mirrored,
    }

    /// <summary>The path ends where it begins.</summary>
    public bool Loop
    {
        get;
        set
        {
            field = value;
            if (value)
            {
                Modes[^1] = Modes[0];
                SetControlPoint(0, points[0]);
            }
        }
    }

    BezierControlPointMode[] Modes
    {
        get
        {
            Array.Resize(ref modes, CurveCount + 1);
            return modes;
        }
    }

    /// <summary>The number of the control point that an entry belongs to.</summary>
    public static int GetPointIndex(int index) => (index + 1) / 3;

    public static int GetIndex(int index) => GetPointIndex(index) * 3;

    public Vector3 GetControlPoint(int index) => points[index];

    /// <summary>A control point takes its handles along.</summary>
    public void SetControlPoint(int index, Vector3 point)
    {
        if (index % 3 == 0)
        {
            var moved = point - points[index];
            foreach (var handle in (int[])[Wrap(index - 1), Wrap(index + 1)])
            {
                if (handle >= 0 && handle < points.Length)
                {
                    points[handle] += moved;
                }
            }

            if (Loop && (index == 0 || index == points.Length - 1))
            {
                points[0] = points[^1] = point;
            }
        }

        points[index] = point;
        EnforceMode(index);
    }

    public BezierControlPointMode GetControlPointMode(int index) => Modes[GetPointIndex(index)];

    public void SetControlPointMode(int index, BezierControlPointMode mode)
    {
        var number = GetPointIndex(index);
        Modes[number] = mode;
        if (Loop && (number == 0 || number == CurveCount))
        {
            Modes[0] = Modes[^1] = mode;
        }

        EnforceMode(index);
    }

    /// <summary>Keeps the handle on the index's side and fits the other one to it.</summary>
    public void EnforceMode(int index)
    {
        var (mode, middle) = (GetControlPointMode(index), GetIndex(index));
        if (mode == BezierControlPointMode.Free || (!Loop && (middle == 0 || middle == points.Length - 1)))
        {
            return;
        }

        var side = index <= middle ? -1 : 1;
        var (kept, enforced) = (Wrap(middle + side), Wrap(middle - side));
        var tangent = points[middle] - points[kept];
        if (mode == BezierControlPointMode.Aligned)
        {
            tangent = Turns.Normalized(tangent) * Vector3.Distance(points[middle], points[enforced]);
        }

        points[enforced] = points[middle] + tangent;
    }

    public void AddCurve()
    {
        var (last, step) = (points[^1], Vector3.UnitX * StepPerSize);
        modes = [.. Modes, Modes[^1]];
        points = [.. points, last + step, last + (4 * step), last + (5 * step)];
        EnforceMode(points.Length - 4);
        CloseLoop();
    }

    public void DeleteCurve() => DeleteCurve(points.Length - 1);

    /// <summary>Removes the nearest control point with its handles. The last curve of a path stays.</summary>
    public void DeleteCurve(int _index)
    {
        if (CurveCount <= 1)
        {
            return;
        }

        var number = GetPointIndex(_index);
        var first = Math.Clamp((number * 3) - 1, 0, points.Length - 3);
        modes = [.. Modes[..number], .. Modes[(number + 1)..]];
        points = [.. points[..first], .. points[(first + 3)..]];
        CloseLoop();
    }

    /// <summary>On a closed path the handles beyond one end are those at the other.</summary>
    int Wrap(int index) =>
        !Loop ? index
        : index < 0 ? points.Length - 2
        : index >= points.Length ? 1
        : index;

    void CloseLoop()
    {
        if (Loop)
        {
            (points[^1], Modes[^1]) = (points[0], Modes[0]);
            EnforceMode(0);
        }
    }
}
