using System.Numerics;

namespace Veltrane.Client;

// Points and rectangles between the world, the screen and the UI, and cameras and rectangles that fit each other.
public static partial class ZVCCamera
{
    public enum FitMode
    {
        FitToScreen,
        FitAuto,
        FitToWidth,
        FitToHeight,
    }

    public enum ScaleMode
    {
        Scale,
        RectSize,
    }

    /// <summary>Outside of battles, the camera's view stays inside this rectangle.</summary>
    static SceneObject? m_rectCamMoveBound;

    /// <summary>Where the camera may be without its view leaving that rectangle.</summary>
    static Rect m_rectCamBound;

    public static void SetBoundRectTransform(SceneObject? rect)
    {
        m_rectCamMoveBound = rect;
        if (rect is not null)
        {
            m_rectCamBound = GetCameraBoundRect(rect, m_CamPosTemp.Z);
        }
    }

    public static Vector3 GetScreenPosToWorldPos(float x, float y) => GetCamera()?.ScreenToWorld(new Vector2(x, y)) ?? default;

    /// <summary>Where the UI over the battle has to stand to cover a point of the battle.</summary>
    public static Vector3 GetWorldPosToScreenPos(float x, float y, float z) =>
        GetCamera() is { } main && GetSubUICamera() is { } ui ? ui.ScreenToWorld(main.WorldToScreen(new Vector3(x, y, z))) : default;

    public static Rect GetWorldRect(SceneObject? rect, out Vector3 center)
    {
        center = default;
        if (rect is not { IsDestroyed: false })
        {
            return default;
        }

        var (bottomLeft, topLeft, topRight, bottomRight) = GetCorners(rect);
        center = (topLeft + bottomRight) / 2;
        var size = new Vector2(MathF.Abs(topRight.X - topLeft.X), MathF.Abs(topRight.Y - bottomRight.Y));
        return new Rect(new Vector2(center.X, center.Y) - (size / 2), size);
    }

    /// <summary>What a camera at that depth sees on the plane of the rectangle.</summary>
    public static Rect GetCameraRectOnRectTransform(SceneObject? rect, Camera? camera, float CameraWorldZPos)
    {
        if (rect is not { IsDestroyed: false } || camera is null)
        {
            return default;
        }

        GetWorldRect(rect, out var center);
        var size = GetViewSize(camera, center.Z - CameraWorldZPos);
        return new Rect(new Vector2(center.X, center.Y) - (size / 2), size);
    }

    public static Rect GetCameraBoundRect(SceneObject? rect, float CameraZPos)
    {
        if (GetCamera() is not { } camera)
        {
            return default;
        }

        var area = GetWorldRect(rect, out var center);
        var size = Vector2.Max(area.Size - GetViewSize(camera, center.Z - CameraZPos), Vector2.Zero);
        return new Rect(new Vector2(center.X, center.Y) - (size / 2), size);
    }

    /// <summary>Places a camera so that it shows just the rectangle.</summary>
    public static void FitCameraToRect(Camera camera, SceneObject rect)
    {
        var (bottomLeft, topLeft, topRight, bottomRight) = GetCorners(rect);
        FitCameraToWorldRect(camera, bottomLeft, topLeft, topRight, bottomRight);
    }

    public static void FitCameraToWorldRect(Camera camera, Vector3 bottomLeft, Vector3 topLeft, Vector3 topRight, Vector3 bottomRight)
    {
        const float Distance = 10;
        var center = (topLeft + bottomRight) / 2;
        var height = topRight.Y - bottomRight.Y;
        if (height <= 0)
        {
            return;
        }

        camera.AspectOverride = (topRight.X - topLeft.X) / height;
        if (camera.Orthographic)
        {
            camera.Size = height / 2;
            camera.Object.Position = center with { Z = Math.Min(topLeft.Z, bottomRight.Z) - Distance };
            return;
        }

        var outward = Vector3.Normalize(Vector3.Cross(topLeft - center, topRight - center));
        camera.Object.Position = center + (outward * ((topLeft.Y - center.Y) / HalfTangent(camera)));
        camera.Object.LocalAngles =
            new Vector3(MathF.Asin(Math.Clamp(outward.Y, -1, 1)), MathF.Atan2(-outward.X, -outward.Z), 0) * (180 / MathF.PI);
    }

