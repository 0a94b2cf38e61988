using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A rectangle of some object, as its four world corners, that cuts what is drawn inside it.</summary>
public readonly record struct Clip(Vector3 LowerLeft, Vector3 UpperLeft, Vector3 UpperRight, Vector3 LowerRight)
{
    /// <summary>The clip around this one in the same list, or -1.</summary>
    public int Outer { get; init; } = -1;

    /// <summary>A picture whose own shape cuts, in place of the whole rectangle. Its borders keep their size.</summary>
    public Sprite? Shape { get; init; }

    /// <summary>Multiplied with (world point, 1) each gives the place in the rectangle, 0 to 1, along its lower and its left side.</summary>
    internal (Vector4 X, Vector4 Y) Axes
    {
        get
        {
            var (right, up) = (LowerRight - LowerLeft, UpperLeft - LowerLeft);
            // Turned and unevenly scaled parents make the sides lean: hence both of them in each axis.
            var (rightRight, rightUp, upUp) = (Vector3.Dot(right, right), Vector3.Dot(right, up), Vector3.Dot(up, up));
            var area = Math.Max((rightRight * upUp) - (rightUp * rightUp), 1e-12f);
            var x = ((right * upUp) - (up * rightUp)) / area;
            var y = ((up * rightRight) - (right * rightUp)) / area;
            return (new Vector4(x, -Vector3.Dot(x, LowerLeft)), new Vector4(y, -Vector3.Dot(y, LowerLeft)));
        }
    }

    /// <summary>The shape's corners in its texture, and its borders (left, bottom, right, top) as parts of the rectangle and of the shape.</summary>
    internal (Vector4 Uv, Vector4 Border, Vector4 BorderUv) ShapeParts
    {
        get
        {
            if (Shape is not { } shape)
            {
                return (new Vector4(0, 1, 1, 0), Vector4.Zero, Vector4.Zero);
            }

            var (upperLeft, lowerRight) = shape.Uvs;
            var size = Vector2.Max(new Vector2((LowerRight - LowerLeft).Length(), (UpperLeft - LowerLeft).Length()), new Vector2(0.001f));
            var border = shape.Border / shape.Density / new Vector4(size, size.X, size.Y);
            // Borders that are larger than the shape shrink together.
            var squeeze = Math.Max(1, Math.Max(border.X + border.Z, border.Y + border.W));
            return (
                new Vector4(upperLeft.X, lowerRight.Y, lowerRight.X, upperLeft.Y),
                border / squeeze,
                shape.Border / new Vector4(shape.Area.Size, shape.Area.Width, shape.Area.Height)
            );
        }
    }
}
