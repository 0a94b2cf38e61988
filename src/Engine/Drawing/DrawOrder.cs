using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Finds what a camera sees and draws it back to front: by sorting layer, sorting order, distance along the view, and place in the
/// tree, where later lies on top.
/// </summary>
static class DrawOrder
{
    static readonly Stack<List<Entry>> Spare = new();

    /// <summary>All of the scene.</summary>
    public static void Collect(Camera camera, DrawList list)
    {
        var found = Rent();
        foreach (var root in World.RootList)
        {
            Find(root, camera, found, inBlock: false, self: null);
        }

        DrawSorted(found, list, Color.White);
    }

    /// <summary>What stands below an object, for a component that draws its subtree.</summary>
    public static void CollectBelow(Drawable owner, Camera camera, DrawList list, in Color tint)
    {
        var found = Rent();
        Find(owner.Object, camera, found, inBlock: false, owner);
        DrawSorted(found, list, tint);
    }

    static List<Entry> Rent() => Spare.Count > 0 ? Spare.Pop() : [];

    static void Find(SceneObject at, Camera camera, List<Entry> found, bool inBlock, Drawable? self)
    {
        if (!at.IsActive)
        {
            return;
        }

        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Drawable { IsRunning: true } drawable && !ReferenceEquals(drawable, self))
            {
                if ((!inBlock || drawable.SortsAlone) && drawable.IsSeenBy(camera))
                {
                    found.Add(new Entry(drawable, Depth(drawable, camera), found.Count));
                }

                inBlock |= drawable.DrawsSubtree;
            }
        }

        var children = at.Children;
        for (var i = 0; i < children.Count; i++)
        {
            Find(children[i], camera, found, inBlock, self);
        }
    }

    static float Depth(Drawable drawable, Camera camera) => System.Numerics.Vector3.Dot(drawable.Object.Position, camera.Forward);

    static void DrawSorted(List<Entry> found, DrawList list, in Color tint)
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
        Spare.Push(found);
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
