using System.Numerics;

namespace Veltrane.Engine;

/// <remarks>Screen points are pixels from the lower left corner of what the camera draws to; their z is the distance along its view.</remarks>
public sealed partial class Camera
{
    const float FarPlane = 1_000_000;

    public Vector3 Forward => Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitZ, Object.WorldMatrix));

    public Vector3 Up => Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitY, Object.WorldMatrix));

    /// <summary>From the world to clip space; the whole turn from camera to screen is here.</summary>
    public Matrix4x4 WorldToClip => WorldToView * Projection;

    Matrix4x4 WorldToView
    {
        get
        {
            var world = Object.WorldMatrix;
            // A scale of the camera's object, a fitted canvas for instance, must not zoom.
            var (right, up, forward) = (Axis(world, Vector3.UnitX), Axis(world, Vector3.UnitY), Axis(world, Vector3.UnitZ));
            var at = world.Translation;
            return new Matrix4x4(
                right.X,
                up.X,
                forward.X,
                0,
                right.Y,
                up.Y,
                forward.Y,
                0,
                right.Z,
                up.Z,
                forward.Z,
                0,
                -Vector3.Dot(right, at),
                -Vector3.Dot(up, at),
                -Vector3.Dot(forward, at),
                1
            );
        }
    }

    Matrix4x4 Projection
    {
        get
        {
            var aspect = Aspect;
            if (Orthographic)
            {
                var half = Math.Max(Size, 0.0001f);
                var depth = FarPlane - NearPlane;
                return new Matrix4x4(
                    1 / (half * aspect),
                    0,
                    0,
                    0,
                    0,
                    1 / half,
                    0,
                    0,
                    0,
                    0,
                    2 / depth,
                    0,
                    0,
                    0,
                    -1 - (2 * NearPlane / depth),
                    1
                );
            }

            var zoom = 1 / MathF.Tan(Math.Clamp(FieldOfView, 0.1f, 179) * MathF.PI / 360);
            // Without a far plane: far layers never vanish, and nothing compares depths.
            return new Matrix4x4(zoom / aspect, 0, 0, 0, 0, zoom, 0, 0, 0, 0, 1, 1, 0, 0, -2 * Math.Max(NearPlane, 0.01f), 0);
        }
    }

    /// <summary>Pixels of the part of the target that the camera draws to.</summary>
    public Vector2 PixelSize => TargetSize * Viewport.Size;

    internal Vector2 PixelCenter => Viewport.Center * TargetSize;

    Vector2 TargetSize => Target is null ? Screen.Size : new Vector2(Target.Width, Target.Height);

    public Vector3 WorldToScreen(Vector3 world)
    {
        var view = Vector3.Transform(world, WorldToView);
        var clip = Vector4.Transform(new Vector4(view, 1), Projection);
        // Behind a perspective camera the sides would swap: keep the sign, callers look at the depth.
        var w = MathF.Abs(clip.W) < 1e-6f ? 1e-6f : clip.W;
        var part = (new Vector2(clip.X, clip.Y) / w / 2) + new Vector2(0.5f);
        return new Vector3((Viewport.Min + (part * Viewport.Size)) * TargetSize, view.Z);
    }

    /// <summary>The world point under a screen point at the distance that its z says.</summary>
    public Vector3 ScreenToWorld(Vector3 point)
    {
        var part = ((new Vector2(point.X, point.Y) / TargetSize) - Viewport.Min) / Viewport.Size;
        var half = Orthographic ? Size : point.Z * MathF.Tan(FieldOfView * MathF.PI / 360);
        var view = new Vector3(((part * 2) - Vector2.One) * half * new Vector2(Aspect, 1), point.Z);
        return Vector3.Transform(view, ViewToWorld);
    }

    /// <summary>The world point under a screen point on the near plane.</summary>
    public Vector3 ScreenToWorld(Vector2 point) => ScreenToWorld(new Vector3(point, NearPlane));

    public Ray ScreenToRay(Vector2 point)
    {
        var near = ScreenToWorld(point);
        return new Ray(near, Vector3.Normalize(ScreenToWorld(new Vector3(point, NearPlane + 1)) - near));
    }

    Matrix4x4 ViewToWorld => Matrix4x4.Invert(WorldToView, out var inverse) ? inverse : Matrix4x4.Identity;

    /// <summary>Texts keep to whole pixels. With a perspective that holds on the plane of the world's origin, where the canvases stand.</summary>
    void SetPixelGrid(DrawList list)
    {
        var distance = Math.Max(Vector3.Dot(Forward, -Object.Position), Math.Max(NearPlane, 1));
        var corner = ScreenToWorld(new Vector3(Viewport.Min * TargetSize, distance));
        var above = ScreenToWorld(new Vector3(Viewport.Min * TargetSize + Vector2.UnitY, distance));
        list.PixelsPerUnit = 1 / Math.Max((above - corner).Length(), 1e-6f);
        list.PixelOrigin = new Vector2(corner.X, corner.Y);
    }

    static Vector3 Axis(in Matrix4x4 matrix, Vector3 axis)
    {
        var turned = Vector3.TransformNormal(axis, matrix);
        return turned.LengthSquared() > 1e-12f ? Vector3.Normalize(turned) : axis;
    }
}
