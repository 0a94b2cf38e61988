/*
 * Finds the objects under a screen point, topmost first. The outer Walk takes the canvases in
 * turn, makes a ray for each and checks what stands around the canvas; the inner Walk then goes
 * down its tree. The inner one returns true once a single hit was wanted and found, which ends
 * both.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Finds what lies under a screen point. It looks at the tree as it stands, so a part made a moment ago already counts.</summary>
static class HitTest
{
    static readonly List<SceneObject> One = [];

    public static SceneObject? First(Vector2 screenPoint)
    {
        One.Clear();
        Walk(screenPoint, One, all: false);
        return One.Count > 0 ? One[0] : null;
    }

    /// <summary>
    /// Appends without clearing, so entries already in the list stay in front of the new hits.
    /// </summary>
    public static void All(Vector2 screenPoint, List<SceneObject> into) => Walk(screenPoint, into, all: true);

    static void Walk(Vector2 screenPoint, List<SceneObject> into, bool all)
    {
        foreach (var canvas in Canvas.TopmostFirst())
        {
            if (!canvas.TakesHits)
            {
                continue;
            }

            var ray = canvas.RayAt(screenPoint);
            // The ancestors are checked here because the inner walk starts at the canvas's own
            // object and looks only downwards.
            if (IsOpenAbove(canvas.Object.Parent, ray) && Walk(canvas, canvas.Object, ray, into, all))
            {
                return;
            }
        }
    }

    /// <summary>Whether no group or mask around a canvas keeps the pointer out.</summary>
    static bool IsOpenAbove(SceneObject? at, in Ray ray)
    {
        for (; at is not null; at = at.Parent)
        {
            if (!IsOpen(at, ray))
            {
                return false;
            }
        }

        return true;
    }

    static bool IsOpen(SceneObject at, in Ray ray)
    {
        foreach (var component in at.ComponentList)
        {
            // A mask closes its subtree where the ray gives no local point or one outside its
            // rectangle; a group does so wherever the point lies.
            if (
                component is OpacityGroup { IsRunning: true, CatchesHits: false }
                || (component is Mask { IsRunning: true } && !(ScreenPoints.TryToLocal(at, ray, out var local) && at.Rect.Contains(local)))
            )
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Adds hits, the last drawn first. True: no more are wanted.</summary>
    static bool Walk(Canvas canvas, SceneObject at, in Ray ray, List<SceneObject> into, bool all)
    {
        if (!at.IsActive || !IsOpen(at, ray) || !BelongsTo(canvas, at))
        {
            return false;
        }

        var children = at.ChildList;
        // Children go before their parent, whose own rectangle is not asked yet: a child reaching
        // beyond it can still be hit unless a mask cuts it off.
        for (var i = children.Count - 1; i >= 0; i--)
        {
            if (Walk(canvas, children[i], ray, into, all))
            {
                return true;
            }
        }

        if (!IsHit(at, ray))
        {
            return false;
        }

        into.Add(at);
        return !all;
    }

    static bool BelongsTo(Canvas canvas, SceneObject at)
    {
        foreach (var component in at.ComponentList)
        {
            if (component is Canvas { IsRunning: true } nested && !ReferenceEquals(nested, canvas))
            {
                // A nested canvas that sorts itself or takes no hits ends this walk; the objects
                // of others count as the outer canvas's.
                return !nested.OverrideSorting && nested.TakesHits;
            }
        }

        return true;
    }

    static bool IsHit(SceneObject at, in Ray ray)
    {
        foreach (var component in at.ComponentList)
        {
            if (
                component is Graphic { CatchesHits: true, IsRunning: true } graphic
                && ScreenPoints.TryToLocal(at, ray, out var local)
                && at.Rect.Contains(local)
                && graphic.IsHitAt(local)
            )
            {
                return true;
            }
        }

        return false;
    }
}
