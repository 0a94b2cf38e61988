namespace Veltrane.Engine;

public static class Eases
{
    /// <summary>How far the "Back" eases go beyond their ends; this much is a tenth of the way.</summary>
    public const float Overshoot = 1.70158f;

    /// <summary>The way covered after a part of the time, both counted from 0 to 1.</summary>
    public static float Evaluate(Ease ease, float part, float overshoot = Overshoot)
    {
        if (ease == Ease.Linear)
        {
            return part;
        }

        var kind = ((int)ease - 1) / 3;
        return (((int)ease - 1) % 3) switch
        {
            0 => In(kind, part, overshoot),
            1 => 1 - In(kind, 1 - part, overshoot),
            _ when part < 0.5f => In(kind, part * 2, overshoot * 1.525f) / 2,
            _ => 1 - (In(kind, 2 - (part * 2), overshoot * 1.525f) / 2),
        };
    }

    /// <summary>By name, whole or in the manner of layouts: "OutCubic", "out-cubic".</summary>
    public static bool TryParse(string text, out Ease ease) =>
        Enum.TryParse(text.Replace("-", "", StringComparison.Ordinal), ignoreCase: true, out ease) && !char.IsAsciiDigit(text[0]);

    /// <summary>The slow start of each kind; the other two forms are its mirror images.</summary>
    static float In(int kind, float t, float overshoot) =>
        kind switch
        {
            0 => 1 - MathF.Cos(t * MathF.PI / 2),
            1 => t * t,
            2 => t * t * t,
            3 => t * t * t * t,
            4 => t * t * t * t * t,
            5 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
            6 => 1 - MathF.Sqrt(Math.Max(0, 1 - (t * t))),
            7 => InElastic(t),
            8 => t * t * (((overshoot + 1) * t) - overshoot),
            _ => 1 - OutBounce(1 - t),
        };

    static float InElastic(float t) =>
        t is <= 0 or >= 1 ? Math.Clamp(t, 0, 1) : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f);

    static float OutBounce(float t)
    {
        const float Width = 2.75f;
        const float Height = 7.5625f;
        var (middle, low) = t switch
        {
            < 1 / Width => (0, 0),
            < 2 / Width => (1.5f / Width, 0.75f),
            < 2.5f / Width => (2.25f / Width, 0.9375f),
            _ => (2.625f / Width, 0.984375f),
        };
        return (Height * (t - middle) * (t - middle)) + low;
    }
}
