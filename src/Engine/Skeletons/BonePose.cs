/*
 * Holds a bone's local transform and blends two of them number by number.
 */
namespace Veltrane.Engine;

/// <summary>A bone's place against its parent; the angle in degrees, counter-clockwise.</summary>
public record struct BonePose(float X, float Y, float Angle, float ScaleX, float ScaleY)
{
    /// <summary>
    /// Scales are 1 here, whereas a default BonePose has zero scales.
    /// </summary>
    public static readonly BonePose Rest = new(0, 0, 0, 1, 1);

    /// <summary>Turns the shorter way.</summary>
    public static BonePose Lerp(in BonePose from, in BonePose to, float part)
    {
        var turn = (to.Angle - from.Angle) % 360;
        // From 350 to 10 the remainder -340 becomes 20, so half way gives 360: the result is not
        // wrapped.
        turn =
            turn > 180 ? turn - 360
            : turn < -180 ? turn + 360
            : turn;
        return new BonePose(
            float.Lerp(from.X, to.X, part),
            float.Lerp(from.Y, to.Y, part),
            from.Angle + (turn * part),
            float.Lerp(from.ScaleX, to.ScaleX, part),
            float.Lerp(from.ScaleY, to.ScaleY, part)
        );
    }
}
