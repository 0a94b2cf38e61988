using System.Numerics;

namespace Veltrane.Client;

/// <summary>Measures and places the rectangles of UI objects, whatever their anchors are.</summary>
public static class RectTransformExtensions
{
    public enum FitMode
    {
        FitToRect,
        FitOutside,
        FitInside,
        FitToWidth,
        FitToHeight,
    }

    public enum ScaleMode
    {
        Scale,
        RectSize,
    }

    extension(SceneObject rect)
    {
        public void SetDefaultScale() => rect.LocalScale = Vector3.One;

        /// <summary>Signs and names over somebody who has turned round do not turn with him.</summary>
        public void StayReadable()
        {
            if (rect.WorldMatrix.M11 < 0)
            {
                rect.LocalScale = rect.LocalScale with { X = -rect.LocalScale.X };
            }
        }

        public void SetPivotAndAnchors(Vector2 point) => rect.Pivot = rect.AnchorMin = rect.AnchorMax = point;

        public Vector2 GetSize() => rect.Size;

        public float GetWidth() => rect.Size.X;

        public float GetHeight() => rect.Size.Y;

        public void SetWidth(float width) => rect.SetSize(new Vector2(width, rect.Size.Y));

        public void SetHeight(float height) => rect.SetSize(new Vector2(rect.Size.X, height));

        public void SetPositionOfPivot(Vector2 position) => rect.SetCorner(position, rect.Pivot);

        public void SetLeftBottomPosition(Vector2 position) => rect.SetCorner(position, Vector2.Zero);

        public void SetLeftTopPosition(Vector2 position) => rect.SetCorner(position, Vector2.UnitY);

        public void SetRightBottomPosition(Vector2 position) => rect.SetCorner(position, Vector2.UnitX);

        public void SetRightTopPosition(Vector2 position) => rect.SetCorner(position, Vector2.One);

        public Vector3 GetCenterWorldPos() => rect.ToWorld(new Vector3(rect.Rect.Center, 0));

        public Rect GetWorldRect()
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            rect.GetWorldCorners(corners);
            var (low, high) = (corners[0], corners[0]);
            foreach (var corner in corners)
            {
                (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
            }

            return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y);
        }

        /// <summary>The nearest point within the rectangle, in its own coordinates.</summary>
        public Vector3 ClampLocalPos(Vector3 local)
        {
            var area = rect.Rect;
            return new Vector3(Vector2.Clamp(new Vector2(local.X, local.Y), area.Min, area.Max), local.Z);
        }

        /// <summary>Keeps the shape, except with <see cref="FitMode.FitToRect"/>.</summary>
        public void FitRectTransformToRect(Rect target, FitMode fitMode, ScaleMode scaleMode)
        {
            var size = rect.Size;
            var factors = target.Size / Vector2.Max(size, new Vector2(1e-6f));
            factors = fitMode switch
            {
                FitMode.FitToRect => factors,
                FitMode.FitInside => new Vector2(Math.Min(factors.X, factors.Y)),
                FitMode.FitToWidth => new Vector2(factors.X),
                FitMode.FitToHeight => new Vector2(factors.Y),
                _ => new Vector2(Math.Max(factors.X, factors.Y)),
            };
            if (scaleMode == ScaleMode.RectSize)
            {
                rect.SetSize(size * factors);
            }
            else
            {
                rect.LocalScale = new Vector3(factors, rect.LocalScale.Z);
            }
        }

        /// <summary>Where a point of the world appears on the plane of this rectangle, in its own coordinates.</summary>
        public Vector3 ProjectPointToPlane(Vector3 worldPos)
        {
            var camera = ZVCCamera.GetSubUICamera();
            var screen = camera?.WorldToScreen(worldPos) ?? worldPos;
            return ScreenPoints.TryToLocal(rect, new Vector2(screen.X, screen.Y), camera, out var local)
                ? new Vector3(local, 0)
                : Vector3.Zero;
        }

        public Vector3 ProjectPointToPlaneWorldPos(Vector3 worldPos) => rect.ToWorld(rect.ProjectPointToPlane(worldPos));

        void SetCorner(Vector2 position, Vector2 corner)
        {
            var local = position + ((rect.Pivot - corner) * rect.Size);
            rect.LocalPosition = new Vector3(local, rect.LocalPosition.Z);
        }
    }
}