    /// <summary>Stands a rectangle before the main camera so that it fills the view's height.</summary>
    public static void FitRectToCamera(SceneObject? rect)
    {
        if (rect is not { IsDestroyed: false } || GetCamera() is not { } camera)
        {
            return;
        }

        if (Screen.Width > Screen.Height)
        {
            rect.SetWidth(rect.Size.Y * GetScreenRatio(bSafeRect: false));
        }

        var (bottomLeft, topLeft, _, _) = GetCorners(rect);
        rect.Position = camera.Object.Position + (camera.Forward * ((topLeft.Y - bottomLeft.Y) / 2 / HalfTangent(camera)));
    }

    /// <summary>Makes a rectangle as large as what the camera sees of its plane from the farthest point that it goes to.</summary>
    /// <param name="CameraMoveRectSize">How much further the camera moves sideways.</param>
    public static void RescaleRectToCameraFrustrum(
        SceneObject? rect,
        Camera? targetCamera,
        Vector2 CameraMoveRectSize,
        float farthestZPosition,
        FitMode fitMode = FitMode.FitAuto,
        ScaleMode scaleMode = ScaleMode.Scale
    )
    {
        if (rect is not { IsDestroyed: false } || targetCamera is null || rect.Size.X <= 0 || rect.Size.Y <= 0)
        {
            return;
        }

        var wanted = GetCameraRectOnRectTransform(rect, targetCamera, farthestZPosition).Size + CameraMoveRectSize;
        var shape = GetWorldRect(rect, out _).Size;
        var aspect = shape.Y > 0 ? shape.X / shape.Y : 1;
        var isHeightLed = fitMode == FitMode.FitToHeight || (fitMode == FitMode.FitAuto && shape.X / wanted.X > shape.Y / wanted.Y);
        var size =
            fitMode == FitMode.FitToScreen ? wanted
            : isHeightLed ? wanted with { X = wanted.Y * aspect }
            : wanted with { Y = wanted.X / aspect };
        if (scaleMode == ScaleMode.RectSize)
        {
            rect.SetSize(size);
        }
        else
        {
            rect.LocalScale = new Vector3(size / rect.Size, rect.LocalScale.Z);
        }
    }

    /// <summary>The camera position from which the rectangle's height fills the view.</summary>
    public static Vector3 CameraPositionOfFitRectHeight(SceneObject rect, Camera targetCamera)
    {
        var distance = rect.Size.Y * rect.WorldScale.Y / 2 / HalfTangent(targetCamera);
        var (sin, cos) = MathF.SinCos(rect.LocalAngles.X * MathF.PI / 180);
        return rect.Position - new Vector3(0, distance * sin, distance * cos);
    }

    static void KeepWithinBound()
    {
        if (m_rectCamMoveBound is not { IsDestroyed: false } bound)
        {
            return;
        }

        if (m_CamPosTemp.Z != PositionNow(bUseEdge: true).Z)
        {
            m_rectCamBound = GetCameraBoundRect(bound, m_CamPosTemp.Z);
        }

        var kept = Vector2.Clamp(new Vector2(m_CamPosTemp.X, m_CamPosTemp.Y), m_rectCamBound.Min, m_rectCamBound.Max);
        m_CamPosTemp = new Vector3(kept, m_CamPosTemp.Z);
    }

    static Vector2 GetViewSize(Camera camera, float distance)
    {
        var height = 2 * (camera.Orthographic ? camera.Size : MathF.Abs(distance) * HalfTangent(camera));
        return new Vector2(height * GetScreenRatio(bSafeRect: false), height);
    }

    static float HalfTangent(Camera camera) => MathF.Tan(camera.FieldOfView * MathF.PI / 360);

    static (Vector3 BottomLeft, Vector3 TopLeft, Vector3 TopRight, Vector3 BottomRight) GetCorners(SceneObject rect)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        return (corners[0], corners[1], corners[2], corners[3]);
    }
}
