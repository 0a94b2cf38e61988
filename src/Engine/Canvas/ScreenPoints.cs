using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Screen points on the planes of rectangles, which may be turned in space. No camera: the one of the rectangle's canvas.</summary>
public static class ScreenPoints
{
    /// <summary>The point in the rectangle's local coordinates; false where the view runs beside its plane.</summary>
    public static bool TryToLocal(SceneObject rect, Vector2 screenPoint, Camera? camera, out Vector2 local)
    {
        local = default;
        return RayThrough(rect, screenPoint, camera) is { } ray && TryToLocal(rect, ray, out local);
    }

    public static bool TryToWorld(SceneObject rect, Vector2 screenPoint, Camera? camera, out Vector3 world)
    {
        var known = TryToLocal(rect, screenPoint, camera, out var local);
        world = known ? rect.ToWorld(new Vector3(local, 0)) : default;
        return known;
    }

    public static bool Contains(SceneObject rect, Vector2 screenPoint, Camera? camera = null) =>
        TryToLocal(rect, screenPoint, camera, out var local) && rect.Rect.Contains(local);

    /// <summary>Solves origin + x * right + y * up = a point of the ray, which is cheaper than an inverse matrix.</summary>
    internal static bool TryToLocal(SceneObject rect, in Ray ray, out Vector2 local)
    {
        var matrix = rect.WorldMatrix;
        var right = new Vector3(matrix.M11, matrix.M12, matrix.M13);
        var up = new Vector3(matrix.M21, matrix.M22, matrix.M23);
        var way = ray.Origin - matrix.Translation;
        var besideUp = Vector3.Cross(up, ray.Direction);
        var besideRight = Vector3.Cross(right, ray.Direction);
        var scale = Vector3.Dot(besideUp, right);
        if (MathF.Abs(scale) < 1e-9f)
        {
            local = default;
            return false;
        }

        // Both triple products are the same volume with opposite signs.
        local = new Vector2(Vector3.Dot(besideUp, way) / scale, Vector3.Dot(besideRight, way) / -scale);
        return true;
    }

    static Ray? RayThrough(SceneObject rect, Vector2 screenPoint, Camera? camera) =>
        camera is { IsDestroyed: false } ? camera.ScreenToRay(screenPoint) : Canvas.Of(rect)?.RayAt(screenPoint);
}
