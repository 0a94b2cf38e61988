/*
 * Draws the tree below the canvas's object, parents before children, and hands on to each child
 * the tint and clips gathered on the way. Draw first takes in the fading and clips from outside
 * when the canvas sorts alone; then DrawTree descends and calls DrawOwn for each object's
 * components. Clips form a stack in the draw list, so each push here needs its pop.
 */
using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class Canvas
{
    public override void Draw(DrawList list, in Color tint)
    {
        var inherited = tint;
        var clips = OverrideSorting ? EnterOuter(Object.Parent, list, ref inherited) : 0;
        DrawTree(Object, list, inherited);
        while (clips-- > 0)
        {
            list.PopClip();
        }
    }

    /// <summary>Sorted alone, a canvas still fades and is cut with what stands around it. Returns the number of clips.</summary>
    static int EnterOuter(SceneObject? at, DrawList list, ref Color tint)
    {
        if (at is null)
        {
            return 0;
        }

        // The outermost parents come first, so that their clips lie at the bottom of the stack and
        // inner ones go on top.
        var clips = EnterOuter(at.Parent, list, ref tint);
        foreach (var component in at.ComponentList)
        {
            if (component is OpacityGroup { IsRunning: true } group)
            {
                tint = tint.WithAlpha(tint.A * group.Alpha);
            }
            else if (component is Mask { IsRunning: true } mask)
            {
                list.PushClip(mask.Clip);
                clips++;
            }
        }

        return clips;
    }

    /// <summary>
    /// The tint is this call's own copy, so a group fades its object and what stands below, but no
    /// siblings: 0.5 inside 0.5 leaves a quarter of the alpha.
    /// </summary>
    void DrawTree(SceneObject at, DrawList list, Color tint)
    {
        if (!at.IsActive)
        {
            return;
        }

        Mask? mask = null;
        foreach (var component in at.ComponentList)
        {
            switch (component)
            {
                case OpacityGroup { IsRunning: true } group:
                    tint = tint.WithAlpha(tint.A * group.Alpha);
                    break;
                case Mask { IsRunning: true } found:
                    mask = found;
                    break;
                // A canvas with its own sorting is left out with its whole tree, since its own
                // Draw covers that.
                case Canvas { IsRunning: true, OverrideSorting: true } alone when !ReferenceEquals(alone, this):
                    return;
            }
        }

        // The object's own components are drawn before the mask's clip is pushed, so the mask cuts
        // only the children.
        if (tint.A <= 0 || DrawOwn(at, mask, list, tint))
        {
            return;
        }

        if (mask is not null)
        {
            list.PushClip(mask.Clip);
        }

        foreach (var child in at.ChildList)
        {
            DrawTree(child, list, tint);
        }

        if (mask is not null)
        {
            list.PopClip();
        }
    }

    /// <summary>What has no render layer of its own is seen with its canvas, wherever it was made: a template's copy, a pooled figure.</summary>
    static bool IsSeenInCanvas(Drawable drawable, Camera view) =>
        (drawable.Object.Layer == 0 && !view.IsForCaptures) || drawable.IsSeenBy(view);

    /// <summary>Draws the object's own components; true when one of them has drawn what stands below, too.</summary>
    static bool DrawOwn(SceneObject at, Mask? mask, DrawList list, in Color tint)
    {
        foreach (var component in at.ComponentList)
        {
            if (
                component is not Drawable { IsRunning: true } drawable
                || drawable is Canvas
                || (mask is { ShowPicture: false } && drawable is Graphic)
                || (Camera.Current is { } view && !IsSeenInCanvas(drawable, view))
            )
            {
                continue;
            }

            try
            {
                drawable.DrawWithProperties(list, tint);
            }
            catch (Exception fault)
            {
                // A component that fails is logged, and the rest of the canvas is still drawn.
                LogOnce.Error($"{drawable}: {fault.GetType().Name}: {fault.Message}\n{fault.StackTrace}");
            }

            if (drawable.DrawsSubtree)
            {
                return true;
            }
        }

        return false;
    }
}
