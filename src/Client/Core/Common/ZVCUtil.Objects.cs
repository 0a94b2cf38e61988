using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>What nearly every screen needs. A part that a layout leaves out is skipped without a word.</summary>
public static partial class ZVCUtil
{
    /// <summary>Value for a coordinate or scale that is to stay as it is.</summary>
    const float Keep = -1;

    public static void SetGameobjectActive(SceneObject? targetObj, bool bValue) => targetObj?.SetActive(bValue);

    public static void SetGameobjectActive(Component? targetMono, bool bValue) => targetMono?.Object?.SetActive(bValue);

    public static void SetGameObjectPos(SceneObject go, float x, float y, float z) => go.Position = new Vector3(x, y, z);

    public static void SetGameObjectLocalPos(SceneObject go, float x, float y, float z) => go.LocalPosition = new Vector3(x, y, z);

    /// <summary>-1 keeps that part of the scale.</summary>
    public static void SetGameObjectLocalScale(SceneObject go, float x, float y, float z)
    {
        var now = go.LocalScale;
        go.LocalScale = new Vector3(x == Keep ? now.X : x, y == Keep ? now.Y : y, z == Keep ? now.Z : z);
    }

    public static void SetGameObjectLocalScaleRel(SceneObject go, float x, float y, float z) => go.LocalScale += new Vector3(x, y, z);

    /// <summary>The depth is not scaled.</summary>
    public static void SetGameObjectLocalScaleRel(SceneObject go, float fFactor) => go.LocalScale *= new Vector3(fFactor, fFactor, 1);

    public static void SetRectTransformLocalRotate(SceneObject rt, float x, float y, float z) => rt.LocalAngles = new Vector3(x, y, z);

    public static void SetRectTranformSizeDelta(SceneObject rt, float x, float y) => rt.SizeDelta = new Vector2(x, y);

    /// <summary>The render layer of an object and of all below it.</summary>
    public static void SetLayer(SceneObject? trans, int layer)
    {
        if (trans is not { IsDestroyed: false })
        {
            return;
        }

        trans.Layer = layer;
        foreach (var child in trans.Children)
        {
            SetLayer(child, layer);
        }
    }

    /// <summary>Makes a scrolled text's area as high as the text, and begins at its top.</summary>
    public static void SetScrollSize(Label scrollText, SceneObject scrollTextRect, float scrollYOrg)
    {
        scrollTextRect.SetHeight(Math.Max(scrollYOrg, scrollText.PreferredHeight));
        scrollTextRect.AnchoredPosition = scrollTextRect.AnchoredPosition with { Y = 0 };
    }

    /// <summary>Despite its name, switches the renderers on or off.</summary>
    public static void SetParticleSystemRendererSortOrder(List<ParticleRenderer> renderers, bool bEnable) =>
        renderers.ForEach(renderer => renderer.Enabled = bEnable);

    public static void SetSpriteRendererSortOrder(SpriteRenderer[] renderers, Material? cMaterial)
    {
        if (cMaterial is null)
        {
            return;
        }

        foreach (var renderer in renderers)
        {
            renderer.Material = cMaterial;
        }
    }
}
