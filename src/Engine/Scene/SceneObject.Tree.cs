using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];
    SceneObject? parent;

    public SceneObject? Parent => parent;

    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>The list itself: walking over it makes no garbage.</summary>
    internal List<SceneObject> ChildList => children;

    public int ChildCount => children.Count;

    public SceneObject GetChild(int index) => children[index];

    /// <summary>The names from the top of the scene down to this object, for messages.</summary>
    public string Path => parent is null ? name : $"{parent.Path}/{name}";

    /// <summary>
    /// Moves the object, as the last child, under another parent (null: the top of the scene), keeping its place in the world or,
    /// on wish, its local values.
    /// </summary>
    public void SetParent(SceneObject? newParent, bool keepWorld = true)
    {
        newParent = newParent is null || newParent.IsDestroyed ? null : newParent;
        if (IsDestroyed || ReferenceEquals(newParent, parent) || (newParent?.IsBelow(this) ?? false))
        {
            return;
        }

        var world = keepWorld ? WorldMatrix : Matrix4x4.Identity;
        World.MarkLayout(parent);
        (parent?.children ?? World.RootList).Remove(this);
        parent = newParent;
        (parent?.children ?? World.RootList).Add(this);
        MarkMoved();
        if (keepWorld)
        {
            WorldMatrix = world;
        }

        World.MarkLayout(parent);
        World.TreeChanged(this);
        RefreshActive();
        entersLater = !IsActive;
    }

    /// <summary>Whether the object is the other one or stands somewhere below it.</summary>
    public bool IsBelow(SceneObject other)
    {
        for (SceneObject? at = this; at is not null; at = at.parent)
        {
            if (ReferenceEquals(at, other))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Below 0 where this object comes before the other one in a walk over the tree, parents before their children.</summary>
    internal int ComparePlace(SceneObject other)
    {
        var (a, b) = (this, other);
        var (depthA, depthB) = (a.Depth, b.Depth);
        for (var i = depthA; i > depthB; i--)
        {
            a = a.parent!;
        }

        for (var i = depthB; i > depthA; i--)
        {
            b = b.parent!;
        }

        if (ReferenceEquals(a, b))
        {
            return depthA.CompareTo(depthB);
        }

        while (!ReferenceEquals(a.parent, b.parent))
        {
            (a, b) = (a.parent!, b.parent!);
        }

        return a.SiblingIndex.CompareTo(b.SiblingIndex);
    }

    int Depth => parent is null ? 0 : parent.Depth + 1;

    /// <summary>The place among the siblings: later ones are drawn on top and hit first.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (IsDestroyed)
            {
                return;
            }

            var siblings = Siblings;
            var from = siblings.IndexOf(this);
            var to = Math.Clamp(value, 0, siblings.Count - 1);
            if (from == to)
            {
                return;
            }

            siblings.RemoveAt(from);
            siblings.Insert(to, this);
            World.MarkLayout(parent);
            World.TreeChanged(this);
        }
    }

    public void MakeFirst() => SiblingIndex = 0;

    public void MakeLast() => SiblingIndex = Siblings.Count - 1;

    List<SceneObject> Siblings => parent?.children ?? World.RootList;
}
