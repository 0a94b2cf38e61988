using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Finds what a camera sees and draws it back to front: by sorting layer, sorting order, distance along the view, and place in the
/// tree, where later lies on top.
/// </summary>
sealed class DrawOrder
{
    static readonly Stack<DrawOrder> Spare = new();

    /// <summary>Running ones that draw their subtree. Walking through big canvases for the few that sort alone would cost every frame.</summary>
    static readonly List<Drawable> Blocks = [];

    readonly List<Entry> found = [];
    Camera camera = null!;
    Vector3 forward;
    Drawable? owner;

    /// <summary>Collects what the camera sees of the whole scene.</summary>
    public static void Collect(Camera camera, DrawList list)
    {
        var order = Rent(camera, owner: null);
        foreach (var root in World.RootList)
        {
            order.Find(root);
        }

        order.FindAlone();
        order.Draw(list, Color.White);
    }

    /// <summary>What stands below an object, for a component that sorts its subtree.</summary>
    public static void CollectBelow(Drawable owner, Camera camera, DrawList list, in Color tint)
    {
        var order = Rent(camera, owner);
        order.Find(owner.Object);
        order.FindAlone();
        order.Draw(list, tint);
    }

    internal static void Register(Component component)
    {
        if (component is Drawable { DrawsSubtree: true } block)
        {
            Blocks.Add(block);
        }
    }

    internal static void Unregister(Component component)
    {
        if (component is Drawable { DrawsSubtree: true } block)
        {
            Blocks.Remove(block);
        }
    }

    internal static void Forget() => Blocks.Clear();

    static DrawOrder Rent(Camera camera, Drawable? owner)
    {
        var order = Spare.Count > 0 ? Spare.Pop() : new DrawOrder();
        (order.camera, order.forward, order.owner) = (camera, camera.Forward, owner);
        return order;
    }

    void Find(SceneObject at)
    {
        if (!at.IsActive)
        {
            return;
        }

        var isBlock = false;
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Drawable { IsRunning: true } drawable && !ReferenceEquals(drawable, owner))
            {
                Add(drawable);
                isBlock |= drawable.DrawsSubtree;
            }
        }

        if (isBlock && !camera.IsForCaptures)
        {
            return;
        }

        var children = at.Children;
        for (var i = 0; i < children.Count; i++)
        {
            Find(children[i]);
        }
    }

    /// <summary>Adds the canvases that lie within others and have a drawing order of their own.</summary>
    void FindAlone()
    {
        foreach (var block in Blocks)
        {
            if (block.SortsAlone && IsMine(block))
            {
                Add(block);
            }
        }
    }

    /// <summary>Whether it lies below another block, and in that part of the tree that is sorted here.</summary>
    bool IsMine(Drawable block)
    {
        var inBlock = false;
        for (var at = block.Object.Parent; at is not null; at = at.Parent)
        {
            if (owner is not null && ReferenceEquals(at, owner.Object))
            {
                return inBlock;
            }

            foreach (var component in at.ComponentList)
            {
                if (component is SortingGroup { IsRunning: true })
                {
                    return false;
                }

                inBlock |= component is Drawable { DrawsSubtree: true, IsRunning: true };
            }
        }

        return owner is null && inBlock;
    }

    void Add(Drawable drawable)
    {
        if (drawable.IsSeenBy(camera))
        {
            found.Add(new Entry(drawable, Vector3.Dot(drawable.Object.Position, forward), found.Count));
        }
    }

    void Draw(DrawList list, in Color tint)
    {
        CollectionsMarshal.AsSpan(found).Sort(static (a, b) => a.CompareTo(b));
        foreach (var entry in found)
        {
            try
            {
                entry.Drawable.DrawWithProperties(list, tint);
            }
            catch (Exception fault)
            {
                LogOnce.Error($"{entry.Drawable}: {fault.GetType().Name}: {fault.Message}\n{fault.StackTrace}");
            }
        }

        found.Clear();
        Spare.Push(this);
    }

    readonly record struct Entry(Drawable Drawable, float Depth, int Place) : IComparable<Entry>
    {
        public int CompareTo(Entry other)
        {
            var order = Drawable.LayerIndex.CompareTo(other.Drawable.LayerIndex);
            order = order != 0 ? order : Drawable.SortingOrder.CompareTo(other.Drawable.SortingOrder);
            order = order != 0 ? order : other.Depth.CompareTo(Depth);
            return order != 0 ? order : Place.CompareTo(other.Place);
        }
    }
}
