using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Places its active children. It writes their positions and sizes, nothing else; a child on which nothing has a wish for its size
/// keeps the one it has. Scale is not counted.
/// </summary>
public abstract class LayoutGroup : LayoutController
{
    readonly LayoutWish[] wishes = new LayoutWish[2];
    readonly int[] measured = [-1, -1];
    Vector2 arrangedFor = new(float.NaN);

    /// <summary>Free room inside the edges: left, bottom, right, top.</summary>
    public Vector4 Margins
    {
        get;
        set => Change(ref field, value);
    }

    public ChildAlignment Alignment
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>A looping list places the children itself and only reads the values here.</summary>
    internal bool IsDriven { get; set; }

    internal List<SceneObject> Placed { get; } = [];

    /// <summary>The size changed, by an ancestor's for instance, since the children were placed.</summary>
    internal bool IsOutgrown => !IsDriven && Object.Size != arrangedFor;

    internal LayoutWish Measure(int axis)
    {
        if (measured[axis] != LayoutPass.Turn)
        {
            measured[axis] = LayoutPass.Turn;
            FindChildren();
            wishes[axis] = MeasureChildren(axis);
        }

        return wishes[axis];
    }

    internal void Arrange(int axis)
    {
        FindChildren();
        arrangedFor = Object.Size;
        if (!IsDriven)
        {
            ArrangeChildren(axis);
        }
    }

    /// <summary>The place in the pass's list of running groups.</summary>
    internal int Slot { get; set; }

    protected override void OnActivated()
    {
        LayoutPass.Register(this);
        base.OnActivated();
    }

    protected override void OnDeactivated()
    {
        LayoutPass.Unregister(this);
        base.OnDeactivated();
    }

    private protected abstract LayoutWish MeasureChildren(int axis);

    private protected abstract void ArrangeChildren(int axis);

    internal float MarginsAlong(int axis) => axis == 0 ? Margins.X + Margins.Z : Margins.Y + Margins.W;

    /// <summary>The share of free room, 0 to 1, that stands before the children: from the left, and from the top.</summary>
    internal float ShareBefore(int axis) => (axis == 0 ? (int)Alignment % 3 : (int)Alignment / 3) / 2f;

    /// <summary>Puts a child at a distance from the left or upper margin.</summary>
    private protected void Put(SceneObject child, int axis, float at, float length)
    {
        var rect = Object.Rect;
        var low = axis == 0 ? rect.Left + Margins.X + at : rect.Top - Margins.W - at - length;
        LayoutPass.SetStart(child, axis, low);
    }

    void FindChildren()
    {
        Placed.Clear();
        foreach (var child in Object.ChildList)
        {
            if (child.ActiveSelf && !LayoutElement.IsPassedOver(child))
            {
                Placed.Add(child);
            }
        }
    }
}
