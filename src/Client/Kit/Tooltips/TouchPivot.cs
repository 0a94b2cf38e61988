using System.Numerics;

namespace Veltrane.Client;

/// <summary>The quarter of the screen that is touched: what explains a thing opens from there towards the middle.</summary>
public enum PivotType
{
    None,
    RightUp,
    RightDown,
    LeftUp,
    LeftDown,
}

public static class TouchPivot
{
    /// <param name="touch">Screen pixels; none: in the middle.</param>
    public static PivotType Of(Vector2? touch) =>
        touch is not { } point
            ? PivotType.None
            : (point.X > Screen.Size.X / 2, point.Y > Screen.Size.Y / 2) switch
            {
                (true, true) => PivotType.RightUp,
                (true, false) => PivotType.RightDown,
                (false, true) => PivotType.LeftUp,
                (false, false) => PivotType.LeftDown,
            };

    extension(PivotType type)
    {
        public bool IsRight => type is PivotType.RightUp or PivotType.RightDown;

        public bool IsLeft => type is PivotType.LeftUp or PivotType.LeftDown;

        /// <summary>The corner of a panel that stays at the finger.</summary>
        public Vector2 Corner =>
            type == PivotType.None ? new(0.5f) : new(type.IsRight ? 1 : 0, type is PivotType.RightUp or PivotType.LeftUp ? 1 : 0);
    }
}
