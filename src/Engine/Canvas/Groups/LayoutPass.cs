using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Lays out what changed, once a frame before drawing. Groups within groups are laid out from the outermost: first all widths, then
/// all heights, since texts break by their width.
/// </summary>
public static class LayoutPass
{
    /// <summary>Sizes that depend on each other in a circle would never settle.</summary>
    const int MostRounds = 8;

    static readonly List<LayoutGroup> Groups = [];
    static List<LayoutController> marked = [];
    static List<LayoutController> working = [];
    static bool isWriting;

    /// <summary>Grows with every layout, so that each measures a group only once.</summary>
    internal static int Turn { get; private set; }

    /// <summary>The object's content or size wishes changed: the groups around it have to look again.</summary>
    public static void Mark(SceneObject target)
    {
        if (isWriting || target.IsDestroyed)
        {
            return;
        }

        if (TopOf(target) is { IsMarked: false } top)
        {
            top.IsMarked = true;
            marked.Add(top);
        }
    }

    /// <summary>A child came, went or changed its size. Of interest only where something lays the children out.</summary>
    internal static void MarkChildren(SceneObject parent)
    {
        if (!isWriting && ControllerOf(parent) is not null)
        {
            Mark(parent);
        }
    }

    /// <summary>
    /// Lays out a subtree at once, for code that needs sizes in this frame. What changed around it may decide on its size and is laid out
    /// with it, so that the frame's own pass changes nothing any more. Inactive subtrees are laid out for themselves.
    /// </summary>
    public static void RunNow(SceneObject root)
    {
        if (root.IsActive)
        {
            Run();
        }
        else if (!root.IsDestroyed)
        {
            if (TopOf(root) is { } top)
            {
                LayOut(top.Object);
            }

            RunBelow(root);
        }
    }

    /// <summary>Lays out everything that is marked, as the frame does before drawing.</summary>
    public static void Run()
    {
        for (var round = 0; round < MostRounds; round++)
        {
            MarkOutgrown();
            if (marked.Count == 0)
            {
                return;
            }

            (working, marked) = (marked, working);
            foreach (var controller in working)
            {
                controller.IsMarked = false;
                if (controller is { IsDestroyed: false, Object.IsActive: true })
                {
                    LayOut(controller.Object);
                }
            }

            working.Clear();
        }
    }

    internal static void Register(LayoutGroup group)
    {
        group.Slot = Groups.Count;
        Groups.Add(group);
    }

    internal static void Unregister(LayoutGroup group)
    {
        var last = Groups[^1];
        Groups[group.Slot] = last;
        last.Slot = group.Slot;
        Groups.RemoveAt(Groups.Count - 1);
    }

    internal static void SetLength(SceneObject target, int axis, float length)
    {
        var size = target.Size;
        if (MathF.Abs(size[axis] - length) > 0.001f)
        {
            size[axis] = length;
            Write(target, size, null);
        }
    }

    /// <summary>Moves the object's left or lower edge to a place in its parent.</summary>
    internal static void SetStart(SceneObject target, int axis, float start)
    {
        var position = target.LocalPosition;
        var wanted = start + (target.Size[axis] * target.Pivot[axis]);
        if (MathF.Abs(position[axis] - wanted) > 0.001f)
        {
            position[axis] = wanted;
            Write(target, null, position);
        }
    }

    internal static void Reset()
    {
        Groups.Clear();
        marked.Clear();
        working.Clear();
        isWriting = false;
    }

    static void Write(SceneObject target, Vector2? size, Vector3? position)
    {
        isWriting = true;
        try
        {
            if (size is { } newSize)
            {
                target.SetSize(newSize);
            }

            if (position is { } newPosition)
            {
                target.LocalPosition = newPosition;
            }
        }
        finally
        {
            isWriting = false;
        }
    }

    static void MarkOutgrown()
    {
        foreach (var group in Groups)
        {
            if (group.IsOutgrown)
            {
                Mark(group.Object);
            }
        }
    }

    static LayoutController? ControllerOf(SceneObject target)
    {
        foreach (var component in target.ComponentList)
        {
            if (component is LayoutController { Enabled: true } controller and not LayoutGroup { IsDriven: true })
            {
                return controller;
            }
        }

        return null;
    }

    /// <summary>
    /// The outermost of the groups that stand directly around each other and around the object. Nobody lays out what a group passes over,
    /// so there a new line of them begins.
    /// </summary>
    static LayoutController? TopOf(SceneObject target)
    {
        var top = ControllerOf(target);
        for (var at = target; at.Parent is { } parent && !LayoutElement.IsPassedOver(at) && ControllerOf(parent) is { } outer; at = parent)
        {
            top = outer;
        }

        return top;
    }

    static void LayOut(SceneObject root)
    {
        Turn++;
        Arrange(root, 0, isPlaced: false);
        Arrange(root, 1, isPlaced: false);
    }

    static void Arrange(SceneObject at, int axis, bool isPlaced)
    {
        foreach (var component in at.ComponentList)
        {
            if (component is SizeToContent { Enabled: true } fitter && !isPlaced)
            {
                fitter.Apply(axis);
            }
        }

        foreach (var component in at.ComponentList)
        {
            if (component is LayoutGroup { Enabled: true } group)
            {
                group.Arrange(axis);
                foreach (var child in group.Placed)
                {
                    Arrange(child, axis, isPlaced: true);
                }
            }
        }
    }

    static void RunBelow(SceneObject at)
    {
        foreach (var child in at.ChildList)
        {
            if (child.ActiveSelf)
            {
                if (ControllerOf(child) is not null && ControllerOf(at) is null)
                {
                    LayOut(child);
                }

                RunBelow(child);
            }
        }
    }
}
